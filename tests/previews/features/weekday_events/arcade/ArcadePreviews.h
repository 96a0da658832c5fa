/*
 * Backs the arcade centre, its cards and the weekday event rewards with values a preview assigns.
 * The centre model holds the active cards, the coming soon card and the ranking; a card in turn
 * holds its tickets and, when active, its rewards and reward list. The reward list is a model of
 * its own, so the same one can be given to a card and to the rewards menu. Getters return what is
 * stored: times do not run down, and flags do not follow the numbers or Refs beside them.
 */
#pragma once

#include "game/features/weekday_events/arcade/ActiveMinigameWidgetUIModel.h"
#include "game/features/weekday_events/arcade/ArcadeAccessWidget.h"
#include "game/features/weekday_events/arcade/ArcadeCenterMenuUIService.h"
#include "game/features/weekday_events/arcade/ComingSoonMinigameWidget.h"
#include "game/features/weekday_events/arcade/TicketsTrackerWidget.h"
#include "game/features/weekday_events/arcade/WeekdayEventRewardListWidgetUIModel.h"
#include "game/features/weekday_events/arcade/WeekdayEventRewardsMenuUIService.h"

// Models that show these menus and widgets without a park.

namespace game {

/// Previews a card without a park.
class TestActiveMinigameWidgetUIModel : public IActiveMinigameWidgetUIModel {
public:
    // The template id and the minigame id are separate fields, so two cards can share a template
    // and still differ by minigame id.
    std::string MinigameTemplateId() const override { return minigameTemplateId; }
    std::string MinigameId() const override { return minigameId; }
    int TimeLeft() const override { return timeLeft; }
    // The override must keep this spelling to match the interface.
    Ref<IProgressBarLabelModel> ProgresBarModel() const override { return progressBar; }
    Ref<Sprite> Illustration() const override { return illustration; }
    std::string Name() const override { return name; }
    std::string Description() const override { return description; }
    Ref<IMinigameRewardsUIModel> Rewards() const override { return rewards; }
    Ref<ITicketsTrackerWidgetUIModel> TicketsTracker() const override { return tickets; }
    Ref<IWeekdayEventRewardListWidgetUIModel> WeekdayEventRewardListWidgetModel() const override { return rewardList; }

    std::string minigameTemplateId;
    std::string minigameId;
    int timeLeft = 0;
    Ref<IProgressBarLabelModel> progressBar;
    Ref<Sprite> illustration;
    std::string name;
    std::string description;
    Ref<IMinigameRewardsUIModel> rewards;
    Ref<ITicketsTrackerWidgetUIModel> tickets;
    Ref<IWeekdayEventRewardListWidgetUIModel> rewardList;
};

/// Previews the widget without a park.
class TestArcadeAccessWidgetUIModel : public IArcadeAccessWidgetUIModel {
public:
    // The source file's DESCRIBE block names hasOnGoingEvent and minigameIcon, so renaming either
    // means changing it there too.
    static void Describe(Type<TestArcadeAccessWidgetUIModel>& type);

    bool HasOnGoingEvent() const override { return hasOnGoingEvent; }
    Ref<Sprite> MinigameIcon() const override;
    // Returns the concrete TicketsTrackerWidgetUIModel rather than the interface the cards use, so
    // a TestTicketsTrackerWidgetUIModel does not fit here.
    Ref<TicketsTrackerWidgetUIModel> TicketsTracker() const override;

    bool hasOnGoingEvent = false;
    Ref<Sprite> minigameIcon;
    Ref<TicketsTrackerWidgetUIModel> ticketsTracker;
};

/// Previews the menu without a park.
class TestArcadeCenterMenuUIModel : public IArcadeCenterMenuUIModel {
public:
    // Cards come back as stored, without filtering out those whose time left is 0.
    List<Ref<IActiveMinigameWidgetUIModel>> ActiveMinigames() const override { return activeMinigames; }
    Ref<IComingSoonMinigameWidgetUIModel> ComingSoonModel() const override { return comingSoon; }
    int NextMinigameTimeLeft() const override { return nextMinigameTimeLeft; }
    std::string InfoMinigameId() const override { return infoMinigameId; }
    // A flag of its own, not a test of rankingList: assigning a list leaves this false until
    // hasRanking is set too.
    bool HasRanking() const override { return hasRanking; }
    Ref<IMinigameRankingListWidgetUIModel> RankingList() const override { return rankingList; }

    List<Ref<IActiveMinigameWidgetUIModel>> activeMinigames;
    Ref<IComingSoonMinigameWidgetUIModel> comingSoon;
    int nextMinigameTimeLeft = 0;
    std::string infoMinigameId;
    bool hasRanking = false;
    Ref<IMinigameRankingListWidgetUIModel> rankingList;
};

/// Previews the card without a park.
class TestComingSoonMinigameWidgetUIModel : public IComingSoonMinigameWidgetUIModel {
public:
    std::string MinigameId() const override { return minigameId; }
    Ref<Sprite> Illustration() const override { return illustration; }
    std::string Name() const override { return name; }
    std::string Description() const override { return description; }
    Ref<ITicketsTrackerWidgetUIModel> TicketsTracker() const override { return tickets; }

    std::string minigameId;
    Ref<Sprite> illustration;
    std::string name;
    std::string description;
    Ref<ITicketsTrackerWidgetUIModel> tickets;
};

/// Previews the widget without a park.
class TestTicketsTrackerWidgetUIModel : public ITicketsTrackerWidgetUIModel {
public:
    Ref<Sprite> TicketIcon() const override { return ticketIcon; }
    double CurrentTickets() const override { return currentTickets; }
    double MaxTickets() const override { return maxTickets; }
    int TimeLeftNewTickets() const override { return timeLeftNewTickets; }
    double NewTicketsAmount() const override { return newTicketsAmount; }
    // Not computed from the counts: 10 of 10 tickets still gives false until hasMaxTickets is set.
    bool HasMaxTickets() const override { return hasMaxTickets; }
    // Separate from HasMaxTickets, so a preview can try the two flags in all four combinations.
    bool HasGeneratedMax() const override { return hasGeneratedMax; }

    Ref<Sprite> ticketIcon;
    double currentTickets = 0;
    double maxTickets = 0;
    int timeLeftNewTickets = 0;
    double newTicketsAmount = 0;
    bool hasMaxTickets = false;
    bool hasGeneratedMax = false;
};

// One reward in the list; its points are text, so a preview supplies them already formatted.
class TestWeekdayEventRewardWidgetUIModel : public IWeekdayEventRewardWidgetUIModel {
public:
    eState State() const override { return state; }
    std::string RewardPoints() const override { return rewardPoints; }
    // Returns the stored contents instead of building models, so repeated calls give the same Refs
    // until the field changes.
    List<Ref<IRewardInfoWidgetModel>> CreateMinigamesRewardInfoWidgetModels() const override { return contents; }

    eState state = eState::NOT_CLAIMED;
    std::string rewardPoints;
    List<Ref<IRewardInfoWidgetModel>> contents;
};

class TestWeekdayEventRewardListWidgetUIModel : public IWeekdayEventRewardListWidgetUIModel {
public:
    // Also returns stored models, and the progress bar beside it is set separately, so adding a
    // reward does not add a milestone.
    List<Ref<IWeekdayEventRewardWidgetUIModel>> CreateWeekdayEventRewardWidgetModels() const override {
        return rewards;
    }
    Ref<IMilestonesProgressBarUIModel> ProgressBarModel() const override { return progressBar; }

    List<Ref<IWeekdayEventRewardWidgetUIModel>> rewards;
    Ref<IMilestonesProgressBarUIModel> progressBar;
};

/// Previews the menu without a park.
class TestWeekdayEventRewardsMenuUIModel : public IWeekdayEventRewardsMenuUIModel {
public:
    // The menu keeps its own time left, so it has to be matched by hand with that of a card for
    // the same event.
    int TimeLeft() const override { return timeLeft; }
    Ref<IMinigameRewardsUIModel> Rewards() const override { return rewards; }
    Ref<IWeekdayEventRewardListWidgetUIModel> RewardListWidgetModel() const override { return rewardList; }

    int timeLeft = 0;
    Ref<IMinigameRewardsUIModel> rewards;
    Ref<IWeekdayEventRewardListWidgetUIModel> rewardList;
};

} // namespace game
