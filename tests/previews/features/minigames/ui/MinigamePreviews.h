/*
 * Backs the minigame menus, their boost and ranking widgets, and the collection and reward popups
 * with fields filled by hand. The main menu model gathers several of the others: it holds the
 * rewards, the tickets and the premium boost, and the rewards model holds the popup for the big
 * reward. Apart from IsOnLastReward, which is computed from two counters, the getters return a
 * field unchanged. No model updates another, so a value that appears in several of them must be
 * set in each.
 */
#pragma once

#include "game/features/minigames/ui/MinigameMenuUIModel.h"
#include "game/features/minigames/ui/MinigameMissingResourcesMenuUIService.h"
#include "game/features/minigames/ui/MinigamePlayAgainMenuUIService.h"
#include "game/features/minigames/ui/MinigamePremiumBoostWidget.h"
#include "game/features/minigames/ui/MinigameRankingListWidget.h"
#include "game/features/minigames/ui/MinigameRankingResultMenuUIService.h"
#include "game/features/minigames/ui/MinigameRewardsUIModel.h"
#include "game/features/minigames/ui/MinigamesCollectionMenuUIService.h"
#include "game/features/minigames/ui/MinigamesRewardInfoPopup.h"

// Models that show these menus and widgets without a park.

namespace game {

/// Previews the menu without a park.
class TestMinigameMenuUIModel : public IMinigameMenuUIModel {
public:
    std::string MinigameTemplateId() const override { return minigameTemplateId; }
    std::string MinigameId() const override { return minigameId; }
    std::string Name() const override { return name; }
    int Rank() const override { return rank; }
    int Position() const override { return position; }
    // The spelling of ProgresBarModel and ProgresBarResetModel must match the interface, or
    // override fails to compile.
    Ref<IProgressBarLabelModel> ProgresBarModel() const override { return progressBar; }
    Ref<IProgressBarLabelModel> ProgresBarResetModel() const override { return progressBarReset; }
    Ref<IMinigameRewardsUIModel> Rewards() const override { return rewards; }
    Ref<ITicketsTrackerWidgetUIModel> GeneralTicketsTracker() const override { return generalTickets; }
    Ref<IResourceUIModel> SpecificTicketsResourceModel() const override { return specificTickets; }
    Ref<IMinigamePremiumBoostWidgetUIModel> PremiumBoostModel() const override { return premiumBoost; }

    // The template id and the minigame id are separate strings; setting one leaves the other
    // empty.
    std::string minigameTemplateId;
    std::string minigameId;
    std::string name;
    int rank = 0;
    int position = 0;
    // The main bar and the reset bar are separate models, so a preview that shows both has to
    // assign both.
    Ref<IProgressBarLabelModel> progressBar;
    Ref<IProgressBarLabelModel> progressBarReset;
    Ref<IMinigameRewardsUIModel> rewards;
    // General tickets go through a tracker widget model while specific ones use a resource model,
    // so the two fields take different types.
    Ref<ITicketsTrackerWidgetUIModel> generalTickets;
    Ref<IResourceUIModel> specificTickets;
    Ref<IMinigamePremiumBoostWidgetUIModel> premiumBoost;
};

/// Previews the menu without a park.
class TestMinigameMissingResourcesMenuUIModel : public IMinigameMissingResourcesMenuUIModel {
public:
    Ref<IMinigameRankingListWidgetUIModel> RankingList() const override { return rankingList; }
    List<Ref<IInGameUIModel>> InGameResourceModels() const override { return packs; }
    Ref<Sprite> MinigameIcon() const override { return minigameIcon; }
    int TimeLeft() const override { return timeLeft; }
    bool HasRanking() const override { return hasRanking; }

    Ref<IMinigameRankingListWidgetUIModel> rankingList;
    List<Ref<IInGameUIModel>> packs;
    Ref<Sprite> minigameIcon;
    // A plain number that does not run down; the model reports the same time until the field is
    // changed.
    int timeLeft = 0;
    // Not derived from rankingList: a filled list with this left false still reports no ranking,
    // and true without a list makes RankingList return the unassigned Ref.
    bool hasRanking = false;
};

/// Previews the menu without a park.
class TestMinigamePlayAgainMenuUIModel : public IMinigamePlayAgainMenuUIModel {
public:
    std::string MinigameId() const override { return minigameId; }
    Ref<Sprite> Illustration() const override { return illustration; }
    Ref<IResourceUIModel> Cost() const override { return cost; }
    Ref<IResourceUIModel> Tries() const override { return tries; }
    Ref<IMinigameRewardsUIModel> Rewards() const override { return rewards; }
    double CurrentProgressAmount() const override { return currentProgressAmount; }
    double MaxProgressAmount() const override { return maxProgressAmount; }

    std::string minigameId;
    Ref<Sprite> illustration;
    // Cost and tries share one type, so the compiler will not catch the two being swapped.
    Ref<IResourceUIModel> cost;
    Ref<IResourceUIModel> tries;
    Ref<IMinigameRewardsUIModel> rewards;
    Ref<IProgressBarLabelModel> ProgressBarModel;
    // The progress pair is not tied to rewards. For progress halfway to 10, set 5 here and 10 in
    // maxProgressAmount; the collected reward count stays as it was. Both start at 0, so code that
    // divides by the maximum needs it set first.
    double currentProgressAmount = 0;
    double maxProgressAmount = 0;
};

/// Previews the widget without a park.
class TestMinigamePremiumBoostWidgetUIModel : public IMinigamePremiumBoostWidgetUIModel {
public:
    std::string MinigameTemplateId() const override { return minigameTemplateId; }
    std::string MinigameId() const override { return minigameId; }
    Ref<Sprite> BoostIcon() const override { return boostIcon; }
    std::string BoosterInfo() const override { return boosterInfo; }
    Ref<IResourceUIModel> Cost() const override { return cost; }

    // These ids are not taken from the menu model that holds the boost, so set the same values in
    // both where they have to match.
    std::string minigameTemplateId;
    std::string minigameId;
    Ref<Sprite> boostIcon;
    std::string boosterInfo;
    Ref<IResourceUIModel> cost;
};

/// Previews the list without a park.
class TestMinigameRankingListWidgetUIModel : public IMinigameRankingListWidgetUIModel {
public:
    List<Ref<IRankingWidgetUIModel>> Ranking() const override { return ranking; }
    Ref<IRankingWidgetUIModel> LocalUserRanking() const override { return localUserRanking; }

    List<Ref<IRankingWidgetUIModel>> ranking;
    // Held apart from the ranking list, so the local user need not be among its entries. To have
    // the user in both places, add the entry to ranking as well.
    Ref<IRankingWidgetUIModel> localUserRanking;
};

/// Previews the menu without a park.
class TestMinigameRankingResultMenuUIModel : public IMinigameRankingResultMenuUIModel {
public:
    std::string MinigameId() const override { return minigameId; }
    Ref<IRankingWidgetUIModel> RankingPositionModel() const override { return rankingPosition; }
    Ref<Sprite> BackgroundGradient() const override { return backgroundGradient; }
    Ref<Sprite> TrophyIcon() const override { return trophyIcon; }
    Ref<Sprite> MinigameIcon() const override { return minigameIcon; }
    Ref<Sprite> MinigameIllustration() const override { return minigameIllustration; }
    std::string MinigameName() const override { return minigameName; }
    bool HasRewards() const override { return hasRewards; }

    std::string minigameId;
    Ref<IRankingWidgetUIModel> rankingPosition;
    Ref<Sprite> backgroundGradient;
    Ref<Sprite> trophyIcon;
    Ref<Sprite> minigameIcon;
    Ref<Sprite> minigameIllustration;
    std::string minigameName;
    // A bare flag: this model holds no reward list, so turning it on makes HasRewards true without
    // supplying any rewards.
    bool hasRewards = false;
};

/// Previews the rewards without a park.
class TestMinigameRewardsUIModel : public IMinigameRewardsUIModel {
public:
    Ref<IMinigamesRewardInfoPopupModel> BigRewardInfoModel() const override { return bigRewardInfoModel; }
    int RewardsCollected() const override { return rewardsCollected; }
    int TotalRewardsAmount() const override { return totalRewardsAmount; }
    // Computed, not stored: true when the total equals the collected count plus one. With 5
    // rewards in total, 4 collected gives true, while 3 or 5 gives false. At the default of 0 and
    // 0 it is false, as 0 is not 1.
    bool IsOnLastReward() const override;
    Ref<Sprite> NextRewardIcon() const override { return nextRewardIcon; }
    std::string NextRewardDescription() const override { return nextRewardDescription; }

    Ref<IMinigamesRewardInfoPopupModel> bigRewardInfoModel;
    // Not limited by totalRewardsAmount: 6 collected out of 5 is returned as given, and
    // IsOnLastReward is then false because 7 is not 5.
    int rewardsCollected = 0;
    int totalRewardsAmount = 0;
    // The next reward's icon and description do not follow rewardsCollected, so change them along
    // with the count.
    Ref<Sprite> nextRewardIcon;
    std::string nextRewardDescription;
};

/// Previews a card without a park.
class TestMinigameCollectionWidgetUIModel : public IMinigameCollectionWidgetUIModel {
public:
    std::string MinigameId() const override { return minigameId; }
    Ref<Sprite> Illustration() const override { return illustration; }
    std::string Name() const override { return name; }
    std::string Description() const override { return description; }

    std::string minigameId;
    Ref<Sprite> illustration;
    std::string name;
    std::string description;
};

/// Previews the menu without a park.
class TestMinigamesCollectionMenuUIModel : public IMinigamesCollectionMenuUIModel {
public:
    List<Ref<IMinigameCollectionWidgetUIModel>> MinigameCollectionModels() const override { return models; }

    // Returned as filled: repeated minigame ids are not checked, and the list may be empty.
    List<Ref<IMinigameCollectionWidgetUIModel>> models;
};

/// Previews the popup without a park.
class TestMinigamesRewardInfoPopupModel : public IMinigamesRewardInfoPopupModel {
public:
    List<Ref<IRewardInfoWidgetModel>> Rewards() const override { return rewards; }

    // Its length is independent of totalRewardsAmount in the rewards model that may hold this
    // popup, so a total of 5 does not put five entries here.
    List<Ref<IRewardInfoWidgetModel>> rewards;
};

} // namespace game
