#pragma once

#include "game/features/legendary_rides/ui/SpecialRideUIModel.h"
#include "game/ui/menus/MarketMenu.h"
#include "game/ui/widgets/base/WidgetWithStates.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace game {

class ISpecialRideBonusUIModel;
class ParallaxEffect;
class SpecialRideSummaryWidget;

/// One level of a ride, with what it grants.
class ISpecialRideLevelTabWidgetUIModel : public virtual Object {
public:
    enum class eState { UNLOCKED, LOCKED };

    virtual eState State() const = 0;
    virtual std::string Level() const = 0;
    virtual List<Ref<ISpecialRideBonusUIModel>> Bonuses() const = 0;
};
ENUM_NAMES(ISpecialRideLevelTabWidgetUIModel::eState, UNLOCKED, LOCKED);

class SpecialRideLevelTabWidget : public WidgetWithStates<ISpecialRideLevelTabWidgetUIModel> {
protected:
    void RefreshInternal() override { SetState(_model->State()); }
};

class SpecialRideLevelTabWidgetPool : public WidgetPool<SpecialRideLevelTabWidget, ISpecialRideLevelTabWidgetUIModel> {
};

class ISpecialRideInfoMenuUIModel : public virtual ISpecialRideUIModel {
public:
    /// From its current level to its last.
    virtual List<Ref<ISpecialRideLevelTabWidgetUIModel>> RideLevelTabs() const = 0;
};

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
    List<Ref<ParallaxEffect>> _patterns;
    Ref<ISpecialRideInfoMenuUIModel> _model;
};

} // namespace game
