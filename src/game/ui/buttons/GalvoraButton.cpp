/*
 * Extends the steps of the base button: a click also plays an interface effect, the release
 * settles with the default overshoot, and a change of interactability recolours the label and
 * switches scene nodes. The base class decides when each of these runs.
 */
#include "game/ui/buttons/GalvoraButton.h"

#include "engine/ui/graphics/Label.h"
#include "engine/ui/graphics/UIParticles.h"

namespace game {

DESCRIBE(GalvoraButton) {
    OPTIONAL_FIELDS(_onClickedUIFx);
}

void GalvoraButton::ShowClickFxFeedback() {
    GalvoraButtonBase::ShowClickFxFeedback();
    if (_onClickedUIFx) {
        _onClickedUIFx->Play();
    }
}

Sequence GalvoraButton::ShowClickReleasedAnimationInternal(bool isValidClick) {
    return ReleaseAnimation(DefaultOvershoot);
}

DESCRIBE(GalvoraButtonConfigurable::SceneObjectSetting) {
    FIELDS(sceneObject, activateWhenEnabled, activateWhenDisabled);
}

DESCRIBE(GalvoraButtonConfigurable) {
    OPTIONAL_FIELDS(_buttonLabel, _sceneObjectSettings, _changeLabelColor, _enabledLabelColor, _disabledLabelColor);
}

void GalvoraButtonConfigurable::OnInteractableSet() {
    GalvoraButton::OnInteractableSet();
    if (_buttonLabel && _changeLabelColor) {
        _buttonLabel->SetColor(Interactable() ? _enabledLabelColor : _disabledLabelColor);
    }
    for (const SceneObjectSetting& setting : _sceneObjectSettings) {
        // With both flags set a node is active in either state, with neither in none, and with one
        // it follows the button.
        setting.sceneObject->SetActive(Interactable() ? setting.activateWhenEnabled : setting.activateWhenDisabled);
    }
}

} // namespace game
