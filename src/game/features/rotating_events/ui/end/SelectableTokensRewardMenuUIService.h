#pragma once

#include "game/Game.h"

namespace game {

class FakeRankingRewardsUseCases;
class ISelectableTokensRewardMenuUIModel;
class RotatingEventsService;
class RotatingEventsUIService;

/// Opens the chest.
class ISelectableTokensRewardMenuUIService : public virtual Object {
public:
    virtual Ref<ISelectableTokensRewardMenuUIModel> GetMenuUIModel() const = 0;

    // Each claims the ended event's ranking, and then leaves the event.
    virtual void SelectTokenReward(const std::string& rewardId) = 0;
    virtual void GetGemsCompensation() = 0;
};

/// Hands the choice on to the end of the event, which ignores a second one.
class SelectableTokensRewardMenuUIService : public ISelectableTokensRewardMenuUIService {
public:
    static constexpr const char* TOP_1_GEMS_COMPENSATION = "SELECTABLE_TOP_1_REWARD_GEMS";
    static constexpr const char* TOP_2_GEMS_COMPENSATION = "SELECTABLE_TOP_2_REWARD_GEMS";

    static void Describe(Type<SelectableTokensRewardMenuUIService>& type);

    Ref<ISelectableTokensRewardMenuUIModel> GetMenuUIModel() const override;
    void SelectTokenReward(const std::string& rewardId) override;
    void GetGemsCompensation() override;

private:
    Inject<Container> _diContainer;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<FakeRankingRewardsUseCases> _rankingRewardsUseCases;
    Inject<RotatingEventsUIService> _rotatingEventsUIService;
};

} // namespace game
