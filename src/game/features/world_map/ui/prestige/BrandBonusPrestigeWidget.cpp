/*
 * Shows a multiplier and animates its change from an old value to a new one with two labels that
 * take turns. SetMultiplier puts a value on display at once, while PlayBrandBonusUpdate builds a
 * chain of short rolls, a slower landing and a closing flash, and keeps that chain in _sequence.
 * Each roll moves the current label up and out while the incoming one rises into its place.
 * ShowAtRest then swaps them back unseen, so the same two labels serve any number of steps.
 */
#include "game/features/world_map/ui/prestige/BrandBonusPrestigeWidget.h"

#include "engine/audio/AudioPlayer.h"
#include "engine/tween/Ease.h"
#include "engine/tween/Tween.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/graphics/Label.h"
#include "engine/ui/graphics/UIParticles.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

namespace {

constexpr int PunchVibrato = 1;
constexpr float PunchElasticity = 0.5f;
constexpr float FlashOvershoot = 2;

// At most one decimal, the same precision that RoundToOneDecimal gives the values of the steps.
std::string ToBonusText(double value) {
    return NumberUtils::ToReadableValueMaximumDecimals(value, 1);
}

// Scales up, rounds and scales back: 2.26 becomes 22.6, then 23, then 2.3.
double RoundToOneDecimal(double value) {
    constexpr double TenthsInOne = 10;
    return Round(value * TenthsInOne) / TenthsInOne;
}

} // namespace

DESCRIBE(BrandBonusPrestigeWidget) {
    FIELDS(_currentLabel, _incomingLabel, _multiplierLabel, _spinHeight, _spinDuration, _spinCount, _spinFade,
           _spinEase, _landingDuration, _landingEase, _highlightTransform, _punchScale, _punchDuration,
           _highlightDuration, _highlightColor, _bonusUpdatedAudio, _bonusUpdatedFX);
}

// Both rolling labels get the same value, so the widget stands still at the multiplier until an
// update is played.
void BrandBonusPrestigeWidget::SetMultiplier(double multiplier) {
    _multiplierLabel->SetText(ToBonusText(multiplier));
    ShowAtRest(multiplier, multiplier);
}

// Splits the gain into _spinCount equal steps plus the landing. From 2 to 3.8 with 8 spins the
// gain per step is 1.8 / 9 = 0.2: the spins show 2.2, 2.4 and so on up to 3.6, and the landing
// rolls from 3.6 to 3.8. At 0.08 seconds a spin and 0.3 for the landing, the flash starts after
// 0.94 seconds.
Sequence BrandBonusPrestigeWidget::PlayBrandBonusUpdate(double prevBonusValue, double newBonusValue) {
    // Finishing the old run with its callbacks leaves the labels at rest and the tint back at its
    // normal colour, which Highlight reads below while the new run is being built.
    _sequence.Complete(Callbacks::Run);
    _sequence = NewSequence().SetLink(*this);
    _multiplierLabel->SetText(ToBonusText(newBonusValue));

    const double gainPerStep = (newBonusValue - prevBonusValue) / (_spinCount + 1);
    double shown = prevBonusValue;
    for (int step = 1; step <= _spinCount; ++step) {
        const double next = RoundToOneDecimal(prevBonusValue + gainPerStep * step);
        // The exchange hands Roll the value shown so far and stores the next one, so a roll starts
        // from the number on which the previous one ended.
        _sequence.Append(Roll(std::exchange(shown, next), next, _spinDuration, _spinEase));
    }
    // The landing goes to the exact new value rather than a sum of steps, so rounding on the way
    // can't shift the result.
    return _sequence.Append(Roll(shown, newBonusValue, _landingDuration, _landingEase)).Append(Highlight());
}

// The rolls are all built up front but play one after another, so the labels are set in a callback
// when the roll starts, with from and to captured by value. The closing callback puts the current
// label back in the middle with the new text, just where the incoming label has arrived, and hides
// the incoming one below again.
Sequence BrandBonusPrestigeWidget::Roll(double from, double to, float seconds, Ease ease) {
    return NewSequence()
        .AppendCallback({this, [=, this] { ShowAtRest(from, to); }})
        .Append(Tweens::AnchoredMoveY(_currentLabel->GetRectTransform(), _spinHeight, seconds).SetEase(ease))
        .Join(Tweens::Fade(*_currentLabel, _spinFade, seconds).SetEase(ease))
        .Join(Tweens::AnchoredMoveY(_incomingLabel->GetRectTransform(), 0, seconds).SetEase(ease))
        .Join(Tweens::Fade(*_incomingLabel, 1, seconds).SetEase(ease))
        .AppendCallback({this, [=, this] { ShowAtRest(to, to); }});
}

// The tint runs beside the punch, not after it: the first half from time 0, the second from
// halfFlash, which is 0.15 seconds for a highlight of 0.3. The colour to return to is read when
// the sequence is built, before the flash has changed it.
Sequence BrandBonusPrestigeWidget::Highlight() {
    const float halfFlash = _highlightDuration / 2;
    return NewSequence()
        .AppendCallback({_bonusUpdatedAudio, &AudioPlayer::Play})
        .AppendCallback({_bonusUpdatedFX, &UIParticles::Play})
        .Append(
            Tweens::PunchScale(*_highlightTransform, Vec3(_punchScale), _punchDuration, PunchVibrato, PunchElasticity))
        .Insert(0, Tweens::Tint(*_currentLabel, _highlightColor, halfFlash).SetEase(Ease::OutFlash, FlashOvershoot))
        .Insert(halfFlash, Tweens::Tint(*_currentLabel, _currentLabel->GetColor(), halfFlash));
}

// The current label must get its colour first, because the incoming label copies it and differs in
// alpha alone.
void BrandBonusPrestigeWidget::ShowAtRest(double current, double incoming) {
    _currentLabel->SetText(ToBonusText(current));
    _currentLabel->GetRectTransform().SetAnchoredPosition({0, 0});
    _currentLabel->SetColor(_currentLabel->GetColor().WithAlpha(1));
    _incomingLabel->SetText(ToBonusText(incoming));
    _incomingLabel->GetRectTransform().SetAnchoredPosition({0, -_spinHeight});
    _incomingLabel->SetColor(_currentLabel->GetColor().WithAlpha(0));
}

} // namespace game
