#pragma once

#include "game/features/orders/IOrderStaticModel.h"

namespace game {

class GalvoraSpinsAdapter;
class ICurrenciesSystem;
class IRewardsUIService;
class SaveSystem;
class WaitingService;

/// Pays what an order has earned.
class IOrderRewardService : public virtual Object {
public:
    /// Pays the rewards in their order, and reports each. `onSuccess` follows the last in the same frame, so that no
    /// save can hold the rewards and the unclaimed order together.
    virtual void ClaimRewards(const OrderRewards& rewards, const Action<>& onRewardPaid, const Action<>& onSuccess,
                              const Action<>& onFail) = 0;
};

/// Pays behind the waiting popup, saves, and then presents the prizes.
class OrderRewardService : public IOrderRewardService {
public:
    static void Describe(Type<OrderRewardService>& type);

    void ClaimRewards(const OrderRewards& rewards, const Action<>& onRewardPaid, const Action<>& onSuccess,
                      const Action<>& onFail) override;

private:
    struct Claim;

    void PayFrom(int index, Claim claim);
    void PayCurrency(const IOrderRewardStaticModel& reward, Claim& claim);
    void PaySpin(int index, const Claim& claim);

    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<GalvoraSpinsAdapter> _spinsAdapter;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<WaitingService> _waitingService;
    Inject<SaveSystem> _saveSystem;
};

} // namespace game
