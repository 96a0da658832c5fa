#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace engine {
class Image;
class Sprite;
}

namespace game {

/// Covers and uncovers the screen by moving one number of its image's material.
class MaskedUiTransition : public Component {
public:
    struct Transition {
        static void Describe(Type<Transition>& type);

        Ref<Sprite> texture; ///< The mask.
        std::string parameterName;
        float shownValue = 1;
        float hiddenValue = 0;
    };

    static void Describe(Type<MaskedUiTransition>& type);

    /// Starts hidden.
    void Initialize() { TransitionOut(0); }
    Sequence TransitionIn(float seconds);
    Sequence TransitionOut(float seconds);

    /// Changes as a transition starts.
    bool IsVisible() const { return _isVisible; }

private:
    Sequence Play(const Transition& transition, float from, float to, float seconds);

    Ref<Image> _image;
    Transition inTransition;
    Transition outTransition;
    bool _isVisible = false;
};

} // namespace game
