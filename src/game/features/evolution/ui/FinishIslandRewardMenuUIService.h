#pragma once

#include "game/Game.h"

namespace game {

class GalvoraUISystem;
class IFinishIslandRewardMenuUIModel;
class MarketSystem;

/// What the menu asks of the park.
class IFinishIslandRewardMenuUIService : public virtual Object {
public:
    /// The menu closes once the prizes have been shown, and stays when the server refuses.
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
    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraUISystem> _uiSystem;

    bool _isClaiming = false;
};

} // namespace game
