#pragma once

#include "engine/ui/events/PointerEvent.h"
#include "game/Game.h"

namespace game {

/// Reports taps on its node's collider, unless the tutorial allows only some other object.
class ClickDetector : public Component, public IColliderPressHandler {
public:
    static void Describe(Type<ClickDetector>& type);

    void OnColliderClick() override;

    Event<> OnClicked;
};

} // namespace game
