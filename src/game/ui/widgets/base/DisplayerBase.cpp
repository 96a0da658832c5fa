/*
 * Sets a displayer up, lets later subscriptions be renewed or dropped by a flag, and reports null
 * elements.
 */
#include "game/ui/widgets/base/DisplayerBase.h"

#include "game/base/frameworks/assertions/IAssertionSystem.h"

namespace game {

DESCRIBE(Displayer) {
    INJECT_OPTIONAL(Assert);
}

void Displayer::Initialize() {
    InitializeInternal();
    SubscribeToEventsInternal();
}

void Displayer::SubscribeToEvents() {
    UnSubscribeToEvents();
    SubscribeToEventsInternal();
    _isSubscribedToEvents = true;
}

void Displayer::UnSubscribeToEvents() {
    if (!_isSubscribedToEvents) {
        return;
    }
    UnSubscribeToEventsInternal();
    _isSubscribedToEvents = false;
}

void Displayer::ReportIfMissing(const Object* element) const {
    // The assertion system is optional: without one, a null element passes unreported and Show
    // goes on with it.
    if (Assert) {
        Assert->IsNotEqual(nullptr, element, "Trying to show a null value in displayer " + GetNode().Name());
    }
}

} // namespace game
