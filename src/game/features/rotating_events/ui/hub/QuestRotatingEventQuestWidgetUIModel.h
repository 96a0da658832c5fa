/*
 * Declares a row model that wraps one quest and a list model that produces such rows for one tier.
 * The list model hands its own tier id to each row, so the two agree.
 */
#pragma once

#include "game/features/quests/ui/rows/IQuestWidgetUIModel.h"
#include "game/features/rotating_events/ui/RotatingEventUIModel.h"

namespace game {

class IRotatingEventQuestController;

/// One of the event's quests, as a row.
class QuestRotatingEventQuestWidgetUIModel : public IQuestWidgetUIModel, public RotatingEventUIModel {
public:
    QuestRotatingEventQuestWidgetUIModel(const Ref<IRotatingEventQuestController>& quest, std::string tierId);

    std::string TierId() const override { return _tierId; }
    std::string QuestId() const override;
    eState State() const override;
    Ref<Sprite> QuestIcon() const override;
    std::string QuestDesc() const override;
    Ref<IProgressBarLabelModel> ProgressBarModel() const override;
    Ref<Sprite> RewardIcon() const override;
    int RewardAmount() const override;
    std::string CooldownText() const override;
    bool CanNavigate() const override;
    bool IsCompleted() const override;

private:
    // Shared with the quest system and with the progress bar models made from this row.
    Ref<IRotatingEventQuestController> _quest;
    // Given by the creator and not checked against the quest; State() goes by the quest's own
    // premium flag instead.
    std::string _tierId;
};

/// The open quests of one tier.
class QuestRotatingEventTierQuestsWidgetUIModel : public ITierQuestsWidgetUIModel, public RotatingEventUIModel {
public:
    explicit QuestRotatingEventTierQuestsWidgetUIModel(std::string tierId) : _tierId(std::move(tierId)) {}

    std::string TierId() const override { return _tierId; }
    // Builds a new list with new rows on each call, in the order of the quest system, so quest ids
    // and not row addresses identify a quest across calls.
    List<Ref<IQuestWidgetUIModel>> Quests() const override;

private:
    std::string _tierId;
};

} // namespace game
