#pragma once

#include "engine/animation/ClipPlayer.h"
#include "engine/ui/events/PointerEvent.h"
#include "game/Game.h"

// Components that each set one small thing in motion.

namespace game {

/// Halves the pace of the roller coaster's turn.
class animspeed : public Component {
public:
    static void Describe(Type<animspeed>& type);

protected:
    void OnStart() override { anim->SetClipSpeed("rollercoaster@turn", 0.5f); }

private:
    Ref<ClipPlayer> anim;
};

/// Spins its node steadily.
class Rotate : public Component {
public:
    static void Describe(Type<Rotate>& type);

    float RotationSpeed = 0; ///< In degrees a second.
    Vec3 Axis{0, 1, 0};

private:
    void OnFixedStep() override;
};

/// Lets the player turn an object by dragging across this node.
class RotateTargetByTouch : public Component, public IDragHandler {
public:
    static void Describe(Type<RotateTargetByTouch>& type);

    void OnDrag(PointerEvent& event) override;

    Weak<Node> target;
};

/// Marks a curve through its node's children, and says how its corners are rounded.
class Spline : public Component {
public:
    static void Describe(Type<Spline>& type);

private:
    float _angle = 0;
    float _curveApperture = 0;
};

} // namespace game
