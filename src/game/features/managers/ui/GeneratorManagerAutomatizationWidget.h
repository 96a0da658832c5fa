#pragma once

#include "game/ui/widgets/base/WidgetWithStates.h"

namespace game {

class IGeneratorManagerAutomatizationArrowWidgetUIModel;

/// At which level a manager begins to empty the vault.
class IGeneratorManagerAutomatizationWidgetUIModel : public virtual Object {
public:
    enum class eState { ACTIVE, DISABLED };

    virtual eState State() const = 0;
    virtual Ref<IGeneratorManagerAutomatizationArrowWidgetUIModel> ArrowWidgetModel() const = 0;
    virtual std::string AtLevelText() const = 0;
};

ENUM_NAMES(IGeneratorManagerAutomatizationWidgetUIModel::eState, ACTIVE, DISABLED);

class IGeneratorManagerAutomatizationWidgetEventsListener : public virtual Object {};

/// Tells on a manager's card whether the vault is automated.
class GeneratorManagerAutomatizationWidget
    : public WidgetWithStates<IGeneratorManagerAutomatizationWidgetUIModel,
                              IGeneratorManagerAutomatizationWidgetEventsListener> {
protected:
    void RefreshInternal() override { SetState(_model->State()); }
};

} // namespace game
