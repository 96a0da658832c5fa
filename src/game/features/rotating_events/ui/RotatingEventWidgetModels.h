#pragma once

#include "game/ui/widgets/bars/ProgressBarUIModel.h"

namespace game {

class IRotatingEventQuestController;

/// The points towards the event's next prize.
class QuestRotatingEventPrizesProgressBarUIModel : public ProgressBarUIModel {
public:
    QuestRotatingEventPrizesProgressBarUIModel() : ProgressBarUIModel(0, 1) {}
};

/// The reward of the current set of event quests.
class QuestSetRewardWidgetUIModel : public virtual Object {
public:
    bool CanBeClaimed() const;
};

/// An event quest in its tier.
class QuestRotatingEventQuestWidgetUIModel : public virtual Object {
public:
    QuestRotatingEventQuestWidgetUIModel(const Ref<IRotatingEventQuestController>& quest, std::string tier)
        : tierId(std::move(tier)) {}

    std::string tierId;
};

/// A prize of the event.
class RotatingEventPrizeUIModel : public virtual Object {
public:
    explicit RotatingEventPrizeUIModel(std::string reward) : rewardId(std::move(reward)) {}

    std::string rewardId;
};

} // namespace game
