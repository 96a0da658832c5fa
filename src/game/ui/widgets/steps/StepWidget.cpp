/*
 * Passes the model's state to the state widgets at each refresh.
 */
#include "game/ui/widgets/steps/StepWidget.h"

namespace game {

REGISTER(StepWidget);
REGISTER(StepCOMPLETEDState);
REGISTER(StepUNCOMPLETEDState);
REGISTER(StepWidgetPool);

void StepWidget::RefreshInternal() {
    SetState(_model->State());
}

} // namespace game
