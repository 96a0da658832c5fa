/*
 * Declares what a task row may ask of its quest, and the model that answers from a quest
 * controller. The state picks the row's layout, while the other getters fill its labels, icon and
 * progress bar. Progress can change between calls, since nothing is copied out of the quest.
 */
#pragma once

#include "game/features/rotating_events/quests/RotatingEventQuestModel.h"
#include "game/features/rotating_events/ui/RotatingEventUIModel.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class IRotatingEventQuestController;

// Whether the quest is premium, whether the pass is owned and whether it is completed fold into
// one value. A regular quest has no locked state.
enum class eQuestRotatingEventTaskState {
    REGULAR_ONGOING,
    REGULAR_COMPLETED,
    PREMIUM_LOCKED,
    PREMIUM_ONGOING,
    PREMIUM_COMPLETED
};
// Lists the same names as the enum, so a new state must be added here too.
ENUM_NAMES(eQuestRotatingEventTaskState, REGULAR_ONGOING, REGULAR_COMPLETED, PREMIUM_LOCKED, PREMIUM_ONGOING,
           PREMIUM_COMPLETED);

/// A quest as the progress menu lists it.
class IQuestRotatingEventTaskUIModel : public virtual Object {
public:
    // The row's buttons send this id to the listener, which uses it to find the quest.
    virtual std::string Id() const = 0;
    virtual eQuestRotatingEventTaskState State() const = 0;
    virtual std::string Title() const = 0;
    virtual std::string Desc() const = 0;
    virtual Ref<Sprite> RewardIcon() const = 0;
    virtual double RewardAmount() const = 0;
    virtual double CurrentValue() const = 0;
    // The row divides by this to set its bar, so it must not be zero.
    virtual double EndValue() const = 0;
    virtual bool ShouldShowGoButton() const = 0;
};

/// A quest of the running event. One of the pass is locked until that is bought, even when it is done.
class QuestRotatingEventTaskUIModel : public IQuestRotatingEventTaskUIModel, public RotatingEventUIModel {
public:
    explicit QuestRotatingEventTaskUIModel(const Ref<IRotatingEventQuestController>& quest);

    std::string Id() const override;
    eQuestRotatingEventTaskState State() const override;
    std::string Title() const override;
    std::string Desc() const override;
    // The same icon serves every quest; only the amount differs.
    Ref<Sprite> RewardIcon() const override { return SpriteNamed("icon_event_token"); }
    double RewardAmount() const override { return Data().pointsReward; }
    double CurrentValue() const override;
    double EndValue() const override { return Data().goalValue; }
    // A quest without a navigation type has no place to lead the player to.
    bool ShouldShowGoButton() const override { return !Data().navigationType.empty(); }

private:
    // Refers to data held by the quest, so do not keep it beyond the quest's life.
    const RotatingEventQuestData& Data() const;

    Ref<IRotatingEventQuestController> _quest;
};

} // namespace game
