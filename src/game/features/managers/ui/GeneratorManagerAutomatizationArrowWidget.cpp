/*
 * Gives each value of the arrow model's eState an empty state widget of its own, so that the
 * arrow's SetState call has a class to show for ACTIVE and for DISABLED; a new value needs both a
 * class and a REGISTER line here.
 */
#include "game/features/managers/ui/GeneratorManagerAutomatizationArrowWidget.h"

namespace game {

using ArrowModel = IGeneratorManagerAutomatizationArrowWidgetUIModel;

// The states differ only in their looks.
class GeneratorManagerAutomatizationArrowBaseState : public StateWidget<ArrowModel> {};

class GeneratorManagerAutomatizationArrowACTIVEState
    : public StateFor<GeneratorManagerAutomatizationArrowBaseState, ArrowModel::eState::ACTIVE> {};

class GeneratorManagerAutomatizationArrowDISABLEDState
    : public StateFor<GeneratorManagerAutomatizationArrowBaseState, ArrowModel::eState::DISABLED> {};

REGISTER(GeneratorManagerAutomatizationArrowWidget);
REGISTER(GeneratorManagerAutomatizationArrowACTIVEState);
REGISTER(GeneratorManagerAutomatizationArrowDISABLEDState);

} // namespace game
