// Models that show the hub without an event.
#pragma once

#include "game/features/rotating_events/ui/hub/NewQuestsComingWidget.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubMenuUIModel.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubPrizesSubmenuUIModel.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubQuestsSubmenuUIModel.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubRankSubmenu.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventPrizesProgressBarWidget.h"
#include "game/features/rotating_events/ui/hub/QuestSetRewardWidget.h"
#include "game/features/rotating_events/ui/ranking/PrizeInfoPopupWidget.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

// These names are enough for the Refs below. A preview that creates or fills such a model has to
// include the header that defines it.
class ILegendaryRideEventWidgetUIModel;
class IMilestonesProgressBarUIModel;
class IPassTicketWidgetUIModel;
class IRankingWidgetUIModel;
class ITierQuestsWidgetUIModel;

class TestQuestRotatingEventPrizesProgressBarModel : public IQuestRotatingEventPrizesProgressBarModel {
public:
    double CurrentAmount() const override { return currentAmount; }
    double MaxAmount() const override { return maxAmount; }
    NumberToText NumberToTextMethod() const override { return numberToTextMethod; }
    bool IsCompleted() const override { return isCompleted; }

    double currentAmount = 0;
    // Both amounts start at 0, so a ratio of current to maximum has no meaning until this is set
    // above 0. Writing 30 and 100 gives a bar at 30 percent, but isCompleted still has to be set
    // by hand at 100 of 100.
    double maxAmount = 0;
    // Gives the bar a working formatter from the start, so the method can be called even if a
    // preview sets only the amounts. Assign another function to change how the numbers read.
    NumberToText numberToTextMethod = [](double amount) { return ToText(amount); };
    bool isCompleted = false;
};

// Describes the reward for finishing sets of quests: what can be claimed, the progress of the
// current set and the steps drawn for it.
class TestQuestSetRewardWidgetUIModel : public IQuestSetRewardWidgetUIModel {
public:
    bool CanClaim() const override { return canClaim; }
    int SetsToClaim() const override { return setsToClaim; }
    int CurrentProgress() const override { return currentProgress; }
    int GoalProgress() const override { return goalProgress; }
    std::string Info() const override { return info; }
    Ref<Sprite> RewardIcon() const override { return rewardIcon; }
    List<Ref<IStepWidgetUIModel>> StepModels() const override { return stepModels; }

    bool canClaim = false;
    // Not linked to canClaim: writing 2 here leaves canClaim false, so a claimable preview sets
    // both.
    int setsToClaim = 0;
    int currentProgress = 0;
    int goalProgress = 0;
    std::string info;
    Ref<Sprite> rewardIcon;
    // Not generated from goalProgress: a goal of 5 with an empty list yields no steps, so the
    // preview adds one model per step it wants.
    List<Ref<IStepWidgetUIModel>> stepModels;
};

class TestNewQuestsComingWidgetUIModel : public INewQuestsComingWidgetUIModel {
public:
    std::string ComingQuestsInfo() const override { return comingQuestsInfo; }
    bool ShowComingQuestsInfo() const override { return showComingQuestsInfo; }

    std::string comingQuestsInfo;
    // Text alone doesn't switch this on; the message and its visibility are set separately.
    bool showComingQuestsInfo = false;
};

class TestPrizeInfoPopupWidgetUIModel : public IPrizeInfoPopupWidgetUIModel {
public:
    std::string Title() const override { return title; }
    std::string Info() const override { return info; }

    std::string title;
    std::string info;
};

// Groups what the prizes tab reads: the level, two progress bars, and a ticket and a prize track
// for both the free and the premium tier.
class TestQuestRotatingEventHubPrizesSubmenuUIModel : public IQuestRotatingEventHubPrizesSubmenuUIModel {
public:
    int Level() const override { return level; }
    Ref<IQuestRotatingEventPrizesProgressBarModel> ProgressBarModel() const override { return progressBarModel; }
    Ref<IMilestonesProgressBarUIModel> MilestonesProgressBarModel() const override {
        return milestonesProgressBarModel;
    }
    Ref<IPassTicketWidgetUIModel> FreePassTicketModel() const override { return freePassTicketModel; }
    Ref<IPassTicketWidgetUIModel> PremiumPassTicketModel() const override { return premiumPassTicketModel; }
    Ref<ITierPrizesWidgetUIModel> FreeTierPrizesModel() const override { return freeTierPrizesModel; }
    Ref<ITierPrizesWidgetUIModel> PremiumTierPrizesModel() const override { return premiumTierPrizesModel; }

    // Stored apart from the quests submenu's level, so a hub at level 5 needs 5 written in both
    // submenus.
    int level = 0;
    Ref<IQuestRotatingEventPrizesProgressBarModel> progressBarModel;
    Ref<IMilestonesProgressBarUIModel> milestonesProgressBarModel;
    // A ticket and its prize track are linked only by the tier ids stored in their own models;
    // nothing here checks that the free or premium pair match.
    Ref<IPassTicketWidgetUIModel> freePassTicketModel;
    Ref<IPassTicketWidgetUIModel> premiumPassTicketModel;
    Ref<ITierPrizesWidgetUIModel> freeTierPrizesModel;
    Ref<ITierPrizesWidgetUIModel> premiumTierPrizesModel;
};

// Groups what the quests tab reads, with one list of quests per tier, the set reward and the
// notice of coming quests.
class TestQuestRotatingEventHubQuestsSubmenuUIModel : public IQuestRotatingEventHubQuestsSubmenuUIModel {
public:
    int Level() const override { return level; }
    Ref<IQuestRotatingEventPrizesProgressBarModel> ProgressBarModel() const override { return progressBarModel; }
    Ref<IQuestSetRewardWidgetUIModel> QuestSetRewardModel() const override { return questSetRewardModel; }
    Ref<ITierQuestsWidgetUIModel> FreeTierQuestsModel() const override { return freeTierQuestsModel; }
    Ref<ITierQuestsWidgetUIModel> PremiumTierQuestsModel() const override { return premiumTierQuestsModel; }
    Ref<INewQuestsComingWidgetUIModel> NewQuestsComingModel() const override { return newQuestsComingModel; }

    int level = 0;
    // Typed by the same interface as the prizes submenu's bar, but held in its own field, so
    // assigning one submenu's bar leaves the other's unset.
    Ref<IQuestRotatingEventPrizesProgressBarModel> progressBarModel;
    Ref<IQuestSetRewardWidgetUIModel> questSetRewardModel;
    Ref<ITierQuestsWidgetUIModel> freeTierQuestsModel;
    Ref<ITierQuestsWidgetUIModel> premiumTierQuestsModel;
    Ref<INewQuestsComingWidgetUIModel> newQuestsComingModel;
};

// Groups what the rank tab reads: the standings, the local user's row and their points.
class TestQuestRotatingEventHubRankSubmenuUIModel : public IQuestRotatingEventHubRankSubmenuUIModel {
public:
    int PointsLocalUser() const override { return pointsLocalUser; }
    List<Ref<IRankingWidgetUIModel>> RankingModels() const override { return rankingModels; }
    Ref<IRankingWidgetUIModel> LocalRankingModel() const override { return localRankingModel; }

    // A whole number kept apart from localRankingModel, whose points are a separate value, so both
    // have to be written for the tab to agree with the row.
    int pointsLocalUser = 0;
    List<Ref<IRankingWidgetUIModel>> rankingModels;
    Ref<IRankingWidgetUIModel> localRankingModel;
};

// Top of the hub's model tree. The menu reaches the three tabs through the submenu Refs here, so a
// preview builds the submenus first or assigns them before the menu reads them.
class TestQuestRotatingEventHubMenuUIModel : public IQuestRotatingEventHubMenuUIModel {
public:
    // The method name is the interface's name without its leading I, and the field repeats it in
    // lower case.
    Ref<ILegendaryRideEventWidgetUIModel> LegendaryRideEventWidgetUIModel() const override {
        return legendaryRideEventWidgetUIModel;
    }
    Ref<IQuestRotatingEventHubPrizesSubmenuUIModel> PrizesSubmenuModel() const override { return prizesSubmenuModel; }
    Ref<IQuestRotatingEventHubQuestsSubmenuUIModel> QuestsSubmenuModel() const override { return questsSubmenuModel; }
    Ref<IQuestRotatingEventHubRankSubmenuUIModel> RankSubmenuModel() const override { return rankSubmenuModel; }
    int TimeLeft() const override { return timeLeft; }
    std::string Title() const override { return title; }
    std::string RankTabTitle() const override { return rankTabTitle; }
    Ref<Sprite> RankTabIcon() const override { return rankTabIcon; }
    Ref<Sprite> MainIllustration() const override { return mainIllustration; }
    Ref<Sprite> SecondaryIllustration() const override { return secondaryIllustration; }

    Ref<ILegendaryRideEventWidgetUIModel> legendaryRideEventWidgetUIModel;
    // None of the submenus is created by default, unlike the prize and ticket tag models that come
    // with their owners, so an unset one leaves its tab without a model.
    Ref<IQuestRotatingEventHubPrizesSubmenuUIModel> prizesSubmenuModel;
    Ref<IQuestRotatingEventHubQuestsSubmenuUIModel> questsSubmenuModel;
    Ref<IQuestRotatingEventHubRankSubmenuUIModel> rankSubmenuModel;
    // Stays at the value written, so a preview shows a steady time unless it updates the field
    // itself.
    int timeLeft = 0;
    std::string title;
    // Title and icon of the rank tab live on the menu rather than in rankSubmenuModel, so
    // replacing that submenu doesn't change them.
    std::string rankTabTitle;
    Ref<Sprite> rankTabIcon;
    Ref<Sprite> mainIllustration;
    Ref<Sprite> secondaryIllustration;
};

} // namespace game
