/*
 * Works out where virtual cameras stand and look, either from their own node or from an orbit
 * around a followed one. A pose is computed from the current fields at each call, so a change to
 * an axis or a node shows in the next one.
 */
#include "engine/render/cameras/VirtualCamera.h"

#include "engine/render/ActiveList.h"

#include <glm/gtc/quaternion.hpp>

namespace engine {

DESCRIBE(VirtualCamera) {
    FIELD_AS(_priority, "priority");
    FIELD_AS(_blendSeconds, "blendSeconds");
}

CameraPose VirtualCamera::Pose() const {
    return {GetNode().Position(), GetNode().Position() + GetNode().Forward()};
}

void VirtualCamera::OnCreate() {
    ActiveList<VirtualCamera>::Add(*this);
}

DESCRIBE(OrbitCamera) {
    FIELDS(horizontalAxis, verticalAxis);
    type.Field("follow", &OrbitCamera::_follow, false);
    type.Field("lookAt", &OrbitCamera::_lookAt, false);
    FIELD_AS(_lookOffset, "lookOffset");
    FIELD_AS(_distance, "distance");
    FIELD_AS(_pitchRange, "pitchRange");
}

void OrbitCamera::CopyAxes(const OrbitCamera& other) {
    horizontalAxis = other.horizontalAxis;
    verticalAxis = other.verticalAxis;
}

CameraPose OrbitCamera::Pose() const {
    if (!_follow) {
        return VirtualCamera::Pose();
    }
    // With the default range, a vertical axis of 0.5 gives a pitch of -30 + 0.5 * 90 = 15 degrees.
    // The look offset turns too.
    const Quat turn = FromEuler({Lerp(_pitchRange.x, _pitchRange.y, verticalAxis), horizontalAxis, 0});
    const Vec3 focus = (_lookAt ? _lookAt : _follow)->Position() + turn * _lookOffset;
    return {_follow->Position() + turn * Vec3(0, 0, -_distance), focus};
}

} // namespace engine
