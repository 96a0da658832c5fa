/*
 * Shows or hides an image by animating one float parameter of its material. Each direction has its
 * own texture, parameter and end values, and both build their sequence in `Play`; the node is
 * switched on before the way in and off after the way out.
 */
#include "game/ui/effects/MaskedUiTransition.h"

#include "engine/render/Material.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/graphics/Image.h"

namespace game {

DESCRIBE(MaskedUiTransition::Transition) {
    FIELDS(texture, parameterName, shownValue, hiddenValue);
}

DESCRIBE(MaskedUiTransition) {
    FIELDS(_image, inTransition, outTransition);
}

Sequence MaskedUiTransition::TransitionIn(float seconds) {
    // Set when the sequence is built, so it tells where the transition is heading and not whether
    // it has finished.
    _isVisible = true;
    // The prepended callback comes before the setup step of `Play`, so the node is active by the
    // time its image is changed.
    return Play(inTransition, inTransition.hiddenValue, inTransition.shownValue, seconds)
        .PrependCallback({this, [this] { GetNode().SetActive(true); }});
}

Sequence MaskedUiTransition::TransitionOut(float seconds) {
    _isVisible = false;
    return Play(outTransition, outTransition.shownValue, outTransition.hiddenValue, seconds)
        .AppendCallback({this, [this] { GetNode().SetActive(false); }});
}

Sequence MaskedUiTransition::Play(const Transition& transition, float from, float to, float seconds) {
    const Ref<Material> material = _image->GetMaterial();
    // Runs as a step of the sequence, so building one does not yet alter the picture. The
    // transition is captured by copy because the callback outlives this call.
    const auto prepare = [this, material, transition, from] {
        _image->SetSprite(transition.texture);
        material->SetFloat(transition.parameterName, from);
    };
    // The tween is given only its end value, so the setup step has to put the parameter at `from`
    // before it.
    return NewSequence()
        .SetLink(*this)
        .AppendCallback({this, prepare})
        .Append(Tweens::Property(*material, transition.parameterName, to, seconds));
}

} // namespace game
