/*
 * Chooses a virtual camera at each late update and moves the node to its pose, easing over from
 * the pose last shown when the choice changes.
 */
#include "engine/render/cameras/CameraBlender.h"

#include "engine/core/Slerp.h"
#include "engine/core/Time.h"
#include "engine/render/ActiveList.h"
#include "engine/render/cameras/VirtualCamera.h"

namespace engine {

DESCRIBE(CameraBlender) {}

void CameraBlender::OnLateUpdate() {
    const Ref<VirtualCamera> chosen = ChooseCamera();
    if (!chosen) {
        _blendLeft = 0;
        return;
    }
    if (chosen != LiveCamera()) {
        Activate(chosen);
    }
    _blendLeft = std::max(_blendLeft - Time::DeltaTime(), 0.0f);
    _shown = IsBlending() ? BlendedPose() : chosen->Pose();
    GetNode().SetPosition(_shown.position);
    GetNode().LookAt(_shown.focus);
}

Ref<VirtualCamera> CameraBlender::ChooseCamera() const {
    // Starting from the live camera and asking for a strictly higher priority keeps equals from
    // taking over.
    VirtualCamera* best = _live && _live->IsActiveAndEnabled() ? _live.Get() : nullptr;
    for (VirtualCamera* camera : ActiveList<VirtualCamera>::All()) {
        if (!best || camera->Priority() > best->Priority()) {
            best = camera;
        }
    }
    return best;
}

void CameraBlender::Activate(const Ref<VirtualCamera>& camera) {
    const Ref<VirtualCamera> previous = _live;
    _live = camera;
    // Starts from the pose on show, even halfway through another blend, so the picture does not
    // jump. The very first camera cuts in at once.
    _blendStart = _shown;
    _blendLeft = previous ? camera->BlendSeconds() : 0;
    cameraActivated.Invoke(camera, previous);
}

/// It swings around what it looks at, so that it never passes through it.
CameraPose CameraBlender::BlendedPose() const {
    // Runs only while `_blendLeft` is above 0. The curve eases both ends: a quarter of the time
    // gives about 0.16 of the way.
    const float time = 1 - _blendLeft / _live->BlendSeconds();
    const float amount = time * time * (3 - 2 * time);
    const CameraPose end = _live->Pose();
    const Vec3 focus = Lerp(_blendStart.focus, end.focus, amount);
    return {focus + Slerp(_blendStart.position - _blendStart.focus, end.position - end.focus, amount), focus};
}

} // namespace engine
