/*
 * Switches a dialog character to one of its expressions and, when it has the focus, plays a random
 * clip of that expression. The base class walks the list and leaves to its subclasses how a face
 * appears: the 2D one toggles a node per expression, the 3D one plays an animator state.
 */
#include "game/features/tutorials/dialogs/DialogCharacter.h"

#include "engine/animation/Animator.h"
#include "engine/audio/AudioClip.h"
#include "engine/audio/AudioPlayer.h"

namespace game {

DESCRIBE(CharacterExpressionData) {
    FIELDS(key, audioClips);
    OPTIONAL_FIELDS(visual);
}

DESCRIBE(DialogCharacter) {
    FIELDS(id, _expressions);
    OPTIONAL_FIELDS(_audioSource);
}

void DialogCharacter::Show(const std::string& expressionId, bool focus) {
    GetNode().SetActive(true);
    // Every expression is visited, so the old face goes without being remembered. If two shared a
    // visual, a later one that does not match would switch it off again.
    for (const CharacterExpressionData& expression : _expressions) {
        if (expression.key == expressionId) {
            ShowExpression(expression, focus);
        } else {
            HideExpression(expression);
        }
    }
}

void DialogCharacter::Hide() {
    for (const CharacterExpressionData& expression : _expressions) {
        HideExpression(expression);
    }
    GetNode().SetActive(false);
}

void DialogCharacter::ShowExpression(const CharacterExpressionData& expression, bool focus) {
    // Without a focus, an audio source or clips the character stays silent. The empty check also
    // protects the random index below.
    if (focus && _audioSource && !expression.audioClips.IsEmpty()) {
        _audioSource->PlayOneShot(expression.audioClips[Random::Range(0, expression.audioClips.Count())]);
    }
}

REGISTER(DialogCharacter2D);

void DialogCharacter2D::ShowExpression(const CharacterExpressionData& expression, bool focus) {
    // `visual` is optional in the data but required here, and for hiding too, as Show() hides each
    // expression that does not match.
    expression.visual->SetActive(true);
    DialogCharacter::ShowExpression(expression, focus);
}

void DialogCharacter2D::HideExpression(const CharacterExpressionData& expression) {
    expression.visual->SetActive(false);
}

DESCRIBE(DialogCharacter3D) {
    FIELDS(_characterAnimator);
}

void DialogCharacter3D::ShowExpression(const CharacterExpressionData& expression, bool focus) {
    _characterAnimator->Play(expression.key);
    DialogCharacter::ShowExpression(expression, focus);
}

} // namespace game
