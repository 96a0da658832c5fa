#pragma once

#include "engine/scene/Component.h"

namespace engine {

/// Where a camera stands, and the point that it looks at.
struct CameraPose {
    Vec3 position{};
    Vec3 focus{0, 0, 1};
};

/// A point of view that draws nothing itself. A `CameraBlender` shows the active one of the highest priority.
class VirtualCamera : public Component {
public:
    static void Describe(Type<VirtualCamera>& type);

    int Priority() const { return _priority; }
    void SetPriority(int priority) { _priority = priority; }

    /// How long the view takes to come here from another camera; 0 is a cut.
    float BlendSeconds() const { return _blendSeconds; }

    /// By default that of its node.
    virtual CameraPose Pose() const;

protected:
    void OnCreate() override;

private:
    int _priority = 0;
    float _blendSeconds = 0.6f;
};

/// A virtual camera that circles around a node.
class OrbitCamera : public VirtualCamera {
public:
    static void Describe(Type<OrbitCamera>& type);

    void SetFollow(const Ref<Node>& target) { _follow = target; }
    void SetLookAt(const Ref<Node>& target) { _lookAt = target; }

    /// Takes another's place on the orbit.
    void CopyAxes(const OrbitCamera& other);

    CameraPose Pose() const override;

    float horizontalAxis = 0;  ///< In degrees. At 0 it looks along z.
    float verticalAxis = 0.5f; ///< From 0, its lowest pitch, to 1.

private:
    Ref<Node> _follow;
    Ref<Node> _lookAt; ///< By default what it follows.
    Vec3 _lookOffset{};
    float _distance = 10;
    Vec2 _pitchRange{-30, 60}; ///< In degrees above the level.
};

} // namespace engine
