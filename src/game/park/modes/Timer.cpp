/*
 * Writes the current mode's name and the model's elapsed time into one label, as in "Name: time".
 * Between subscribing and unsubscribing, the server clock's second event drives the redraw.
 */
#include "game/park/modes/Timer.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/server/ServerTimeController.h"
#include "game/park/model/MarketModel.h"
#include "game/park/modes/IParkModesSystem.h"

namespace game::modes {

DESCRIBE(Timer) {
    INJECT(_messageBus, _parkModesSystem);
    FIELDS(_label);
}

void Timer::Refresh() {
    // Without a model there is no time to show, so the label keeps its last text.
    if (Model()) {
        _label->SetText(EnumName(_parkModesSystem->CurrentMode()) + ": " + ToShortReadableTime(Model()->elapsedTime));
    }
}

void Timer::SubscribeToEventsInternal() {
    _messageBus->Subscribe<ServerTimeController::SecondElapsedEvent>({this, &Timer::OnSecondElapsedEvent});
}

void Timer::UnSubscribeToEventsInternal() {
    _messageBus->UnSubscribe<ServerTimeController::SecondElapsedEvent>({this, &Timer::OnSecondElapsedEvent});
}

} // namespace game::modes
