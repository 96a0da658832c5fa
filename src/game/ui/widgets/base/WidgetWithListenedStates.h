#pragma once

#include "game/ui/widgets/base/WidgetWithStates.h"

namespace game {

/// A state that has buttons of its own, and reports them to its widget's listener.
template <class T, class Listener>
class ListenedStateWidget : public StateWidget<T> {
public:
    void SetListener(const Ref<Listener>& listener) { _listener = listener; }

protected:
    Weak<Listener> _listener;
};

/// A widget that shows the state which its model names, and shares its listener with its states.
template <class T, class Listener>
class WidgetWithListenedStates : public WidgetWithStates<T, Listener> {
protected:
    void RefreshInternal() override { this->SetState(this->_model->State()); }

    void SetListenerInternal(const Ref<Listener>& listener) override {
        using State = ListenedStateWidget<T, Listener>;
        for (const Ref<State>& state : this->GetNode().template GetComponentsInChildren<State>(Inactive::Include)) {
            state->SetListener(listener);
        }
    }
};

} // namespace game
