/*
 * Supplies the weekday event menu, its reward rows, perk rewards and main menu widget with values
 * chosen by hand. The menu model is the root: it holds rows, perk rewards and a progress bar
 * model, and a row in turn holds one regular and one premium reward. Getters return the fields as
 * assigned, with no clock or claim logic behind them. The milestone and progress bar types take
 * their behaviour from shared preview models and add nothing but a distinct type.
 */
#pragma once

#include "game/features/managers_event/ui/WeekdayEventMenuModel.h"
#include "game/features/managers_event/ui/WeekdayEventMilestonesProgressBarUIModel.h"
#include "game/features/managers_event/ui/WeekdayEventPerkRewardUIModel.h"
#include "game/features/managers_event/ui/WeekdayEventRewardUIModel.h"
#include "game/features/managers_event/ui/hud/WeekdayEventMainMenuWidgetUIModel.h"
#include "previews/ui/widgets/WidgetPreviews.h"

// Models that show these menus and widgets without a park.

namespace game {

class TestWeekdayEventMenuModel : public IWeekdayEventMenuModel {
public:
    std::string EventId() const override { return eventId; }
    std::string Title() const override { return title; }
    Ref<Sprite> HeaderIllustration() const override { return headerIllustration; }
    bool HasVipPass() const override { return hasVipPass; }
    std::string TimeLeft() const override { return timeLeft; }
    List<Ref<IQuestRotatingRewardRowUIModel>> RewardRows() const override { return rewardRows; }
    List<Ref<IWeekdayEventPerkRewardUIModel>> PerkRewards() const override { return perkRewards; }
    Ref<IMilestonesProgressBarUIModel> ProgressBarModel() const override { return progressBarModel; }

    std::string eventId;
    std::string title;
    Ref<Sprite> headerIllustration;
    // Kept apart from the premium rewards in rewardRows: switching this on does not change the
    // state a reward reports.
    bool hasVipPass = false;
    // Ready-made text, so the model does not count down by itself.
    std::string timeLeft;
    List<Ref<IQuestRotatingRewardRowUIModel>> rewardRows;
    List<Ref<IWeekdayEventPerkRewardUIModel>> perkRewards;
    Ref<IMilestonesProgressBarUIModel> progressBarModel;
};

class TestWeekdayEventMilestoneUIModel : public TestMilestoneUIModel {};

class TestWeekdayEventMilestonesProgressBarUIModel : public TestMilestonesProgressBarUIModel {};

class TestWeekdayEventPerkRewardUIModel : public IWeekdayEventPerkRewardUIModel {
public:
    std::string Id() const override { return id; }
    eQuestRotatingRewardState State() const override { return state; }
    double Points() const override { return points; }
    int Tier() const override { return tier; }

    std::string id;
    // The braces value-initialise the enum to zero; without them the field could hold an
    // indeterminate value until assigned. A preview that depends on the state should set it
    // explicitly.
    eQuestRotatingRewardState state{};
    double points = 0;
    int tier = 0;
};

class TestWeekdayRewardRegularUIModel : public IQuestRotatingRewardRegularUIModel {
public:
    std::string Id() const override { return id; }
    eQuestRotatingRewardState State() const override { return state; }
    Ref<Sprite> RewardIcon() const override { return rewardIcon; }
    int RewardAmount() const override { return rewardAmount; }

    std::string id;
    // Zero-initialised as in the perk reward model. TestWeekdayEventRewardPremiumUIModel inherits
    // this field too.
    eQuestRotatingRewardState state{};
    Ref<Sprite> rewardIcon;
    int rewardAmount = 0;
};

// Takes its fields and getters from the regular reward model and adds the premium interface as a
// second base, so that the object can be placed in a row's rewardPremium. The body is empty, so a
// new pure virtual method in the premium interface would need an implementation here or in a base
// before the class could be instantiated.
class TestWeekdayEventRewardPremiumUIModel : public TestWeekdayRewardRegularUIModel,
                                             public IQuestRotatingRewardPremiumUIModel {};

class TestWeekdayEventRewardRowUIModel : public IQuestRotatingRewardRowUIModel {
public:
    int GoalValue() const override { return goalValue; }
    Ref<IQuestRotatingRewardRegularUIModel> RewardRegular() const override { return rewardRegular; }
    Ref<IQuestRotatingRewardPremiumUIModel> RewardPremium() const override { return rewardPremium; }

    int goalValue = 0;
    // The two sides are filled separately, and the row does not check that either is assigned.
    Ref<IQuestRotatingRewardRegularUIModel> rewardRegular;
    Ref<IQuestRotatingRewardPremiumUIModel> rewardPremium;
};

class TestWeekdayEventMainMenuWidgetUIModel : public IWeekdayEventMainMenuWidgetUIModel {
public:
    bool IsEventActive() const override { return isEventActive; }
    int TimeToStartEvent() const override { return timeToStartEvent; }
    int TimeToFinishEvent() const override { return timeToFinishEvent; }
    int ClaimableRewardsAmount() const override { return claimableRewardsAmount; }
    float MilestoneProgress() const override { return milestoneProgress; }
    int CurrentMilestone() const override { return currentMilestone; }

    // Not derived from the two times below. Previewing a running event takes this flag as well as
    // timeToFinishEvent; setting the time alone leaves IsEventActive false.
    bool isEventActive = false;
    int timeToStartEvent = 0;
    int timeToFinishEvent = 0;
    int claimableRewardsAmount = 0;
    // Returned without clamping or scaling, so it has to be supplied in the range the widget
    // expects.
    float milestoneProgress = 0;
    int currentMilestone = 0;
};

} // namespace game
