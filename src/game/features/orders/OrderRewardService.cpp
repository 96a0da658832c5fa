/*
 * Pays an order's rewards one after another, although a spin answers later through a callback.
 * Currencies are paid at once in a loop; a spin stops the loop, and its success callback resumes
 * it at the next index. The claim travels along with the prizes won so far and the callbacks to
 * run. After the last reward the caller is told, the game is saved and the prizes are shown.
 */
#include "game/features/orders/OrderRewardService.h"

#include "game/base/server/GachaPrizesModel.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/rewards/spins/GalvoraSpinsAdapter.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

using Prizes = GalvoraSpinsAdapter::Prizes;

/// A claim under way.
struct OrderRewardService::Claim {
    OrderRewards rewards;
    Prizes prizes; ///< What has been paid so far.
    Action<> onRewardPaid;
    Action<> onAllPaid;
    Action<const Prizes&> present;
    Action<> fail;
};

DESCRIBE(OrderRewardService) {
    INJECT(_currenciesSystem, _spinsAdapter, _rewardsUIService, _waitingService, _saveSystem);
}

void OrderRewardService::ClaimRewards(const OrderRewards& rewards, const Action<>& onRewardPaid,
                                      const Action<>& onSuccess, const Action<>& onFail) {
    const auto present = [this](const Prizes& prizes) { _rewardsUIService->ShowRewards(prizes); };
    const auto pay = [=, this](const Waiting& waiting) {
        PayFrom(0, {.rewards = rewards,
                    .onRewardPaid = onRewardPaid,
                    .onAllPaid = onSuccess,
                    .present = waiting.Then<const Prizes&>({this, present}),
                    .fail = waiting.Then<>(onFail)});
    };
    _waitingService->While({this, pay}, onFail);
}

void OrderRewardService::PayFrom(int index, Claim claim) {
    for (; index < claim.rewards.Count(); ++index) {
        if (claim.rewards[index]->Type() == eOrderRewardType::SPIN) {
            PaySpin(index, claim);
            // The loop must stop here, or later rewards would be paid before the spin has
            // answered. With currency, spin, currency, index 0 is paid, index 1 launches, and the
            // callback goes on from index 2.
            return;
        }
        PayCurrency(*claim.rewards[index], claim);
    }
    // The caller's change comes before the save, so that the save includes it. An empty reward
    // list also gets here, with no prizes.
    claim.onAllPaid();
    _saveSystem->Save();
    claim.present(claim.prizes);
}

void OrderRewardService::PayCurrency(const IOrderRewardStaticModel& reward, Claim& claim) {
    const double amount = reward.Amount();
    _currenciesSystem->Add(reward.Id(), amount, {"ORDER"});
    claim.prizes.Add(New<GachaPrizesModel>(EnumName(GachaType::RESOURCES), reward.Id(), amount));
    claim.onRewardPaid();
}

void OrderRewardService::PaySpin(int index, const Claim& claim) {
    const auto onWon = [this, index, claim](const Prizes& prizes) {
        // The captured claim is const inside the lambda, so the prizes are added to a copy.
        Claim rest = claim;
        rest.prizes.AddRange(prizes);
        rest.onRewardPaid();
        _saveSystem->Save(); // With the prizes that the spin has just added.
        PayFrom(index + 1, rest);
    };
    _spinsAdapter->LaunchSpin(claim.rewards[index]->Id(), {this, onWon}, {this, [fail = claim.fail](int) { fail(); }});
}

} // namespace game
