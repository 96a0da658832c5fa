#pragma once

#include "game/Game.h"

namespace game {

class GalvoraUISystem;
class IFinishIslandRewardMenuUIModel;
class MarketSystem;

/// What the menu asks of the park.
class IFinishIslandRewardMenuUIService : public virtual Object {
public:
    /// The menu closes once the prizes have been shown. Without an answer it closes as well, and comes again later.
    virtual void ClaimReward() = 0;
    virtual Ref<IFinishIslandRewardMenuUIModel> GetMenuUIModel() const = 0;
};

/// Claims the reward of the current island.
class FinishIslandRewardMenuUIService : public IFinishIslandRewardMenuUIService {
public:
    static void Describe(Type<FinishIslandRewardMenuUIService>& type);

    void ClaimReward() override;
    Ref<IFinishIslandRewardMenuUIModel> GetMenuUIModel() const override;

private:
    Routine CloseAfter(Promise<bool> isClaimed);

    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraUISystem> _uiSystem;

    bool _isClaiming = false;
};

} // namespace game
