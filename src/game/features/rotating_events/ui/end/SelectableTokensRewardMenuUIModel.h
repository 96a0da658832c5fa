#pragma once

#include "game/features/rotating_events/ui/RotatingEventUIModel.h"

namespace game {

class FakeRankingRewardsUseCases;
class ISelectableTokenWidgetUIModel;
class ITokenEntitySystem;
class RotatingEventRankingService;

/// The chest that the player's place has won.
class ISelectableTokensRewardMenuUIModel : public virtual Object {
public:
    virtual std::string PrizeName() const = 0;
    virtual List<Ref<ISelectableTokenWidgetUIModel>> SelectableTokenModels() const = 0;

    /// Also true when no ride is listed.
    virtual bool AreAllTokensMaxed() const = 0;
};

/// That of the ended event, else of the current one, with the rides as they stand when it is made.
class SelectableTokensRewardMenuUIModel : public ISelectableTokensRewardMenuUIModel, public RotatingEventUIModel {
public:
    static constexpr const char* TOP_1_REWARD_NAME_KEY = "UI_TOP_1_RANKING_CHEST_NAME";
    static constexpr const char* TOP_2_REWARD_NAME_KEY = "UI_TOP_2_RANKING_CHEST_NAME";

    static void Describe(Type<SelectableTokensRewardMenuUIModel>& type);

    std::string PrizeName() const override;
    List<Ref<ISelectableTokenWidgetUIModel>> SelectableTokenModels() const override { return _rides; }
    bool AreAllTokensMaxed() const override;

private:
    void OnInject() override;

    Inject<RotatingEventRankingService> _rankingService;
    Inject<FakeRankingRewardsUseCases> _rankingRewardsUseCases;
    Inject<ITokenEntitySystem> _tokenEntitySystem;
    Ref<RotatingEventRankingRewardStaticModel> _rankingReward;
    List<Ref<ISelectableTokenWidgetUIModel>> _rides;
};

} // namespace game
