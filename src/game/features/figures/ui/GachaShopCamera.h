#pragma once

#include "engine/animation/Animator.h"
#include "engine/render/Camera.h"
#include "game/Game.h"

namespace game {

enum class EGachaMachine { Common, Rare, Epic, Legendary };
ENUM_NAMES(EGachaMachine, Common, Rare, Epic, Legendary);

/// Films a gacha machine, for the shop to show.
class GachaShopCamera : public Component {
public:
    static void Describe(Type<GachaShopCamera>& type);

    void Show(EGachaMachine gachaType);

    /// Both replace the machine.
    void SetGacha(EGachaMachine gachaType);
    void ActivateMachine(EGachaMachine gachaType) { SetGacha(gachaType); }

    void Hide();
    Ref<RenderTexture> GetRenderTexture() const;

private:
    void Clean();

    Ref<Camera> _gachaShopCamera;
    Ref<Node> _machineContainer;
    Ref<Animator> _machineAnimator;
    Ref<Node> _machine;
};

} // namespace game
