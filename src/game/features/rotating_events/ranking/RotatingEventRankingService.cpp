/*
 * Sends the player's score, nick and reward claims to the server, and works out from the tables
 * which prizes a place earns. Calls come from the factory, are filled in and sent, mostly through
 * Send, and their outcome returns through the caller's callbacks. The table lookups build on
 * GetRankingRewards: the ranges, the tier of a place and its prizes start from that list. The one
 * state kept between calls is the time of the last score update.
 */
#include "game/features/rotating_events/ranking/RotatingEventRankingService.h"

#include "game/base/data/rankings/RankingController.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/time/ITimeProvider.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/UserCalls.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/rotating_events/RotatingEventCalls.h"
#include "game/features/rotating_events/RotatingEventStaticModel.h"
#include "game/features/rotating_events/RotatingEventsStaticModelService.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(RotatingEventRankingService) {
    INJECT(_userModel, _callFactory, _timeProvider, _rankingController, _tables, _staticModel, _tokenEntitySystem);
}

void RotatingEventRankingService::UpdateRankingScore(const std::string& id, int minScoreToRank, double score,
                                                     bool force, const Action<>& onSuccess, const Action<>& onError) {
    // Tested before all else, so even a forced update from a player with the default nick ends in
    // onError and sends nothing.
    if (_userModel->nick.Value() == DEFAULT_NICK) {
        onError();
        return;
    }
    // The gap must be longer than the delay: after exactly 60 seconds an update is not yet due,
    // after 61 it is. `force` lifts just this wait, not the minimum score below.
    const bool isDue = force || _timeProvider->Time() - _lastScoreUpdate > SCORE_UPDATE_DELAY;
    if (score <= minScoreToRank || !isDue) {
        onSuccess();
        return;
    }

    // Stamped before the call goes out, so a failed call also starts the wait anew. There is one
    // stamp for the service, whatever the event id.
    _lastScoreUpdate = _timeProvider->Time();
    const Ref<CallUpdateRanking> call = _callFactory->Create<CallUpdateRanking>();
    call->SetEventID(id);
    // Fractions are cut, so 1234.9 goes out as 1234. The float step keeps about seven digits:
    // 16777217 becomes 16777216.
    call->SetScore(std::min<double>(std::floor(static_cast<float>(score)), MAX_SCORE_AMOUNT));
    Send(*call, onSuccess, onError);
}

void RotatingEventRankingService::UpdateNick(const std::string& nick, const Action<>& onSuccess,
                                             const Action<>& onError) {
    const Ref<CallUpdateNick> call = _callFactory->Create<CallUpdateNick>();
    call->SetNick(nick);
    Send(*call, onSuccess, onError);
}

void RotatingEventRankingService::ClaimRewards(const std::string& eventId, const List<std::string>& unclaimedRewards,
                                               const Action<const GachaPrizes&>& onSuccess,
                                               const Action<bool>& onError) {
    const Ref<CallClaimRankingRewards> call = _callFactory->Create<CallClaimRankingRewards>();
    call->SetEventID(eventId);
    call->SetUnclaimedRewards(unclaimedRewards);
    // Does without Send because both callbacks need the reply: the prizes are read from it, and a
    // result other than RESULT_FATAL_ERROR reaches onError as true.
    call->Call({this, [onSuccess](CallBase& reply) { onSuccess(reply.As<CallClaimRankingRewards>().prizes); }},
               {this, [onError](CallBase& reply) { onError(reply.result != RESULT_FATAL_ERROR); }});
}

void RotatingEventRankingService::RefreshRankings(const Action<>& onSuccess, const Action<>& onError) {
    Send(*_callFactory->Create<CallRefreshRankings>(), onSuccess, onError);
}

void RotatingEventRankingService::Send(CallBase& call, const Action<>& onSuccess, const Action<>& onError) {
    call.Call({this, onSuccess}, {this, onError});
}

Ref<IRankingModel> RotatingEventRankingService::GetSoloRanking(const std::string& id) const {
    return _rankingController->GetRanking(SOLO_RANKING_NAME_PREFIX + id);
}

List<Ref<RotatingEventRankingRewardStaticModel>>
RotatingEventRankingService::GetRankingRewards(const std::string& id) const {
    const Ref<RotatingEventStaticModel> event = _tables->Find(id);
    if (!event) {
        return {};
    }
    // Keeps the order of the template's tiers and drops ids without a row, so the lookups below
    // can use a tier without a null test.
    return event->soloRankingRewardTiers
        .Select([&](const std::string& tier) { return _tables->FindRankingReward(tier); })
        .Where([](const auto& tier) { return static_cast<bool>(tier); });
}

List<Range<int>> RotatingEventRankingService::GetRankingRewardRanges(const std::string& id) const {
    return GetRankingRewards(id).Select([](const auto& tier) { return tier->PositionRange(); });
}

Ref<RotatingEventRankingRewardStaticModel>
RotatingEventRankingService::FindRankingRewardForPosition(const std::string& id, int position) const {
    // Null when no tier covers the place, which callers have to test.
    return GetRankingRewards(id).FindOrDefault(
        [&](const auto& tier) { return tier->PositionRange().ContainsValue(position); });
}

List<Ref<RotatingEventRewardStaticModel>> RotatingEventRankingService::GetRewardsForPosition(const std::string& id,
                                                                                             int position) const {
    const Ref<RotatingEventRankingRewardStaticModel> tier = FindRankingRewardForPosition(id, position);
    return FindRewards(tier ? tier->rewards : List<std::string>());
}

List<Ref<RotatingEventRewardStaticModel>>
RotatingEventRankingService::GetSelectableRewardsForPosition(const std::string& id, int position) const {
    const Ref<RotatingEventRankingRewardStaticModel> tier = FindRankingRewardForPosition(id, position);
    // An empty prefix must stop here, since starts_with accepts it for every id and the filter
    // below would then ignore the tier.
    if (!tier || tier->selectableRewardPrefix.empty()) {
        return {};
    }
    const List<std::string> rides = GetPossibleTokenGenerators();
    if (rides.IsEmpty()) {
        return FindRewards({tier->selectableRewardPrefix + "_GEMS"});
    }
    return _tables->FindAllRewards().Where([&](const auto& reward) {
        return reward->id.starts_with(tier->selectableRewardPrefix) && rides.Contains(reward->internalId);
    });
}

List<std::string> RotatingEventRankingService::GetPossibleTokenGenerators() const {
    List<std::string> ids;
    for (const Ref<GeneratorStaticModelToken>& ride : _staticModel->generatorStaticModelsToken.Values()) {
        // A ride whose token has no entity is left out, just like one at its last level.
        if (const auto tokens = _tokenEntitySystem->Get(ride->tokenId); tokens && !tokens->Model()->IsAtMaxLevel()) {
            ids.Add(ride->id);
        }
    }
    return ids;
}

// Ids without a row are dropped, so the result may be shorter than `ids` and holds no null.
List<Ref<RotatingEventRewardStaticModel>> RotatingEventRankingService::FindRewards(const List<std::string>& ids) const {
    return ids.Select([&](const std::string& id) { return _tables->FindReward(id); }).Where([](const auto& reward) {
        return static_cast<bool>(reward);
    });
}

} // namespace game
