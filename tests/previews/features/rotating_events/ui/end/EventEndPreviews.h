// Models that show the menus of an event's end without an event.
#pragma once

#include "game/features/rotating_events/ui/end/RideSelectableTokenWidgetUIModel.h"
#include "game/features/rotating_events/ui/end/RotatingEventScoreboardMenuUIModel.h"
#include "game/features/rotating_events/ui/end/SelectableTokensRewardMenuUIModel.h"
#include "game/features/rotating_events/ui/entry/QuestRotatingEventRevampPopupModel.h"

namespace engine {
// Declared by name only, which is enough for the Ref<Sprite> signatures here; code that uses a
// sprite's members has to include its full definition.
class Sprite;
} // namespace engine

namespace game {

class IPrizeUIModel;
class IProgressBarLabelModel;
class IRankingWidgetUIModel;

// Describes the event's popup: the ride, the event state, a time and the premium pass prizes, with
// each getter returning one stored field.
class TestQuestRotatingEventRevampPopupModel : public IQuestRotatingEventRevampPopupModel {
public:
    std::string RideId() const override { return rideId; }
    std::string RideName() const override { return rideName; }
    eQuestRotatingEventState State() const override { return state; }
    Ref<Sprite> RideIcon() const override { return rideIcon; }
    int Time() const override { return time; }
    List<Ref<IPrizeUIModel>> PremiumPassPrizes() const override { return premiumPassPrizes; }

    std::string rideId;
    std::string rideName;
    // The empty braces give the enum its zero value, so the state is never indeterminate even
    // though no enumerator is named. A preview of a particular state should set it explicitly.
    eQuestRotatingEventState state{};
    Ref<Sprite> rideIcon;
    // A fixed number that nothing here counts down.
    int time = 0;
    List<Ref<IPrizeUIModel>> premiumPassPrizes;
};

// Holds the final standings as a list plus one separate row for the local user, along with the
// title shown for their position.
class TestRotatingEventScoreboardMenuUIModel : public IRotatingEventScoreboardMenuUIModel {
public:
    std::string EventID() const override { return eventId; }
    bool HasLocalUserRewards() const override { return hasLocalUserRewards; }
    bool HasSelectableReward() const override { return hasSelectableReward; }
    Color PositionTitleColor() const override { return positionTitleColor; }
    std::string PositionTitle() const override { return positionTitle; }
    std::string PositionInfo() const override { return positionInfo; }
    List<Ref<IRankingWidgetUIModel>> RankingModels() const override { return rankingModels; }
    Ref<IRankingWidgetUIModel> LocalRankingModel() const override { return localRankingModel; }

    std::string eventId;
    // The two reward flags aren't derived from the ranking rows: prizes on localRankingModel leave
    // both false.
    bool hasLocalUserRewards = false;
    bool hasSelectableReward = false;
    Color positionTitleColor;
    std::string positionTitle;
    std::string positionInfo;
    List<Ref<IRankingWidgetUIModel>> rankingModels;
    // Not looked up in rankingModels. A local user who should also appear in the list has to be
    // added there too, and isLocalUser set on that row's own model.
    Ref<IRankingWidgetUIModel> localRankingModel;
};

// Describes one token that can be picked as a reward, including its level, bonuses, progress bar
// and colours.
class TestSelectableTokenWidgetUIModel : public ISelectableTokenWidgetUIModel {
public:
    std::string TokenId() const override { return tokenId; }
    std::string RewardId() const override { return rewardId; }
    eState State() const override { return state; }
    std::string Name() const override { return name; }
    bool IsMaxed() const override { return isMaxed; }
    int Level() const override { return level; }
    List<Ref<ISpecialRideBonusUIModel>> BonusModels() const override { return bonusModels; }
    int SelectableTokensAmount() const override { return selectableTokensAmount; }
    Color LabelColor() const override { return labelColor; }
    Color ProgressBarBackgroundColor() const override { return progressBarBackgroundColor; }
    Color ProgressBarStripesColor() const override { return progressBarStripesColor; }
    Ref<Sprite> TokenIcon() const override { return tokenIcon; }
    Ref<Sprite> TokenIllustration() const override { return tokenIllustration; }
    Ref<IProgressBarLabelModel> ProgressBarModel() const override { return progressBarModel; }

    std::string tokenId;
    std::string rewardId;
    eState state{};
    std::string name;
    // Independent of level and progressBarModel, so a maxed token needs this flag as well as a
    // fitting level and bar.
    bool isMaxed = false;
    int level = 0;
    List<Ref<ISpecialRideBonusUIModel>> bonusModels;
    // Belongs to this token alone; no total is kept across the tokens of the reward menu.
    int selectableTokensAmount = 0;
    Color labelColor;
    // Background and stripes are separate colours, and neither is derived from the other or from
    // labelColor.
    Color progressBarBackgroundColor;
    Color progressBarStripesColor;
    Ref<Sprite> tokenIcon;
    Ref<Sprite> tokenIllustration;
    Ref<IProgressBarLabelModel> progressBarModel;
};

class TestSelectableTokensRewardMenuUIModel : public ISelectableTokensRewardMenuUIModel {
public:
    std::string PrizeName() const override { return prizeName; }
    List<Ref<ISelectableTokenWidgetUIModel>> SelectableTokenModels() const override { return selectableTokenModels; }
    bool AreAllTokensMaxed() const override { return areAllTokensMaxed; }

    std::string prizeName;
    List<Ref<ISelectableTokenWidgetUIModel>> selectableTokenModels;
    // Not computed from the list above: even if every token in it has isMaxed set, this returns
    // false until it is written.
    bool areAllTokensMaxed = false;
};

} // namespace game
