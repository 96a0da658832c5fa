#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace engine {
class AudioPlayer;
class CanvasGroup;
class Image;
class Label;
} // namespace engine

namespace game {

/// An amount of money that floats up over a building. Its sequences pause with the park.
class MoneyFeedback : public Component {
public:
    static void Describe(Type<MoneyFeedback>& type);

    Sequence Show(double amount, Vec3 point, float duration, bool showBackground, bool playSound);
    Sequence Stay(float duration);
    Sequence Hide(float duration);

    /// Rises to the height `upValue`, fading in and out on the way.
    Sequence ShowAndHide(double amount, Vec3 point, Color color, float duration, float upValue, bool showBackground,
                         bool playSound);

private:
    void Prepare(Vec3 point, bool showBackground, bool playSound);
    void Appear(double amount, Vec3 point);

    Ref<Label> _label;
    Ref<CanvasGroup> _canvasGroup;
    Ref<Image> _background;
    Ref<AudioPlayer> _audioSource;
    Vec3 _offset{};
};

} // namespace game
