#pragma once

#include "game/features/legendary_rides/ui/SpecialRideLevelTabWidget.h"
#include "game/features/legendary_rides/ui/SpecialRideUIModel.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

class ParallaxEffect;
class SpecialRideSummaryWidget;

/// A ride with its levels.
class ISpecialRideInfoMenuUIModel : public virtual ISpecialRideUIModel {
public:
    /// From its current level to its last.
    virtual List<Ref<ISpecialRideLevelTabWidgetUIModel>> RideLevelTabs() const = 0;
};

/// Serves the menu of those levels.
class ISpecialRideInfoMenuUIService : public virtual Object {
public:
    virtual Ref<ISpecialRideInfoMenuUIModel> GetMenuUIModel(const std::string& rideId) const = 0;
};

/// A legendary ride, and what each of its levels brings.
class SpecialRideInfoMenu : public MarketMenu {
public:
    static void Describe(Type<SpecialRideInfoMenu>& type);

    void SetData(const std::string& rideId) { _model = _menuService->GetMenuUIModel(rideId); }

protected:
    void PreShow() override;

private:
    Inject<ISpecialRideInfoMenuUIService> _menuService;
    Ref<SpecialRideSummaryWidget> _summaryWidget;
    Ref<SpecialRideLevelTabWidgetPool> _levelTabsPool;
    Ref<ParallaxEffect> _backgroundParallax;
    Ref<ParallaxEffect> _progressBarParallax;
    Ref<ISpecialRideInfoMenuUIModel> _model;
};

} // namespace game
