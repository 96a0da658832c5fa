/*
 * Shows and hides the vault signs, and starts an animation only when the remembered visibility
 * changes. That memory is unset before Initialize and after Dispose: Show then counts as a change,
 * while Hide does nothing.
 */
#include "game/park/generators/vault/GeneratorVaultReadyView.h"

#include "engine/physics/Collider.h"
#include "engine/ui/CanvasGroup.h"
#include "game/park/selection/SelectSystem.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"

namespace game {

DESCRIBE(GeneratorVaultSign) {
    FIELDS(_visibilityAnimation);
    METHODS(Initialize, Show, Hide, Dispose);
}

DESCRIBE(GeneratorVaultReadyView) {
    INJECT(_selectSystem);
}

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
    // Initialize switched the node off, and it has to be on again before the sign can be seen.
    // Hide does not switch it off here, which is why OnLateUpdate controls the collider
    // separately.
    GetNode().SetActive(true);
    if (_selectSystem->filterType() == SelectController::eType::INVALID) {
        Hide();
    } else {
        GeneratorVaultSign::Show();
    }
}

/// Hidden, or faded under the HUD, it must not catch the taps that are meant for what is behind it.
void GeneratorVaultReadyView::OnLateUpdate() {
    if (const Ref<Collider> collider = GetComponent<Collider>()) {
        collider->SetComponentEnabled(IsVisible() && CanvasGroup::BlocksRaycastsAt(GetNode()));
    }
}

} // namespace game
