/*
 * Shows one ride with a tab for each level from about its present one upwards. The UI system gives
 * the menu a ride id before showing it, and SetData has the service create a model for that id.
 * PreShow then builds the tabs from the model and passes the same model to the summary, so both
 * describe one ride.
 */
#include "game/features/legendary_rides/ui/SpecialRideInfoMenu.h"

#include "game/features/legendary_rides/ui/SpecialRideBonusUIModel.h"
#include "game/features/legendary_rides/ui/SpecialRideSummaryWidget.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/Parallax.h"

namespace game {

class SpecialRideLevelTabWidgetUIModel : public ISpecialRideLevelTabWidgetUIModel {
public:
    SpecialRideLevelTabWidgetUIModel(int levelIndex, int rideLevel, List<Ref<ISpecialRideBonusUIModel>> bonuses)
        : _levelIndex(levelIndex), _rideLevel(rideLevel), _bonuses(std::move(bonuses)) {}

    // The index counts from 0 and the ride's level from 1, so a ride at level 3 has indices 0 to 2
    // unlocked, and index 3, which is displayed as level 4, is the first locked one.
    eState State() const override { return _levelIndex >= _rideLevel ? eState::LOCKED : eState::UNLOCKED; }
    std::string Level() const override { return NumberUtils::ToReadableLevelShort(_levelIndex + 1); }
    List<Ref<ISpecialRideBonusUIModel>> Bonuses() const override { return _bonuses; }

private:
    int _levelIndex;
    int _rideLevel;
    List<Ref<ISpecialRideBonusUIModel>> _bonuses;
};

class SpecialRideInfoMenuUIModel : public ISpecialRideInfoMenuUIModel, public SpecialRideUIModel {
public:
    using SpecialRideUIModel::SpecialRideUIModel;

    List<Ref<ISpecialRideLevelTabWidgetUIModel>> RideLevelTabs() const override {
        List<Ref<ISpecialRideLevelTabWidgetUIModel>> tabs;
        // Starts one index before CurrentLevelIndex and never below 0. With a current index of 3
        // and 5 levels, the tabs are 2, 3 and 4; with a current index of 0, they begin at 0.
        for (int index = std::max(CurrentLevelIndex() - 1, 0); index < TotalLevels(); ++index) {
            // The bonuses are looked up by the same zero-based index, not by the displayed level
            // number.
            tabs.Add(New<SpecialRideLevelTabWidgetUIModel>(
                index, Level(), _rotatingEventUIService->GetSpecialRideBonusUIModels(RideId(), index)));
        }
        return tabs;
    }
};

class SpecialRideInfoMenuUIService : public ISpecialRideInfoMenuUIService {
public:
    static void Describe(Type<SpecialRideInfoMenuUIService>& type) { INJECT(_diContainer); }

    Ref<ISpecialRideInfoMenuUIModel> GetMenuUIModel(const std::string& rideId) const override {
        return _diContainer->Create<SpecialRideInfoMenuUIModel>(rideId);
    }

private:
    Inject<Container> _diContainer;
};
REGISTER(SpecialRideInfoMenuUIService);
BIND_UI_SERVICE(ISpecialRideInfoMenuUIService, SpecialRideInfoMenuUIService);

DESCRIBE(SpecialRideInfoMenu) {
    INJECT(_menuService);
    PARTS(_summaryWidget, _levelTabsPool, _backgroundParallax, _progressBarParallax);
}

void GalvoraUISystem::ShowSpecialRideInfoMenu(const std::string& rideId) {
    SpecialRideInfoMenu& menu = GetMenu<SpecialRideInfoMenu>();
    // The model has to exist before ShowMenu, because PreShow uses it straight away.
    menu.SetData(rideId);
    ShowMenu(menu);
}

void SpecialRideInfoMenu::PreShow() {
    MarketMenu::PreShow();
    // The tabs are built anew on each showing, but from the model that the last SetData stored.
    _levelTabsPool->ShowWidgets(_model->RideLevelTabs());
    _summaryWidget->Show(_model);
}

} // namespace game
