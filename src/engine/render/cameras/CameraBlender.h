#pragma once

#include "engine/render/cameras/VirtualCamera.h"

namespace engine {

/// Moves its node, which bears the real camera, to the active virtual camera of the highest priority. Among equals the
/// one that it shows already stays.
class CameraBlender : public Component {
public:
    static void Describe(Type<CameraBlender>& type);

    Ref<VirtualCamera> LiveCamera() const { return _live; }
    bool IsBlending() const { return _blendLeft > 0; }

    /// With the new camera and the one before it, which may be empty.
    Event<const Ref<VirtualCamera>&, const Ref<VirtualCamera>&> cameraActivated;

private:
    void OnLateUpdate() override;
    Ref<VirtualCamera> ChooseCamera() const;
    void Activate(const Ref<VirtualCamera>& camera);
    CameraPose BlendedPose() const;

    Weak<VirtualCamera> _live;
    CameraPose _shown;
    CameraPose _blendStart;
    float _blendLeft = 0; ///< In seconds.
};

} // namespace engine
