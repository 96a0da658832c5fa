/*
 * Shows the current park mode and the model's elapsed time on a label. The bus subscription ties
 * it to the server clock's second event.
 */
#include "game/kernel/time/Timer.h"

#include "engine/ui/graphics/Label.h"
#include "game/kernel/bus/IMessageBus.h"
#include "game/kernel/format/TimeExtensionsUtil.h"
#include "game/modules/progression/park_modes/IParkModesSystem.h"
#include "game/park/model/MarketModel.h"
#include "game/server/ServerTimeController.h"

namespace game::kernel {

DESCRIBE(Timer) {
    INJECT(_messageBus, _parkModesSystem);
    FIELDS(_label);
}

void Timer::Refresh() {
    // Without a model the label keeps its last text.
    if (Model()) {
        _label->SetText(EnumName(_parkModesSystem->CurrentMode()) + ": " + ToShortReadableTime(Model()->elapsedTime));
    }
}

void Timer::SubscribeToEventsInternal() {
    _messageBus->Subscribe<ServerTimeController::SecondElapsedEvent>({this, &Timer::OnSecondElapsedEvent});
}

void Timer::UnSubscribeToEventsInternal() {
    // Names the same event, object and method as the subscription; change both together.
    _messageBus->UnSubscribe<ServerTimeController::SecondElapsedEvent>({this, &Timer::OnSecondElapsedEvent});
}

} // namespace game::kernel
