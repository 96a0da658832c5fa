/*
 * Shows a ride's tokens as an icon, a text such as 30/40 and a slider. Show picks between the
 * maxed look and plain progress, while SetProgressAnimated replays SetProgress for the amounts of
 * a tween and returns the sequence to its caller.
 */
#include "game/features/legendary_rides/ui/SpecialRideTokensBarWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/legendary_rides/ui/SpecialRideUIModel.h"

namespace game {
namespace {

// A maximum below 1 gives 0, which avoids a division by zero; 30 of 40 gives 0.75. The share is
// not capped, so 50 of 40 gives 1.25.
float ShareOf(float amount, int maxAmount) {
    return maxAmount < 1 ? 0 : amount / static_cast<float>(maxAmount);
}

} // namespace

DESCRIBE(SpecialRideTokensBarWidget) {
    FIELDS(_tokenIcon, _progressLabel, _slider);
}

void SpecialRideTokensBarWidget::Show(const ISpecialRideUIModel& ride) {
    SetIcon(ride.TokenIcon());
    if (ride.IsAtMaxLevel()) {
        SetAsMaxed();
    } else {
        SetProgress(ride.TokensCurrentLevel(), ride.TotalTokensCurrentLevel());
    }
}

void SpecialRideTokensBarWidget::SetIcon(const Ref<Sprite>& icon) {
    _tokenIcon->SetSprite(icon);
}

void SpecialRideTokensBarWidget::SetAsMaxed() {
    _progressLabel->SetText(Localization::Get("UI_MAX_REACHED"));
    _slider->SetValue(1);
}

void SpecialRideTokensBarWidget::SetProgress(int currentAmount, int maxAmount) {
    _progressLabel->SetText(fmt::format("{0}/{1}", currentAmount, maxAmount));
    _slider->SetValue(ShareOf(static_cast<float>(currentAmount), maxAmount));
}

Sequence SpecialRideTokensBarWidget::SetProgressAnimated(int initialAmount, int targetAmount, int maxAmount,
                                                         float duration) {
    const auto show = [this, maxAmount](float amount) {
        // SetProgress writes the rounded amount to both text and slider, and the next line then
        // overrides the slider with the exact one. At 2.4 of 10 the text reads 2/10 while the
        // slider stands at 0.24, so it glides instead of jumping token by token.
        SetProgress(RoundToInt(amount), maxAmount);
        _slider->SetValue(ShareOf(amount, maxAmount));
    };
    const Tween fill =
        Tweens::Between(*this, static_cast<float>(initialAmount), static_cast<float>(targetAmount), duration, show);
    return NewSequence().Append(fill.SetEase(Ease::OutSine));
}

} // namespace game
