#pragma once

#include "game/Game.h"

namespace game {

class GachaPrizesModel;
class IRewardUIModel;

enum class eRewardsMenuType { BASIC, GACHA_BALL };
ENUM_NAMES(eRewardsMenuType, BASIC, GACHA_BALL);

/// Presents what the player has won, one reward at a time. The prizes have been granted before.
class IRewardsUIService : public virtual Object {
public:
    /// First pays for what the player cannot use. Calls back when the menu has closed, or at once when there is nothing
    /// to show.
    virtual void ShowRewards(const List<Ref<GachaPrizesModel>>& prizes, const Action<>& onComplete = {},
                             eRewardsMenuType menuType = eRewardsMenuType::BASIC) = 0;

    /// The same for rewards that the caller has made. During another presentation they wait for its end.
    virtual void ShowRewards(const List<Ref<IRewardUIModel>>& rewards, const Action<>& onComplete = {},
                             eRewardsMenuType menuType = eRewardsMenuType::BASIC) = 0;

    /// Runs when the presentation that is showing, or else the next, has closed.
    virtual void AddToOnCompleteClaimingRewards(const Action<>& extraOnComplete) = 0;
};

} // namespace game
