#pragma once

#include "game/Game.h"

namespace game {

class GachaPrizesModel;

/// Pays a spin for every set of claimed event quests.
class IRotatingEventQuestGroupRewardService : public virtual Object {
public:
    using Prizes = List<Ref<GachaPrizesModel>>;

    /// The quests of the set that is under way; the whole goal while a set waits to be claimed.
    virtual int QuestGroupRewardProgress() const = 0;
    virtual int QuestGroupRewardGoal() const = 0;
    virtual int GroupsToClaim() const = 0;
    virtual bool CanClaimQuestGroupReward() const = 0;

    /// Asks the server behind the waiting popup. The caller shows the prizes; `onFailed` is given the error code.
    /// With nothing to claim, neither is called.
    virtual void ClaimQuestGroupReward(const Action<const Prizes&>& onSucceed, const Action<int>& onFailed = {}) = 0;
    virtual void ResetStatistics() = 0;
};

} // namespace game
