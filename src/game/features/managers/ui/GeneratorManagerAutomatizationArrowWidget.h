#pragma once

#include "game/ui/widgets/base/WidgetWithStates.h"

namespace game {

/// Whether a manager empties the vault of its ride.
class IGeneratorManagerAutomatizationArrowWidgetUIModel : public virtual Object {
public:
    enum class eState { ACTIVE, DISABLED };

    virtual eState State() const = 0;
};
ENUM_NAMES(IGeneratorManagerAutomatizationArrowWidgetUIModel::eState, ACTIVE, DISABLED);

/// The marker of an automated vault, which is grey until the manager is good enough.
class GeneratorManagerAutomatizationArrowWidget
    : public WidgetWithStates<IGeneratorManagerAutomatizationArrowWidgetUIModel> {
protected:
    void RefreshInternal() override { SetState(_model->State()); }
};

} // namespace game
