#include "game/features/legendary_rides/ui/older/TokenRideMenu.h"

#include "engine/render/sprites/Sprite.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/legendary_rides/ui/older/TokenRideBonusesInfoWidget.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/park/generators/controllers/GeneratorControllerToken.h"
#include "game/park/ui/generators/IGeneratorsUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"

namespace game {

class TokenRideInfoWidgetUIModel : public ITokenRideInfoWidgetUIModel, public SpecialRideUIModel {
public:
    static void Describe(Type<TokenRideInfoWidgetUIModel>& type) { INJECT(_generatorsUIService, _slotSystem); }

    using SpecialRideUIModel::SpecialRideUIModel;

    Ref<Sprite> Icon() const override { return _rotatingEventUIService->GetEventRideSmallSprite(RideId()); }

    List<Ref<IGeneratorStatWidgetUIModel>> StatsModels() const override {
        return _generatorsUIService->GetStats(_slotSystem->FindGeneratorControllerToken(RideId()));
    }

private:
    Inject<IGeneratorsUIService> _generatorsUIService;
    Inject<ITokenGeneratorSlotSystem> _slotSystem;
};
REGISTER(TokenRideInfoWidgetUIModel);

class TokenRideInfoSubmenuUIModel : public ITokenRideInfoSubmenuUIModel {
public:
    static void Describe(Type<TokenRideInfoSubmenuUIModel>& type) { INJECT(_diContainer); }

    explicit TokenRideInfoSubmenuUIModel(std::string rideId) : _rideId(std::move(rideId)) {}

    Ref<ITokenRideInfoWidgetUIModel> TokenRideInfo() const override {
        return _diContainer->Create<TokenRideInfoWidgetUIModel>(_rideId);
    }

    Ref<ITokenRideBonusesInfoWidgetUIModel> TokenRideBonusesInfo() const override {
        return _diContainer->Create<TokenRideBonusesInfoWidgetUIModel>(
            _rideId, TokenRideBonusesInfoWidgetUIModel::eSkins::UpToTheLevel);
    }

private:
    Inject<Container> _diContainer;
    std::string _rideId;
};
REGISTER(TokenRideInfoSubmenuUIModel);

class TokenRideMenuUIModel : public ITokenRideMenuUIModel {
public:
    explicit TokenRideMenuUIModel(const Ref<ITokenRideInfoSubmenuUIModel>& info) : _info(info) {}

    Ref<ITokenRideInfoSubmenuUIModel> InfoSubmenu() const override { return _info; }

private:
    Ref<ITokenRideInfoSubmenuUIModel> _info;
};

class TokenRideMenuUIService : public ITokenRideMenuUIService {
public:
    static void Describe(Type<TokenRideMenuUIService>& type) { INJECT(_slotSystem, _uiSystem, _diContainer); }

    Ref<ITokenRideMenuUIModel> GetMenuUIModel(const std::string& rideId) const override {
        return New<TokenRideMenuUIModel>(_diContainer->Create<TokenRideInfoSubmenuUIModel>(rideId));
    }

    void RemoveTokenRide(const std::string& rideId) override {
        _uiSystem->Popups->ShowBinaryChoicePopup("UI_LABEL_POPUP_TITLE", "UI_DESTROY_SPECIAL_RIDE_DESC",
                                                 {this, [this, rideId] { StartRoutine(*this, Remove(rideId)); }});
    }

private:
    /// The menu reads the ride until it has closed.
    Routine Remove(std::string rideId) {
        while (_uiSystem->HasMenuInStack()) {
            co_await _uiSystem->CloseMenu(_uiSystem->TopMostMenu());
        }
        for (const Ref<ITokenGeneratorSlotController>& slot : _slotSystem->GetAssignedSlots()) {
            if (slot->GeneratorId() == rideId) {
                _slotSystem->RemoveGeneratorFromSlot(slot->Id());
            }
        }
    }

    Inject<ITokenGeneratorSlotSystem> _slotSystem;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<Container> _diContainer;
};
REGISTER(TokenRideMenuUIService);
BIND_UI_SERVICE(ITokenRideMenuUIService, TokenRideMenuUIService);

REGISTER(TokenRideSubMenusController);

DESCRIBE(TokenRideMenu) {
    INJECT(_menuService);
    PARTS(_subMenusController);
}

void GalvoraUISystem::ShowSpecialRideInfoMenu(const std::string& rideId, const std::string& slotId) {
    TokenRideMenu& menu = GetMenu<TokenRideMenu>();
    menu.SetData(rideId);
    ShowMenu(menu);
}

void TokenRideMenu::InitializeInternal() {
    GeneratorMenu::InitializeInternal();
    _subMenusController->SetListener({this});
}

void TokenRideMenu::SetDataInternal(const std::string& generatorId) {
    _rideId = generatorId;
    _subMenusController->SetData({_menuService->GetMenuUIModel(generatorId)->InfoSubmenu()});
}

void TokenRideMenu::PreShow() {
    GeneratorMenu::PreShow();
    SelectSubmenu(eSubmenu::UPGRADES);
}

void TokenRideMenu::PreHide() {
    GeneratorMenu::PreHide();
    _subMenusController->PreHide();
}

void TokenRideMenu::Refresh() {
    if (const Ref<ISubMenuView> page = _subMenusController->CurrentSubMenu()) {
        page->Refresh();
    }
}

} // namespace game
