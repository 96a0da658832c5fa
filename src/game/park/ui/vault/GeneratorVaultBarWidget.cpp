/*
 * Shows a vault's progress bar and amount, with a pulse for automatic collection. The two state
 * widgets share one base that does the work and differ only in the state they stand for. The outer
 * widget handles appearing and disappearing, and uses a flag to keep repeated Show calls from
 * replaying the animation. The pulse is a separate tween sequence, which is stopped before a new
 * one starts and on disposal.
 */
#include "game/park/ui/vault/GeneratorVaultBarWidget.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/ExtensionsUtil.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"
#include "game/ui/utils/Parallax.h"
#include "game/ui/widgets/bars/ProgressBarWidget.h"

namespace game {

namespace {

using eState = IGeneratorVaultBarWidgetModel::eState;

constexpr float PulseScale = 1.1f;

} // namespace

/// A bar that may have moving stripes.
class GeneratorVaultProgressBar : public ProgressBarLabelWidget {
public:
    // The pattern is optional, so a bar without stripes is also valid.
    static void Describe(Type<GeneratorVaultProgressBar>& type) { OPTIONAL_PARTS(_pattern); }

private:
    Ref<ParallaxEffect> _pattern;
};

/// The bar with its amount. The two states differ only in their looks.
class GeneratorVaultBarBaseState : public StateWidget<IGeneratorVaultBarWidgetModel> {
public:
    static void Describe(Type<GeneratorVaultBarBaseState>& type) {
        FIELDS(_moneyLabel);
        PARTS(_progressBar);
    }

    void Refresh() override {
        // The bar reads from the model given to it in SetDataInternal, so data must be set before
        // the first refresh.
        _progressBar->Refresh();
        _moneyLabel->SetText(ToShortUnitWithUnits(_model->MoneyGenerated()));
    }

protected:
    void SetDataInternal(const Ref<IGeneratorVaultBarWidgetModel>& model) override {
        _progressBar->SetData(model->ProgressBarModel());
    }

private:
    Ref<GeneratorVaultProgressBar> _progressBar;
    Ref<Label> _moneyLabel;
};

class GeneratorVaultBarInProgressState : public StateFor<GeneratorVaultBarBaseState, eState::IN_PROGRESS> {};
class GeneratorVaultBarCompletedState : public StateFor<GeneratorVaultBarBaseState, eState::COMPLETED> {};

REGISTER(GeneratorVaultProgressBar);
REGISTER(GeneratorVaultBarBaseState);
REGISTER(GeneratorVaultBarInProgressState);
REGISTER(GeneratorVaultBarCompletedState);

DESCRIBE(GeneratorVaultBarWidget) {
    FIELDS(_visibilityAnimation, _autoCollectAnimation, _autoCollectAnimationDuration);
    OPTIONAL_FIELDS(_autoCollectAnimationParallax);
}

void GeneratorVaultBarWidget::Show() {
    // The exchange sets the flag and returns its old value in one step. The first call gets false
    // and plays the animation; further calls get true and do nothing until one of the hide methods
    // clears the flag.
    if (!std::exchange(_alreadyShown, true)) {
        GetNode().SetActive(true);
        _visibilityAnimation->Show();
    }
}

void GeneratorVaultBarWidget::Hide() {
    _visibilityAnimation->Hide();
    // The flag is cleared as soon as hiding starts, not when it ends, so a Show during the hiding
    // animation is still acted on.
    _alreadyShown = false;
}

void GeneratorVaultBarWidget::HideInstantly() {
    _visibilityAnimation->HideInstantly();
    _alreadyShown = false;
}

void GeneratorVaultBarWidget::DoAutoCollectAnimation() {
    Node& pulse = *_autoCollectAnimation;
    pulse.SetActive(true);
    // An earlier pulse must be stopped first, or its closing callback would switch the node off in
    // the middle of the new one.
    _autoCollectSequence.Kill();
    // Half of the duration goes to growing and half to shrinking: with 0.4 seconds, the node
    // reaches 1.1 after 0.2 and is back at 1 after 0.4. Only then does the callback hide it.
    _autoCollectSequence = NewSequence()
                               .SetLink(pulse)
                               .Append(Tweens::Scale(pulse, PulseScale, _autoCollectAnimationDuration / 2))
                               .Append(Tweens::Scale(pulse, 1.0f, _autoCollectAnimationDuration / 2))
                               .AppendCallback({this, [this] { _autoCollectAnimation->SetActive(false); }});
}

void GeneratorVaultBarWidget::InitializeInternal() {
    WidgetWithStates::InitializeInternal();
    _visibilityAnimation->Initialize();
    // The pulse's node stays off until DoAutoCollectAnimation needs it.
    _autoCollectAnimation->SetActive(false);
}

void GeneratorVaultBarWidget::DisposeInternal() {
    WidgetWithStates::DisposeInternal();
    // The sequence's callback uses this widget, so it must not outlive the widget's disposal.
    _autoCollectSequence.Kill();
    _visibilityAnimation->Dispose();
}

void GeneratorVaultBarWidget::TickInternal(float deltaTime) {
    WidgetWithStates::TickInternal(deltaTime);
    // The parallax is an optional field, hence the test. When present it moves on every tick,
    // whether or not a pulse is playing.
    if (_autoCollectAnimationParallax) {
        _autoCollectAnimationParallax->Tick(deltaTime);
    }
}

} // namespace game
