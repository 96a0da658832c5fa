/*
 * Switches on a camera that films one gacha machine and replaces the model in front of it on
 * request. The current machine is owned here and destroyed on each change and on hiding.
 */
#include "game/features/figures/ui/GachaShopCamera.h"

#include "engine/scene/Assets.h"
#include "game/base/kernel/diagnostics/Debug.h"

namespace game {

DESCRIBE(GachaShopCamera) {
    FIELDS(_gachaShopCamera, _machineContainer, _machineAnimator);
}

void GachaShopCamera::Show(EGachaMachine gachaType) {
    _gachaShopCamera->GetNode().SetActive(true);
    SetGacha(gachaType);
    // Follows SetGacha, so that the animator rebinds with the new machine already in place.
    _machineAnimator->Rebind();
    _machineAnimator->Play("Shop");
}

void GachaShopCamera::SetGacha(EGachaMachine gachaType) {
    // Runs before the address is checked, so a machine without a model leaves the container empty.
    Clean();
    const std::string address = "Galvora/Machines/gacha_machine_" + ToLower(EnumName(gachaType));
    if (!Assets::HasPrefab(address)) {
        Debug::LogErrorFormat("The machine {} has no model at {}", EnumName(gachaType), address);
        return;
    }
    _machine = Instantiate(Assets::Load<Node>(address), _machineContainer);
    _machine->SetLocalPosition({0, 0, 0});
    _machine->SetLocalRotation(NoRotation);
}

void GachaShopCamera::Hide() {
    _gachaShopCamera->GetNode().SetActive(false);
    Clean();
}

Ref<RenderTexture> GachaShopCamera::GetRenderTexture() const {
    return _gachaShopCamera ? _gachaShopCamera->TargetTexture() : nullptr;
}

void GachaShopCamera::Clean() {
    // Clears the field before destroying, so a second call finds nothing to do.
    if (const Ref<Node> machine = std::exchange(_machine, nullptr)) {
        Destroy(*machine);
    }
}

} // namespace game
