#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

/// Makes a widget drive the widgets inside it through its own life. An override of a hook must call this class's.
template <class Base>
class WithParts : public Base {
protected:
    virtual List<Ref<BaseWidget>> Parts() const = 0;

    void InitializeInternal() override {
        Base::InitializeInternal();
        ForEachPart(&BaseWidget::Initialize);
    }

    void DisposeInternal() override {
        Base::DisposeInternal();
        ForEachPart(&BaseWidget::Dispose);
    }

    void SubscribeToEventsInternal() override {
        Base::SubscribeToEventsInternal();
        ForEachPart(&BaseWidget::SubscribeToEvents);
    }

    void UnSubscribeToEventsInternal() override {
        Base::UnSubscribeToEventsInternal();
        ForEachPart(&BaseWidget::UnSubscribeToEvents);
    }

    void TickInternal(float deltaTime) override {
        Base::TickInternal(deltaTime);
        for (const Ref<BaseWidget>& part : Parts()) {
            part->Tick(deltaTime);
        }
    }

private:
    void ForEachPart(void (BaseWidget::*step)()) {
        for (const Ref<BaseWidget>& part : Parts()) {
            ((*part).*step)();
        }
    }
};

} // namespace game
