/*
 * Runs a widget's life in a fixed order, with two flags that let a repeated Initialize or
 * SubscribeToEvents first undo the earlier one.
 */
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

void BaseWidget::Initialize() {
    if (_isInitialized) {
        Dispose();
    }
    _timeElapsed = 0;
    InitializeParts();
    InitializeInternal();
    _isInitialized = true;
}

void BaseWidget::Dispose() {
    // The hook runs before the widget is unsubscribed and before its parts are disposed.
    DisposeInternal();
    UnSubscribeToEvents();
    DisposeParts();
    _isInitialized = false;
}

void BaseWidget::SubscribeToEvents() {
    UnSubscribeToEvents();
    SubscribeParts();
    SubscribeToEventsInternal();
    _isSubscribedToEvents = true;
}

void BaseWidget::UnSubscribeToEvents() {
    if (!_isSubscribedToEvents) {
        return;
    }
    UnSubscribeToEventsInternal();
    UnSubscribeParts();
    _isSubscribedToEvents = false;
}

void BaseWidget::Tick(float deltaTime) {
    _timeElapsed += deltaTime;
    TickParts(deltaTime);
    TickInternal(deltaTime);
}

void ModelWidget::Refresh() {
    if (HasModel()) {
        RefreshInternal();
    }
}

void ModelWidget::Tick(float deltaTime) {
    // Time runs on without a model: one that arrives after 3 seconds finds TimeElapsed at 3,
    // though TickInternal has not run yet.
    SetTimeElapsed(TimeElapsed() + deltaTime);
    if (HasModel()) {
        TickParts(deltaTime);
        TickInternal(deltaTime);
    }
}

} // namespace game
