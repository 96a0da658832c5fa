#include "game/park/generators/vault/GeneratorVaultReadyView.h"

#include "engine/physics/Collider.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"

namespace game {

DESCRIBE(GeneratorVaultSign) {
    FIELDS(_visibilityAnimation);
    METHODS(Initialize, Show, Hide, Dispose);
}

REGISTER(GeneratorVaultReadyView);
REGISTER(GeneratorVaultAutoInactiveView);

void GeneratorVaultSign::Initialize() {
    _visibilityAnimation->Initialize();
    _visibilityAnimation->HideInstantly();
    _isVisible = false;
}

void GeneratorVaultSign::Show() {
    if (std::exchange(_isVisible, true) != true) {
        _visibilityAnimation->Show();
    }
}

void GeneratorVaultSign::Hide() {
    if (std::exchange(_isVisible, false) == true) {
        _visibilityAnimation->Hide();
    }
}

void GeneratorVaultReadyView::Initialize(const std::string& generatorId) {
    _generatorId = generatorId;
    GeneratorVaultSign::Initialize();
    GetNode().SetActive(false);
}

void GeneratorVaultReadyView::Show() {
    GetNode().SetActive(true);
    SetIsTappable(true);
    GeneratorVaultSign::Show();
}

void GeneratorVaultReadyView::Hide() {
    // It must not catch the taps that are meant for the ride behind it.
    SetIsTappable(false);
    GeneratorVaultSign::Hide();
}

void GeneratorVaultReadyView::SetIsTappable(bool isTappable) {
    if (const Ref<Collider> collider = GetComponent<Collider>()) {
        collider->SetComponentEnabled(isTappable);
    }
}

} // namespace game
