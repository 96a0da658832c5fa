#pragma once

#include "engine/physics/Collider.h"
#include "game/Game.h"

namespace engine {
class Animator;
}

namespace game {

/// A door or barrier that opens for whatever enters its trigger volume, and closes a while after the last one.
class AutomaticDoor : public Component, public ITriggerListener {
public:
    static void Describe(Type<AutomaticDoor>& type);

    void Open();
    void Close();
    bool IsOpen() const { return _isOpen; }

    void OnTriggerEnter(Collider& other) override { Open(); }

private:
    void OnUpdate() override;

    float openDuration = 2; ///< Seconds.
    Ref<Animator> animator;

    bool _isOpen = false;
    double lastOpenTime = 0;
};

} // namespace game
