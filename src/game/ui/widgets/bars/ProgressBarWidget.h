#pragma once

#include "engine/tween/Tween.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
class Slider;
class UIParticles;
} // namespace engine

namespace game {

/// The part of a progress bar that does not depend on the model's class: it fills a slider, at once or in time.
class ProgressFill : public virtual Object {
public:
    static void Describe(Type<ProgressFill>& type);

    /// Cuts a running animation short, unless `_canRefreshWhileAnimating` is off: then it is ignored.
    void Refresh(double currentAmount, double maxAmount);

    /// Moves from the amount that it shows to the model's.
    Sequence RefreshAnimated(float duration);
    virtual void SetAsMaxReached();

    /// What the model asks the slider to show, and what that shows now; from 0 to 1.
    float Progress() const;
    float SynchronizedProgress() const;

    /// The amount that it shows now, from which an animation starts.
    double SynchronizedValue() const { return _synchronizedValue; }
    void SetSynchronizedValue(double amount) { _synchronizedValue = amount; }
    bool ShouldAvoidRefresh() const { return _sequence.IsPlaying() && !_canRefreshWhileAnimating; }

protected:
    virtual Ref<IProgressBarModel> Amounts() const = 0;
    virtual Sequence RefreshAnimatedInternal(float duration);
    virtual void RefreshSlider(double currentAmount, double maxAmount);

    /// For a subclass's other visuals.
    virtual void RefreshInternal(double currentAmount, double maxAmount) {}

    void RefreshFromModel();
    Tween DoSynchronizedValue(double to, float duration);
    Tween DoSlider(float to, float duration);
    float ToSliderValue(float fraction) const { return _invertSliderProgress ? 1 - fraction : fraction; }

    Ref<Slider> _progressSlider;
    Ease _ease = Ease::OutSine;
    bool _canRefreshWhileAnimating = true;
    bool _invertSliderProgress = false;
    Sequence _sequence;

private:
    double _synchronizedValue = 0;
};

/// A bar over a model that is an `IProgressBarModel`.
template <class T>
class ProgressBarBaseWidget : public BaseWidgetOf<T>, public ProgressFill {
public:
    using ModelWidget::Refresh;
    using ProgressFill::Refresh;

protected:
    using ProgressFill::RefreshInternal;

    void RefreshInternal() override { RefreshFromModel(); }
    Ref<IProgressBarModel> Amounts() const final { return this->_model; }
};

/// A bar without a text.
class ProgressBarWidget : public ProgressBarBaseWidget<IProgressBarModel> {};

/// A bar that also writes its amount, and counts it up or down along with the fill.
class ProgressBarLabelWidget : public ProgressBarBaseWidget<IProgressBarLabelModel> {
public:
    static void Describe(Type<ProgressBarLabelWidget>& type);

    bool ShowMaxValue() const { return _showMaxValue; }
    void SetShowMaxValue(bool shows) { _showMaxValue = shows; }

protected:
    using ProgressBarBaseWidget::RefreshInternal;

    Sequence RefreshAnimatedInternal(float duration) override;
    void RefreshInternal(double currentAmount, double maxAmount) override;
    virtual void RefreshLabel(double currentAmount, double maxAmount);

    /// Counts the label only.
    virtual Tween DOValue(double initialAmount, double targetAmount, double maxAmount, float duration);

    Ref<Label> _currentProgressLabel;
    Ref<Label> _maxProgressLabel;
    bool _showMaxValue = true;
    bool _invertLabelProgress = false;

private:
    /// The end of the bar, 0 or the maximum, that the amount passes on its way to the model's.
    std::optional<double> CrossedEdge() const;
    Sequence AnimateAcross(double edge, float duration);
    Sequence AnimateStretch(double from, double to, float sliderValue, float duration, Ease ease);
};

/// The park's usual bar, which can sparkle.
class GalvoreProgressBarWidget : public ProgressBarLabelWidget {
public:
    static void Describe(Type<GalvoreProgressBarWidget>& type);

    void PlayFX();

private:
    Ref<UIParticles> _fx;
};

} // namespace game
