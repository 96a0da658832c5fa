#pragma once

#include "game/ui/widgets/base/WidgetWithStates.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace game {

class ISpecialRideBonusUIModel;

/// One level of a ride, with what it grants.
class ISpecialRideLevelTabWidgetUIModel : public virtual Object {
public:
    enum class eState { UNLOCKED, LOCKED };

    virtual eState State() const = 0;
    virtual std::string Level() const = 0;
    virtual List<Ref<ISpecialRideBonusUIModel>> Bonuses() const = 0;
};
ENUM_NAMES(ISpecialRideLevelTabWidgetUIModel::eState, UNLOCKED, LOCKED);

/// Shows it as reached, or as still locked.
class SpecialRideLevelTabWidget : public WidgetWithStates<ISpecialRideLevelTabWidgetUIModel> {
protected:
    void RefreshInternal() override { SetState(_model->State()); }
};

class SpecialRideLevelTabWidgetPool : public WidgetPool<SpecialRideLevelTabWidget, ISpecialRideLevelTabWidgetUIModel> {
};

} // namespace game
