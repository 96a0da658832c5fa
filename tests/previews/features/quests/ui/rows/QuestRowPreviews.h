/*
 * Backs the quest rows and the tier lists that hold them with fields a preview fills in. A row
 * carries its own progress bar model, created with it, and a tier model returns its rows in the
 * order they were added. State, completion and progress don't influence one another.
 */
#pragma once

#include "engine/render/sprites/Sprite.h"
#include "game/features/quests/ui/rows/IQuestWidgetUIModel.h"
#include "previews/ui/widgets/WidgetPreviews.h"

// Models that show the quests' rows without an event.

namespace game {

class TestQuestWidgetUIModel : public IQuestWidgetUIModel {
public:
    std::string TierId() const override { return tierId; }
    std::string QuestId() const override { return questId; }
    eState State() const override { return state; }
    Ref<Sprite> QuestIcon() const override { return questIcon; }
    std::string QuestDesc() const override { return questDesc; }
    Ref<IProgressBarLabelModel> ProgressBarModel() const override { return progress; }
    Ref<Sprite> RewardIcon() const override { return rewardIcon; }
    int RewardAmount() const override { return rewardAmount; }
    std::string CooldownText() const override { return cooldownText; }
    bool CanNavigate() const override { return canNavigate; }
    bool IsCompleted() const override { return isCompleted; }
    std::string TierPrice() const override { return tierPrice; }

    std::string tierId;
    std::string questId;
    eState state = eState::IN_PROGRESS;
    Ref<Sprite> questIcon;
    std::string questDesc;
    // Kept as the concrete test model so a preview can adjust the bar through progress directly,
    // while ProgressBarModel() exposes only the interface. Replacing it with null would take away
    // the bar that rows otherwise start with.
    Ref<TestProgressBarLabelWidgetModel> progress = New<TestProgressBarLabelWidgetModel>();
    Ref<Sprite> rewardIcon;
    int rewardAmount = 0;
    std::string cooldownText;
    bool canNavigate = false;
    // Setting this leaves state at IN_PROGRESS and the bar where it was, so a finished quest needs
    // all three changed.
    bool isCompleted = false;
    std::string tierPrice;
};

class TestTierQuestsWidgetUIModel : public ITierQuestsWidgetUIModel {
public:
    std::string TierId() const override { return tierId; }
    List<Ref<IQuestWidgetUIModel>> Quests() const override { return quests; }

    // Not copied into the rows: a quest in this list keeps its own tierId, which has to be set
    // separately.
    std::string tierId;
    List<Ref<IQuestWidgetUIModel>> quests;
};

} // namespace game
