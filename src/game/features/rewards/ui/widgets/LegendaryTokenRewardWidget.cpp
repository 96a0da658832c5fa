/*
 * Shows tokens that fill a bar through one or more levels, with the bonuses of the level reached.
 * The model supplies a list of bar states: the first is shown on refresh, and the animation plays
 * the others in order. A state that fills its bar adds a celebration and then an empty bar for the
 * next level. The first state at the maximum level ends the animation.
 */
#include "game/features/rewards/ui/widgets/LegendaryTokenRewardWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/legendary_rides/ui/SpecialRideBonusWidget.h"
#include "game/features/rewards/ui/IRewardUIModel.h"
#include "game/features/rewards/ui/widgets/RewardWidget.h"
#include "game/features/rewards/ui/widgets/TokenRewardProgressBarWidget.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(LegendaryTokenRewardWidget) {
    FIELDS(_tokenIcon, _barFillDuration, _waitToRefill);
    PARTS(_bonusPool, _progressBarWidget);
}

void LegendaryTokenRewardWidget::RefreshInternal() {
    RewardWidget::RefreshInternal();
    ShowAmount(NumberUtils::ToReadableValueNoDecimalsDelta(_model->Amount()));
    _tokenIcon->SetSprite(Tokens().TokenIcon());
    // The list must hold at least one bar, the state before the reward.
    ShowLevel(Tokens().ProgressBarLevelingModels().First());
}

void LegendaryTokenRewardWidget::PostHide() {
    // The cache is updated only once the widget is hidden, so the refresh and animation of this
    // showing come before it.
    Tokens().UpdateTokensCache();
}

void LegendaryTokenRewardWidget::RefreshProgressBar(const Ref<ITokenRewardProgressBarUIModel>& bar) {
    _progressBarWidget->SetData(bar);
    _progressBarWidget->Refresh();
    _progressBarWidget->SetAsMax(bar->Level() >= Tokens().MaxLevel());
}

void LegendaryTokenRewardWidget::ShowLevel(const Ref<ITokenRewardProgressBarUIModel>& bar) {
    const int level = bar->Level();
    RefreshProgressBar(bar);
    // Level 0 has a text of its own instead of a number, while the label beside it already names
    // level 1.
    _currentLevelLabel->SetText(level == 0 ? Localization::Get("UI_TOKEN_GENERATOR_REWARD_LEVEL_0")
                                           : NumberUtils::ToReadableLevel(level, 1));
    _nextLevelLabel->SetText(level >= Tokens().MaxLevel() ? Localization::Get("SHOP_MAX_LEVEL")
                                                          : NumberUtils::ToReadableLevel(level + 1, 1));
    _bonusPool->ShowWidgets(Tokens().GetBonusModels(level, level));
}

Sequence LegendaryTokenRewardWidget::PlayRewardAnimation() {
    const Sequence sequence = NewSequence().SetLink(*this);
    const List<Ref<ITokenRewardProgressBarUIModel>> bars = Tokens().ProgressBarLevelingModels();
    // Starts at 1 because RefreshInternal has already shown the bar at index 0.
    for (int index = 1; index < bars.Count(); ++index) {
        const Ref<ITokenRewardProgressBarUIModel> bar = bars[index];
        if (bar->Level() >= Tokens().MaxLevel()) {
            // A bar at the maximum level has nothing left to fill, so it is set without a fill,
            // and any bars after it are skipped.
            return sequence.AppendCallback({this, [this, bar] { RefreshProgressBar(bar); }});
        }
        AppendFill(sequence, bar);
    }
    return sequence;
}

void LegendaryTokenRewardWidget::AppendFill(const Sequence& sequence, const Ref<ITokenRewardProgressBarUIModel>& bar) {
    const auto fill = [this, bar] {
        _progressBarWidget->SetData(bar);
        _progressBarWidget->RefreshAnimated(_barFillDuration);
    };
    // The fill runs on its own once started, so the interval of equal length makes the sequence
    // wait for it.
    sequence.AppendCallback({this, fill}).AppendInterval(_barFillDuration);
    // A bar at 10 of 10 is full and leads on to the next level, while one at 7 of 10 simply stops
    // there.
    if (bar->CurrentAmount() >= bar->MaxAmount()) {
        // The next bar is fetched while the sequence is being built, but shown only after the
        // celebration.
        const auto next = Tokens().GetResetedProgressBar(bar->Level() + 1);
        sequence.Append(OnLevelUp()).AppendCallback({this, [this, next] { ShowLevel(next); }});
    }
}

Sequence LegendaryTokenRewardWidget::OnLevelUp() {
    // It has no link of its own, since it is appended to the sequence from PlayRewardAnimation,
    // which is linked to the widget.
    const Sequence sequence = NewSequence();
    AppendBarEffect(sequence);
    // The swelling and the wait last equally long, so the level tab is back at its normal size
    // when the new bar appears.
    return sequence.AppendCallback({this, [this] { CelebrateLevelUp(_waitToRefill); }}).AppendInterval(_waitToRefill);
}

ILegendaryTokenRewardUIModel& LegendaryTokenRewardWidget::Tokens() const {
    return *_model.Cast<ILegendaryTokenRewardUIModel>();
}

} // namespace game
