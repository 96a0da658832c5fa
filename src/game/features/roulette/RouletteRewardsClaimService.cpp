/*
 * Draws a reward from a tier by weight and has the server grant it. ClaimReward makes the draw and
 * passes the id to GrantReward, which looks the reward up, fills the call and sends it through the
 * waiting service. An id without a reward ends with NoRewardError before any call is made.
 */
#include "game/features/roulette/RouletteRewardsClaimService.h"

#include "game/base/server/CallBase.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/ResourceCalls.h"
#include "game/features/roulette/RouletteStaticModelsRepository.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

DESCRIBE(RouletteRewardsClaimService) {
    INJECT(_repository, _callFactory, _marketSystem, _waitingService);
}

void RouletteRewardsClaimService::ClaimReward(const std::string& tierId, const OnWon& onSuccess,
                                              const Action<int>& onFailed) {
    const Ref<IRouletteTierStaticModel> tier = _repository->GetRouletteTier(tierId);
    // A missing tier and an empty draw both go on as an empty id, so that failures are told in one
    // place, GrantReward.
    GrantReward(tier ? SelectRewardId(*tier) : "", onSuccess, onFailed);
}

void RouletteRewardsClaimService::GrantReward(const std::string& rewardId, const OnWon& onSuccess,
                                              const Action<int>& onFailed) {
    const Ref<IRouletteRewardStaticModel> reward = _repository->GetRouletteReward(rewardId);
    if (!reward) {
        // Runs before this method returns, so a caller must have its own state ready before it
        // asks.
        onFailed(NoRewardError);
        return;
    }
    const Ref<IslandModel> island = _marketSystem->CurrentIslandModel();
    const Ref<CallUserGiveReward> call = _callFactory->Create<CallUserGiveReward>();
    call->SetId(reward->InternalId());
    call->SetType(reward->Type());
    // The call takes a whole amount: 2.6 in the table is asked for as 3.
    call->SetAmount(RoundToInt(reward->Amount()));
    call->SetVariant(island->currentArena);
    const auto onGranted = [onSuccess](CallBase& reply) {
        // The id and the prizes handed on are those of the reply, not those of the table.
        const CallUserGiveReward& granted = reply.As<CallUserGiveReward>();
        onSuccess(granted.rewardId, granted.prizes);
    };
    // Both handlers hold copies of the callbacks and do not use this object, so they can outlive
    // the call to this method.
    _waitingService->Call(call, Unowned(onGranted),
                          Unowned([onFailed](CallBase& refused) { onFailed(refused.errorCode); }));
}

std::string RouletteRewardsClaimService::SelectRewardId(const IRouletteTierStaticModel& tier) const {
    List<std::pair<std::string, float>> runningWeights;
    float total = 0;
    for (const std::string& id : tier.RewardIds()) {
        if (const Ref<IRouletteRewardStaticModel> reward = _repository->GetRouletteReward(id)) {
            total += std::max(reward->Weight(), 0.0f);
            runningWeights.Add({id, total});
        }
    }
    // Covers a tier without known rewards as well as one without weights; past this point the list
    // has an entry, which Last needs.
    if (total <= 0) {
        return {};
    }
    const float draw = Random::Range(0.0f, total);
    const int index = runningWeights.FindIndex([draw](const auto& entry) { return draw <= entry.second; });
    // The last entry is the fallback should no sum reach the draw.
    return (index >= 0 ? runningWeights[index] : runningWeights.Last()).first;
}

} // namespace game
