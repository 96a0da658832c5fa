#pragma once

#include "engine/ui/events/PointerEvent.h"
#include "game/Game.h"

namespace engine {
class Animator;
}

namespace game {

/// Hands the clip events of a car or a van, and presses on it, to whoever drives it.
class CarAnimatorBinder : public Component, public IColliderPressHandler {
public:
    static void Describe(Type<CarAnimatorBinder>& type);

    void FinishParkIn() { OnParkInFinished(); }
    void FinishParkOut() { OnParkOutFinished(); }
    void OnColliderDown() override { OnClicked(); }

    Ref<engine::Animator> Animator;
    Action<> OnParkInFinished;
    Action<> OnParkOutFinished;
    Action<> OnClicked;
};

} // namespace game
