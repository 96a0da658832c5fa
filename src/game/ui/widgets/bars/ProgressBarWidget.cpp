/*
 * Draws an amount as a slider's fill and, in the label variant, as text. `Refresh` sets both at
 * once, while `RefreshAnimated` runs a sequence from `_synchronizedValue`, the amount now shown,
 * to the model's, and finishes with a plain refresh. The running sequence is kept in `_sequence`,
 * so a later call can cut it short or be ignored. `ProgressBarLabelWidget` replaces the inner
 * animation to split it where the amount passes an end of the bar.
 */
#include "game/ui/widgets/bars/ProgressBarWidget.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Label.h"
#include "engine/ui/graphics/UIParticles.h"

namespace game {

namespace {

/// Nothing of nothing is an empty bar.
float FractionOf(double amount, double maxAmount) {
    // 0 / 0 is not a number and becomes 0, while 5 / 0 is infinite and is clamped to 1, as 150 /
    // 100 is.
    const double fraction = amount / maxAmount;
    return std::isnan(fraction) ? 0 : static_cast<float>(Clamp(fraction, 0, 1));
}

} // namespace

DESCRIBE(ProgressFill) {
    FIELDS(_progressSlider, _ease, _canRefreshWhileAnimating, _invertSliderProgress);
}

void ProgressFill::Refresh(double currentAmount, double maxAmount) {
    if (ShouldAvoidRefresh()) {
        return;
    }
    // Killed before the slider is set, or the animation's next step would overwrite the new value.
    std::exchange(_sequence, {}).Kill();
    RefreshSlider(currentAmount, maxAmount);
    RefreshInternal(currentAmount, maxAmount);
    // With a model, its own amount is recorded even when the caller passed another one, as
    // `SetAsMaxReached` does.
    _synchronizedValue = Amounts() ? Amounts()->CurrentAmount() : currentAmount;
}

void ProgressFill::RefreshFromModel() {
    Refresh(Amounts()->CurrentAmount(), Amounts()->MaxAmount());
}

Sequence ProgressFill::RefreshAnimated(float duration) {
    if (!Amounts()) {
        return NewSequence();
    }
    const auto settle = [this] {
        // Cleared first, so that the refresh below can't be turned away by `ShouldAvoidRefresh`.
        // That refresh also picks up changes the model made during the animation.
        _sequence = {};
        RefreshFromModel();
    };
    // Two sequences at once would fight over the same slider.
    _sequence.Kill();
    _sequence = NewSequence().SetLink(*this).Append(RefreshAnimatedInternal(duration)).OnComplete({this, settle});
    return _sequence;
}

void ProgressFill::SetAsMaxReached() {
    Refresh(Amounts()->MaxAmount(), Amounts()->MaxAmount());
}

float ProgressFill::Progress() const {
    return ToSliderValue(FractionOf(Amounts()->CurrentAmount(), Amounts()->MaxAmount()));
}

float ProgressFill::SynchronizedProgress() const {
    return _progressSlider->NormalizedValue();
}

Sequence ProgressFill::RefreshAnimatedInternal(float duration) {
    const double target = Amounts()->CurrentAmount();
    // A new maximum with an unchanged amount is not animated; the refresh on completion applies
    // it.
    if (target == _synchronizedValue) {
        return NewSequence();
    }
    // Amount and fill move side by side. If the sequence is cut short, `_synchronizedValue` holds
    // the amount reached, and the next animation starts there.
    return NewSequence()
        .Append(DoSynchronizedValue(target, duration).SetEase(_ease))
        .Join(DoSlider(Progress(), duration).SetEase(_ease));
}

void ProgressFill::RefreshSlider(double currentAmount, double maxAmount) {
    _progressSlider->SetValue(ToSliderValue(FractionOf(currentAmount, maxAmount)));
}

Tween ProgressFill::DoSynchronizedValue(double to, float duration) {
    return Tweens::To(
        *this, [this] { return _synchronizedValue; }, [this](double amount) { _synchronizedValue = amount; }, to,
        duration);
}

Tween ProgressFill::DoSlider(float to, float duration) {
    Slider* slider = &*_progressSlider;
    return Tweens::To(
        *slider, [slider] { return slider->Value(); }, [slider](float value) { slider->SetValue(value); }, to,
        duration);
}

REGISTER(ProgressBarWidget);

DESCRIBE(ProgressBarLabelWidget) {
    OPTIONAL_FIELDS(_currentProgressLabel, _maxProgressLabel, _showMaxValue, _invertLabelProgress);
}

Sequence ProgressBarLabelWidget::RefreshAnimatedInternal(float duration) {
    // Past an end of the bar the fill stands still while the amount counts on, so a single stretch
    // would let the two drift apart.
    if (const std::optional<double> edge = CrossedEdge()) {
        return AnimateAcross(*edge, duration);
    }
    return AnimateStretch(SynchronizedValue(), _model->CurrentAmount(), Progress(), duration, _ease);
}

std::optional<double> ProgressBarLabelWidget::CrossedEdge() const {
    const double lowest = std::min(SynchronizedValue(), _model->CurrentAmount());
    const double highest = std::max(SynchronizedValue(), _model->CurrentAmount());
    for (const double edge : {_model->MaxAmount(), 0.0}) {
        // Strict on both sides: with a maximum of 100, going from 80 to 120 crosses it, but 80 to
        // 100 only arrives there. The maximum is tried first, so it is the one split when both
        // ends are passed.
        if (lowest < edge && edge < highest) {
            return edge;
        }
    }
    return std::nullopt;
}

Sequence ProgressBarLabelWidget::AnimateAcross(double edge, float duration) {
    const double start = SynchronizedValue();
    const double target = _model->CurrentAmount();
    // The time is shared out by distance: 80 to 130 over a maximum of 100 in 1 second takes 0.4
    // seconds to the edge and 0.6 beyond it. Downwards both differences are negative and the signs
    // cancel. A crossed edge means start and target differ, so the divisor isn't 0.
    const float secondsToEdge = duration * static_cast<float>((edge - start) / (target - start));
    const float secondsFromEdge = duration * static_cast<float>((target - edge) / (target - start));
    // The maximum gives a full bar and 0 an empty one, before any inversion.
    const float fillAtEdge = ToSliderValue(edge / _model->MaxAmount() >= 1 ? 1 : 0);

    const Sequence sequence = NewSequence();
    if (secondsToEdge > 0) {
        // Linear, so that the count does not slow down at the edge; only the stretch after it uses
        // the configured ease.
        sequence.Append(AnimateStretch(start, edge, fillAtEdge, secondsToEdge, Ease::Linear));
    }
    if (secondsFromEdge > 0) {
        sequence.Append(AnimateStretch(edge, target, Progress(), secondsFromEdge, _ease));
    }
    return sequence;
}

Sequence ProgressBarLabelWidget::AnimateStretch(double from, double to, float sliderValue, float duration, Ease ease) {
    return NewSequence()
        .Append(DoSynchronizedValue(to, duration).SetEase(ease))
        .Join(DoSlider(sliderValue, duration).SetEase(ease))
        .Join(DOValue(from, to, _model->MaxAmount(), duration).SetEase(ease));
}

void ProgressBarLabelWidget::RefreshInternal(double currentAmount, double maxAmount) {
    RefreshLabel(currentAmount, maxAmount);
}

void ProgressBarLabelWidget::RefreshLabel(double currentAmount, double maxAmount) {
    const NumberToText toText = _model->NumberToTextMethod();
    if (_currentProgressLabel) {
        // Inverted, the label tells what is left: 30 of 100 is written as 70.
        _currentProgressLabel->SetText(toText(_invertLabelProgress ? maxAmount - currentAmount : currentAmount));
    }
    if (!_maxProgressLabel) {
        return;
    }
    _maxProgressLabel->GetNode().SetActive(_showMaxValue);
    if (_showMaxValue) {
        _maxProgressLabel->SetText(toText(maxAmount));
    }
}

Tween ProgressBarLabelWidget::DOValue(double initialAmount, double targetAmount, double maxAmount, float duration) {
    // The maximum is fixed when the count starts; a change in the model shows at the refresh on
    // completion.
    return Tweens::Between(*this, initialAmount, targetAmount, duration,
                           [this, maxAmount](double amount) { RefreshLabel(amount, maxAmount); });
}

DESCRIBE(GalvoreProgressBarWidget) {
    OPTIONAL_FIELDS(_fx);
}

void GalvoreProgressBarWidget::PlayFX() {
    // The particles are an optional field, and a bar without them ignores the call.
    if (_fx) {
        _fx->Play();
    }
}

} // namespace game
