// Models that show the rows of the progress menu without an event.
#pragma once

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/rotating_events/ui/QuestRotatingRewardRowWidget.h"
#include "game/features/rotating_events/ui/older/tasks/QuestRotatingEventTaskUIModel.h"
#include "game/features/rotating_events/ui/older/tasks/QuestRotatingEventTaskWidget.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

// Plays both sides of a row: it supplies the values to show and, as the widget's listener,
// receives the row's clicks, so a preview needs no second object for the buttons.
class TestQuestRotatingEventTaskUIModel : public IQuestRotatingEventTaskUIModel,
                                          public IQuestRotatingEventTaskWidgetEventsListener {
public:
    std::string Id() const override { return id; }
    eQuestRotatingEventTaskState State() const override { return state; }
    std::string Title() const override { return title; }
    std::string Desc() const override { return desc; }
    Ref<Sprite> RewardIcon() const override { return rewardIcon; }
    double RewardAmount() const override { return rewardAmount; }
    // Current and end values are returned as stored, with no clamping: 7 of 5 is reported as 7 and
    // 5.
    double CurrentValue() const override { return currentValue; }
    double EndValue() const override { return endValue; }
    bool ShouldShowGoButton() const override { return shouldShowGoButton; }

    // Logs the id it is handed, not the id field, and changes nothing, so state and values stay as
    // they were after a click.
    void OnGoButtonClicked(const std::string& questId) override {
        Debug::Log("#TODO# Go to place that completes " + questId);
    }
    void OnClaimButtonClicked(const std::string& questId) override { Debug::Log("#TODO# Claim quest " + questId); }

    std::string id;
    eQuestRotatingEventTaskState state{};
    std::string title;
    std::string desc;
    Ref<Sprite> rewardIcon;
    double rewardAmount = 0;
    double currentValue = 0;
    double endValue = 0;
    bool shouldShowGoButton = false;
};

// Virtual inheritance lets this class share one IQuestRotatingRewardUIModel with another base that
// also inherits it virtually, so the getters here can serve that base too. Without it, a derived
// class would hold separate copies.
class TestQuestRotatingRewardUIModel : public virtual IQuestRotatingRewardUIModel,
                                       public IQuestRotatingRewardWidgetEventsListener {
public:
    std::string Id() const override { return id; }
    eQuestRotatingRewardState State() const override { return state; }
    Ref<Sprite> RewardIcon() const override { return rewardIcon; }
    int RewardAmount() const override { return rewardAmount; }

    // Writes the clicked reward's id to the log and leaves the state alone; a click does not claim
    // the reward.
    void OnQuestRotatingRewardButtonClicked(const std::string& rewardId) override {
        Debug::Log("#TODO# Reward " + rewardId + " clicked");
    }

    std::string id;
    eQuestRotatingRewardState state{};
    Ref<Sprite> rewardIcon;
    int rewardAmount = 0;
};

// Adds no members: the values and click handling come from the first base, and the second one
// gives the regular reward's interface type.
class TestQuestRotatingRewardRegularUIModel : public TestQuestRotatingRewardUIModel,
                                              public IQuestRotatingRewardRegularUIModel {};
class TestQuestRotatingRewardPremiumUIModel : public TestQuestRotatingRewardUIModel,
                                              public IQuestRotatingRewardPremiumUIModel {};

} // namespace game
