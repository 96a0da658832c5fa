/*
 * Shows the fragments won for a manager, with the bar first at the count before the reward. The
 * animation runs the bar to the new count and celebrates if that is enough for the next level. The
 * level itself does not change here: the label only announces that the manager is ready to be
 * hired or improved. ShowFragments draws both the first state and each step of the animation, so
 * the two look alike.
 */
#include "game/features/rewards/ui/widgets/ManagerRewardWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/managers/ui/TokensProgressSlider.h"
#include "game/features/rewards/ui/IRewardUIModel.h"
#include "game/features/rewards/ui/widgets/RewardWidget.h"

namespace game {

namespace {

constexpr float FragmentFillSeconds = 1;

} // namespace

DESCRIBE(ManagerRewardWidget) {
    FIELDS(_generatorIconTab, _newTab, _rideTab, _tokenIcon, _generatorIcon, _rarityLabel, _rarityTagLabel,
           _descriptionLabel, _generatorName, _barSlider);
}

void ManagerRewardWidget::InitializeInternal() {
    RewardWidget::InitializeInternal();
    // The slider is initialized here, before a refresh gives it any data.
    _barSlider->Initialize();
}

void ManagerRewardWidget::RefreshInternal() {
    RewardWidget::RefreshInternal();
    const IManagerRewardUIModel& manager = Manager();
    ShowAmount("+" + manager.AmountLabel());
    _tokenIcon->SetSprite(manager.TokenIcon());
    _rarityLabel->SetText(manager.RarityLabel());
    _rarityLabel->SetColor(manager.RarityColor());
    _rarityTagLabel->SetText(manager.RarityTagText());
    _rarityTagLabel->SetColor(manager.RarityTagColor());
    _descriptionLabel->SetText(manager.BonusDescription());
    _newTab->SetActive(manager.IsNew());
    _currentLevelLabel->SetText(LevelText(manager.Level()));
    _nextLevelLabel->SetText(manager.IsAtMaxLevel() ? Localization::Get("SHOP_MAX_LEVEL")
                                                    : LevelText(manager.Level() + 1));
    RefreshRide();
    // Starts from the old count, because PlayRewardAnimation runs on from there to the new one.
    ShowFragments(static_cast<float>(manager.LastFragments()));
}

void ManagerRewardWidget::RefreshRide() {
    const IManagerRewardUIModel& manager = Manager();
    _rideTab->SetActive(manager.IsFromRide());
    _generatorName->SetText(manager.GeneratorName());
    // The icon's frame needs both a ride and an icon, so a ride without an icon shows its name and
    // no empty frame.
    _generatorIconTab->SetActive(manager.IsFromRide() && manager.GeneratorIcon());
    _generatorIcon->SetSprite(manager.GeneratorIcon());
}

void ManagerRewardWidget::ShowFragments(float fragments) {
    // At the maximum level there is nothing left to collect, so the bar is full and has no
    // numbers.
    if (Manager().IsAtMaxLevel()) {
        _barSlider->SetData("", 1);
        return;
    }
    // At least 1, so that the division below holds even when the model gives 0.
    const int needed = std::max(ToInt(Manager().FragmentsNeeded()), 1);
    // The text shows the true count while the bar stops at full: 15 fragments of 10 read 15/10
    // with the bar at 1.
    _barSlider->SetData(fmt::format("{}/{}", RoundToInt(fragments), needed),
                        std::min(fragments / static_cast<float>(needed), 1.0f));
}

Sequence ManagerRewardWidget::PlayRewardAnimation() {
    const IManagerRewardUIModel& manager = Manager();
    const Sequence sequence = NewSequence().SetLink(*this);
    // RefreshInternal has already drawn the full bar, so the sequence stays empty.
    if (manager.IsAtMaxLevel()) {
        return sequence;
    }
    sequence.Append(Tweens::Between(*this, static_cast<float>(manager.LastFragments()),
                                    static_cast<float>(manager.Fragments()), FragmentFillSeconds,
                                    [this](float fragments) { ShowFragments(fragments); }));
    // The new count alone decides. Going from 12 to 15 with 10 needed celebrates as well, although
    // the bar was full before.
    if (manager.Fragments() >= manager.FragmentsNeeded()) {
        AppendBarEffect(sequence);
        // The bar effect plays only in this branch, so only here does a killed sequence have to
        // stop it.
        sequence.AppendCallback({this, &ManagerRewardWidget::LevelUpAnimation})
            .OnKill({this, &ManagerRewardWidget::StopBarEffect});
    }
    return sequence;
}

void ManagerRewardWidget::LevelUpAnimation() {
    CelebrateLevelUp();
    // Level 0 means that the manager has not been hired yet, so the text speaks of hiring. It
    // replaces the level number that RefreshInternal wrote.
    _currentLevelLabel->SetText(Localization::Get(Manager().Level() == 0 ? "UI_READY_TO_HIRE" : "UI_READY_TO_IMPROVE"));
}

IManagerRewardUIModel& ManagerRewardWidget::Manager() const {
    return *_model.Cast<IManagerRewardUIModel>();
}

} // namespace game
