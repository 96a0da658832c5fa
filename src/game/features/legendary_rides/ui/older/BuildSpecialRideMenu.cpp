/*
 * Lets the player pick a ride for a slot. GalvoraUISystem hands the slot id to the menu and shows
 * it; PreShow then fetches a new model, whose rides fill the pool of cards. The menu is the cards'
 * listener, so a click comes back to it and goes on to the service, which assigns the ride to the
 * slot and hides the menu. With the carnival revamp on, the build office's legendary submenu opens
 * instead.
 */
#include "game/features/legendary_rides/ui/older/BuildSpecialRideMenu.h"

#include "engine/ui/controls/ScrollRect.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/park/ui/build_office/BuildOfficeMenu.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/utils/Parallax.h"

namespace game {

class BuildSpecialRideMenuModel : public IBuildSpecialRideMenuModel {
public:
    static void Describe(Type<BuildSpecialRideMenuModel>& type) { INJECT(_diContainer, _staticModel); }

    List<Ref<IBuildSpecialRideWidgetModel>> RideModels() const override {
        List<Ref<IBuildSpecialRideWidgetModel>> rides;
        for (const Ref<GeneratorStaticModelToken>& record : _staticModel->generatorStaticModelsToken.Values()) {
            const Ref<IBuildSpecialRideWidgetModel> ride =
                _diContainer->Create<BuildSpecialRideWidgetModel>(_diContainer->Create<SpecialRideUIModel>(record->id));
            // A ride with the flag set is listed only once its level is above 0; without the flag
            // it is listed even while locked.
            if (!record->hide_until_unlocked || ride->Level() > 0) {
                rides.Add(ride);
            }
        }
        // Pairs compare by level first and by tokens only on a tie: level 3 with 5 tokens comes
        // before level 2 with 40, and locked rides come last.
        rides.SortByDescending([](const auto& ride) { return std::pair(ride->Level(), ride->CurrentTokensAmount()); });
        return rides;
    }

private:
    Inject<Container> _diContainer;
    Inject<MarketGameStaticModel> _staticModel;
};
REGISTER(BuildSpecialRideMenuModel);

class BuildSpecialRideMenuService : public IBuildSpecialRideMenuService {
public:
    static void Describe(Type<BuildSpecialRideMenuService>& type) {
        INJECT(_uiSystem, _diContainer, _slotSystem, _rotatingEventUIService);
    }

    Ref<IBuildSpecialRideMenuModel> GetMenuModel() const override {
        return _diContainer->Create<BuildSpecialRideMenuModel>();
    }

    void ShowRideInfoPopup(const std::string& rideId) override { _rotatingEventUIService->ShowSpecialRideInfo(rideId); }

    void SelectRide(const std::string& slotId, const std::string& rideId) override {
        _slotSystem->AssignGeneratorToSlot(slotId, rideId);
        // Hides whichever menu is on top, so this relies on the ride menu being the topmost one.
        _uiSystem->HideTopMostMenu();
    }

private:
    Inject<GalvoraUISystem> _uiSystem;
    Inject<Container> _diContainer;
    Inject<ITokenGeneratorSlotSystem> _slotSystem;
    Inject<IQuestRelatedRotatingEventUIService> _rotatingEventUIService;
};
REGISTER(BuildSpecialRideMenuService);
BIND_UI_SERVICE(IBuildSpecialRideMenuService, BuildSpecialRideMenuService);

DESCRIBE(BuildSpecialRideMenu) {
    INJECT(_menuService);
    FIELDS(_scrollView);
    PARTS(_widgetsPool, _parallax);
}

void GalvoraUISystem::ShowBuildSpecialRideMenu(const std::string& slotId) {
    if (TestABUtils::CarnivalRevamp()) {
        BuildOfficeMenu& office = GetMenu<BuildOfficeMenu>();
        office.SetSubmenuOnShow(BuildOfficeMenu::eSubmenu::LEGENDARY);
        ShowMenu(office);
        return;
    }
    BuildSpecialRideMenu& menu = GetMenu<BuildSpecialRideMenu>();
    // The menu keeps this id until a select click passes it on, so it has to be set for every
    // opening; otherwise the ride would go to the slot of the opening before.
    menu.SetSlotId(slotId);
    ShowMenu(menu);
}

void BuildSpecialRideMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _widgetsPool->SetListener(this);
}

void BuildSpecialRideMenu::PreShow() {
    MarketMenu::PreShow();
    // SetData refreshes as well, so each opening rebuilds the list from the present levels and
    // tokens.
    SetData(_menuService->GetMenuModel());
}

void BuildSpecialRideMenu::SetData(const Ref<IBuildSpecialRideMenuModel>& model) {
    _model = model;
    Refresh();
}

void BuildSpecialRideMenu::Refresh() {
    _widgetsPool->ShowWidgets(_model->RideModels());
    // The scroll position is set anew on every refresh, so the place that the player had scrolled
    // to is not kept.
    _scrollView->SetVerticalNormalizedPosition(1);
}

} // namespace game
