#pragma once

#include "engine/tween/Ease.h"
#include "engine/tween/Tween.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class AudioPlayer;
class Label;
class UIParticles;
} // namespace engine

namespace game {

/// Rolls the brand bonus from its old value to its new one, like the reel of a slot machine.
class BrandBonusPrestigeWidget : public BaseWidget {
public:
    static void Describe(Type<BrandBonusPrestigeWidget>& type);

    void SetMultiplier(double multiplier);
    /// An update that is still running jumps to its end first.
    Sequence PlayBrandBonusUpdate(double prevBonusValue, double newBonusValue);

private:
    Sequence Roll(double from, double to, float seconds, Ease ease);
    Sequence Highlight();
    void ShowAtRest(double current, double incoming);

    Ref<Label> _currentLabel;
    Ref<Label> _incomingLabel;   ///< Rolls in from below.
    Ref<Label> _multiplierLabel; ///< Shows the final value at once.
    float _spinHeight = 50;
    float _spinDuration = 0.08f; ///< Of one step.
    int _spinCount = 8;
    float _spinFade = 0.3f;
    Ease _spinEase = Ease::Linear;
    float _landingDuration = 0.3f;
    Ease _landingEase = Ease::OutBack;

    Ref<Node> _highlightTransform;
    float _punchScale = 1.2f;
    float _punchDuration = 0.2f;
    float _highlightDuration = 0.3f;
    Color _highlightColor = Color::Rgb(0xFFEB04);
    Ref<AudioPlayer> _bonusUpdatedAudio;
    Ref<UIParticles> _bonusUpdatedFX;

    Sequence _sequence;
};

} // namespace game
