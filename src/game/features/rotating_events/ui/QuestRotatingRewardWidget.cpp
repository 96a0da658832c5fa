/*
 * Holds the parts of a reward slot that need no template: the claim button, and the icon with its
 * amount. The widget template drives the button from its own refresh and subscription hooks, and
 * supplies the current reward through Reward().
 */
#include "game/features/rotating_events/ui/QuestRotatingRewardWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/common/ParkEvents.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(QuestRotatingRewardButton) {
    INJECT(_messageBus, _tutorialSystem);
    FIELDS(_button);
}

void QuestRotatingRewardButton::RefreshButton() {
    // The other four states, NONE included, leave the button without interaction.
    _button->SetInteractable(Reward().State() == eQuestRotatingRewardState::CLAIMABLE);
}

void QuestRotatingRewardButton::SubscribeButton() {
    _button->onClick.Add({this, &QuestRotatingRewardButton::OnRotatingEventQuestRewardSlotButtonClicked});
}

void QuestRotatingRewardButton::UnSubscribeButton() {
    _button->onClick.Clear();
}

void QuestRotatingRewardButton::OnRotatingEventQuestRewardSlotButtonClicked() {
    // The id is read at the click, so it belongs to the reward the model holds then, not at
    // subscription.
    _listener->OnQuestRotatingRewardButtonClicked(Reward().Id());
    if (_tutorialSystem->IsAnyTutorialRunning()) {
        _messageBus->Notify(ButtonClickedEvent{_button->GetNode().Name()});
    }
}

DESCRIBE(QuestRotatingRewardFace) {
    FIELDS(_rewardImage, _rewardAmountLabel);
}

void QuestRotatingRewardFace::ShowReward(const IQuestRotatingRewardUIModel& reward) {
    _rewardImage->SetSprite(reward.RewardIcon());
    _rewardAmountLabel->SetText(NumberUtils::ToReadableValue(reward.RewardAmount()));
}

} // namespace game
