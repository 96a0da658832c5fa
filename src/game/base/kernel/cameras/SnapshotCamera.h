#pragma once

#include "engine/render/Camera.h"
#include "game/Game.h"

namespace game {

/// Lets the camera on its node draw into a texture for a moment, and then keeps that picture.
class SnapshotCamera : public Component {
public:
    static void Describe(Type<SnapshotCamera>& type);

    void TakeSnapshot();

    Ref<RenderTexture> targetTexture;

protected:
    void OnCreate() override;

private:
    void OnUpdate() override;
    void SetIsOpen(bool isOpen);

    int resolutionDownsampling = 1;
    float exposureTime = 0.1f; ///< In seconds.
    float _elapsedTime = 0;
    bool _isOpen = false;
};

} // namespace game
