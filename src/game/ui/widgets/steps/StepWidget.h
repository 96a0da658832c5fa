#pragma once

#include "game/ui/widgets/base/WidgetWithStates.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace game {

/// Whether one step of a track is done.
class IStepWidgetUIModel : public virtual Object {
public:
    enum class eState { COMPLETED, UNCOMPLETED };

    virtual eState State() const = 0;
};
ENUM_NAMES(IStepWidgetUIModel::eState, COMPLETED, UNCOMPLETED);

/// One dot of a track of steps.
class StepWidget : public WidgetWithStates<IStepWidgetUIModel> {
protected:
    void RefreshInternal() override;
};

class StepBaseState : public StateWidget<IStepWidgetUIModel> {};
class StepCOMPLETEDState : public StateFor<StepBaseState, IStepWidgetUIModel::eState::COMPLETED> {};
class StepUNCOMPLETEDState : public StateFor<StepBaseState, IStepWidgetUIModel::eState::UNCOMPLETED> {};

class StepWidgetPool : public WidgetPool<StepWidget, IStepWidgetUIModel> {};

} // namespace game
