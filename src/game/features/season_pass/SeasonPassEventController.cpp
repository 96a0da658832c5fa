/*
 * Runs one season pass: its season dates, points, reward claims, final spin and limited offers.
 * The state lives in the model, and a source of temporary events decides when a season starts; the
 * switch to ACTIVE resets the model and copies the new dates into it. Claims go to the server, and
 * their callbacks grant the prizes and inform the emitter before the caller hears of it.
 * Initialize must run before LoadPersistentData, which relies on the event source and on the
 * offers made there.
 */
#include "game/features/season_pass/SeasonPassEventController.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/base/server/ServerTimeController.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/rewards/spins/GalvoraSpinsAdapter.h"
#include "game/features/rewards/spins/LocalGachaPrizeModelService.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/season_pass/ISeasonPassEventsEmitter.h"
#include "game/features/season_pass/SeasonPassCalls.h"
#include "game/features/season_pass/SeasonPassConstants.h"
#include "game/features/season_pass/SeasonPassOfferController.h"
#include "game/features/season_pass/quests/ISeasonPassQuestsService.h"
#include "game/features/season_pass/schedule/ITemporaryEventData.h"
#include "game/features/season_pass/schedule/SeasonPassEventEnableService.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

DESCRIBE(SeasonPassEventController) {
    INJECT(_container, _eventsEmitter, _enableService, _temporaryEventDataService, _questsService, _paidAhead,
           _saveSystem, _serverTime, _callFactory, _spinsAdapter, _localPrizes, _researchSystem, _rewardsUIService,
           _waitingService);
}

void SeasonPassEventController::Initialize() {
    _temporaryEventData =
        _temporaryEventDataService->GetTemporaryEventData(Record().repeatableEvent, Record().repeatableType);
    _temporaryEventData->SetOnChangeState({this, &SeasonPassEventController::SwitchState});
    _temporaryEventData->SetEventConditionsChecker(this);
    CreateOffers();
}

// ---- The season ----

void SeasonPassEventController::CheckEventStartActiveConditions(const Action<int>& onConditionMet,
                                                                const Action<>& onNotConditionMet,
                                                                int startActiveTimestamp) {
    _enableService->CheckSeasonPassEventStartConditions(*this, onConditionMet, onNotConditionMet, startActiveTimestamp);
}

// Just the start of a season is acted on. Other states leave the model alone, so its points and
// dates outlast the season's end.
void SeasonPassEventController::SwitchState(EventState state) {
    if (state == EventState::ACTIVE) {
        OnEventStarted();
    }
}

void SeasonPassEventController::OnEventStarted() {
    // The reset comes first; after the next lines it could wipe the new dates and the booster.
    _model->Reset();
    TakeSeasonFromSource();
    // Moves the prepaid booster into the season and clears the flag in one step. If it was true,
    // this season has the booster and the following one starts without it, unless it is paid for
    // again.
    _model->HasSeasonPointsMultiplierActive = std::exchange(_paidAhead->hasMultiplier, false);
    Save();
    _questsService->RefreshSeasonPassQuests();
}

void SeasonPassEventController::TakeSeasonFromSource() {
    _model->SetStartAndEndTimestamps(_temporaryEventData->StartActiveTimestamp(),
                                     _temporaryEventData->ShouldEndActiveTimestamp());
}

bool SeasonPassEventController::IsActive() const {
    return IsInActiveTimestamp(_serverTime->GetServerTimestamp());
}

// Both ends belong to the season: with a start of 100 and an end of 200, the timestamps 100 and
// 200 are inside and 201 is not.
bool SeasonPassEventController::IsInActiveTimestamp(int timestamp) const {
    return timestamp >= _model->StartTimestamp && timestamp <= _model->EndTimestamp;
}

int SeasonPassEventController::GetTimeLeftActive() const {
    // With an end of 200, the time 170 gives 30 and 230 gives -30. At exactly 200 it gives 0 while
    // IsActive is still true.
    return _model->EndTimestamp - _serverTime->GetServerTimestamp();
}

// ---- Points ----

void SeasonPassEventController::AddPoints(int points, const std::string& sourceId) {
    // The multiplied gain is what gets added and also what is reported, so listeners see the
    // points that the player really received.
    const int gain = _model->GetPointsMultiplied(points);
    _model->SeasonPassPoints += gain;
    Save();
    _eventsEmitter->OnPointsAdded(*this, gain, sourceId);
}

void SeasonPassEventController::AddPointsToFull() {
    // Adds to the points instead of setting them, so what was earned before is kept. Unlike
    // AddPoints, it tells the emitter nothing.
    _model->SeasonPassPoints += _model->GetPointsMultiplied(_model->GetLastRewardStep());
    Save();
}

int SeasonPassEventController::GetPointsToReachNextReward() const {
    // With a goal of 100, 70 points leave 30. At 120 points the difference is -20, which is raised
    // to 0.
    return std::max(_model->GetNextRewardStepGoal() - _model->SeasonPassPoints, 0);
}

void SeasonPassEventController::PurchaseMultiplier() {
    if (IsActive()) {
        _model->HasSeasonPointsMultiplierActive = true;
    } else {
        // Between seasons the model must not be touched, because OnEventStarted resets it. The
        // booster waits here until that method collects it.
        _paidAhead->hasMultiplier = true;
    }
    Save();
}

// ---- Claims ----

bool SeasonPassEventController::CanClaim(const IRewardController& reward) const {
    // Reaching the goal exactly is enough. The points are compared and not spent, so one total can
    // open several rewards.
    return _model->SeasonPassPoints >= reward.Goal() && _model->OwnsTracks(reward.IsPremium(), reward.IsElite()) &&
           !_model->IsRewardClaimed(reward.Id());
}

bool SeasonPassEventController::CanClaimReward(const std::string& rewardId) const {
    const Ref<IRewardController> reward = _model->GetRewardController(rewardId);
    // An unknown id counts as not claimable.
    return reward && CanClaim(*reward);
}

List<std::string> SeasonPassEventController::GetUnclaimedRewards(const std::string& tierId) const {
    return _model->RewardControllers()
        .Where([&](const auto& reward) { return reward->IsOfTier(tierId) && CanClaim(*reward); })
        .Select([](const auto& reward) { return reward->Id(); });
}

int SeasonPassEventController::UnclaimedRewardsAmount() const {
    // Counts over all tiers, by the same test as the lists of single tiers.
    return _model->RewardControllers().CountIf([this](const auto& reward) { return CanClaim(*reward); });
}

bool SeasonPassEventController::HasClaimedAnyReward() const {
    return _model->RewardControllers().Any(
        [this](const auto& reward) { return _model->IsRewardClaimed(reward->Id()); });
}

void SeasonPassEventController::ClaimReward(const std::string& rewardId, const OnClaimed& onSuccess,
                                            const Action<>& onFailure) {
    const Ref<IRewardController> reward = _model->GetRewardController(rewardId);
    if (!reward) {
        // An unknown id is answered through the failure callback, so the caller is not left
        // waiting.
        onFailure();
        return;
    }
    const auto onClaimed = [this, reward, onSuccess](const Prizes& prizes) {
        // The emitter is told before the caller, so listeners have heard of the claim by the time
        // the caller presents its prizes.
        _eventsEmitter->OnClaimRewardSuccess(*this, *reward);
        onSuccess(prizes);
    };
    reward->Claim(_model->Id(), {this, onClaimed}, onFailure);
    Save();
}

void SeasonPassEventController::ClaimTierRewards(const std::string& tierId, const OnClaimed& onSuccess,
                                                 const Action<>& onFailure) {
    // The list is fixed before the request, and the same ids are reported afterwards. A reward
    // reached while the server is working is therefore neither requested nor reported by mistake.
    const List<std::string> rewardIds = GetUnclaimedRewards(tierId);
    // With nothing to claim, no request is sent and the failure callback runs at once.
    if (rewardIds.IsEmpty()) {
        onFailure();
        return;
    }
    const auto onClaimed = [this, tierId, rewardIds, onSuccess](CallBase& call) {
        // Copies the prizes out of the call, so they no longer depend on it.
        const Prizes prizes = call.As<CallWithPrizes>().prizes;
        // Granting comes before onSuccess, so the caller can present prizes that the player
        // already has.
        GrantTier(tierId, rewardIds, prizes);
        onSuccess(prizes);
    };
    const Ref<CallClaimAllSeasonPassRewards> call = _callFactory->Create<CallClaimAllSeasonPassRewards>();
    call->SetStaticId(_model->Id());
    call->SetRewards(rewardIds);
    call->Call({this, onClaimed}, {this, onFailure});
}

void SeasonPassEventController::GrantTier(const std::string& tierId, const List<std::string>& rewardIds,
                                          const Prizes& prizes) {
    Debug::Log("Claimed season rewards from tier :\n" + tierId);
    // The prizes of the whole tier are added in one go, while the emitter hears of the rewards one
    // by one.
    _localPrizes->AddLocalPrizes(prizes, {SeasonPassConstants::CONTEXT, _model->Id(), tierId});
    for (const std::string& rewardId : rewardIds) {
        // The lookup is dereferenced unchecked. This relies on the ids having come from the
        // model's own controllers, as those of ClaimTierRewards do.
        _eventsEmitter->OnClaimRewardSuccess(*this, *_model->GetRewardController(rewardId));
    }
}

bool SeasonPassEventController::CanClaimFinalReward() const {
    // A pass without a spin in its record has no final reward. Otherwise the spin opens once the
    // rewards of all tracks are claimed, and can be taken a single time per season.
    return !Record().finalRewardSpin.empty() && !_model->FinalRewardClaimed &&
           _model->RewardControllers().All(
               [this](const auto& reward) { return _model->IsRewardClaimed(reward->Id()); });
}

void SeasonPassEventController::ClaimFinalReward(const Action<>& onSuccess, const Action<>& onFailure) {
    // When the final reward is not open, neither callback runs. Callers that wait for an answer
    // must ask CanClaimFinalReward first.
    if (!CanClaimFinalReward()) {
        return;
    }
    const auto present = [this, onSuccess](const Prizes& prizes) {
        _rewardsUIService->ShowRewards(prizes);
        onSuccess();
    };
    const auto spin = [this, present, onFailure](const Waiting& waiting) {
        // The two outcomes of the spin are wrapped by the waiting, so they reach the caller
        // through it.
        const auto onSpun = [this, then = waiting.Then<const Prizes&>({this, present})](const Prizes& prizes) {
            // Records the claim before anything is presented, so an interrupted presentation does
            // not leave the reward open.
            GrantFinalReward();
            then(prizes);
        };
        // The failure's number is dropped, as the caller's callback takes no argument.
        _spinsAdapter->LaunchSpin(Record().finalRewardSpin, {this, onSpun},
                                  {this, [fail = waiting.Then(onFailure)](int) { fail(); }});
    };
    _waitingService->While({this, spin}, onFailure);
}

void SeasonPassEventController::GrantFinalReward() {
    // Set before the save so that the save contains it. From here on CanClaimFinalReward is false.
    _model->FinalRewardClaimed = true;
    _researchSystem->RefreshAll();
    // Saved before the emitter is told, so listeners react to a state that is already handed to
    // the save system.
    Save();
    _eventsEmitter->OnClaimFinalRewardSuccess(*this);
}

// ---- Offers ----

void SeasonPassEventController::CreateOffers() {
    const GalvoraSeasonPassEventStaticModel& pass = Record();
    // An empty product id means that the pass has no such offer, and nothing is created. Offers
    // are stored by product id, which is also their key in the save.
    if (!pass.engagedOfferInAppId.empty()) {
        const SeasonPassOfferStaticModel offer{pass.engagedOfferInAppId, pass.engagedOfferDuration,
                                               pass.engagedOfferCooldown, pass.engagedOfferDiscount,
                                               pass.engagedOfferIcon};
        _seasonOffers.Set(offer.inAppId, _container->Create<SeasonPassEngagedOfferController>(*this, offer));
    }
    if (!pass.endSeasonOfferInAppId.empty()) {
        const SeasonPassOfferStaticModel offer{pass.endSeasonOfferInAppId, pass.endSeasonOfferDuration,
                                               pass.endSeasonOfferCooldown, pass.endSeasonOfferDiscount,
                                               pass.endSeasonOfferIcon};
        _seasonOffers.Set(offer.inAppId, _container->Create<SeasonPassEndOfferController>(*this, offer));
    }
}

void SeasonPassEventController::CheckOfferActivations() {
    // Outside the season no offer is asked to activate.
    if (!IsActive()) {
        return;
    }
    for (const auto& [inAppId, offer] : _seasonOffers) {
        offer->CheckActivation();
    }
}

Map<std::string, Ref<ISeasonPassOfferController>> SeasonPassEventController::SeasonOffers() const {
    // A map of the concrete controllers does not convert to a map of their interface, so a new one
    // is built. The caller may change that map freely, but the controllers in it are shared.
    Map<std::string, Ref<ISeasonPassOfferController>> offers;
    for (const auto& [inAppId, offer] : _seasonOffers) {
        offers.Set(inAppId, offer);
    }
    return offers;
}

Ref<ISeasonPassOfferController> SeasonPassEventController::GetEngagedOfferController() const {
    return _seasonOffers.GetOr(Record().engagedOfferInAppId);
}

Ref<ISeasonPassOfferController> SeasonPassEventController::GetEndOfferController() const {
    return _seasonOffers.GetOr(Record().endSeasonOfferInAppId);
}

Ref<ISeasonPassOfferController> SeasonPassEventController::GetAvailableOffer() const {
    if (IsEndSeasonOfferAvailable()) {
        return GetEndOfferController();
    }
    return IsEngagedOfferAvailable() ? GetEngagedOfferController() : nullptr;
}

bool SeasonPassEventController::IsSeasonOfferAvailable(const std::string& offerId) const {
    const Ref<SeasonPassOfferController> offer = _seasonOffers.GetOr(offerId);
    return offer && offer->IsAvailable();
}

void SeasonPassEventController::PurchaseOffer(const std::string& offerId, const Action<>& onPurchased,
                                              const Action<>& onFailed, const Action<>& onCancelled) {
    // An id without an offer ends in onFailed, so the caller gets an answer in that case too.
    if (const Ref<SeasonPassOfferController> offer = _seasonOffers.GetOr(offerId)) {
        offer->PurchaseOffer(onPurchased, onFailed, onCancelled);
    } else {
        onFailed();
    }
}

std::string SeasonPassEventController::PremiumInAppId() const {
    // An available offer that opens the premium track replaces the regular product; the first
    // match wins. Because offers come and go, the result can change between two calls, so keep the
    // id for the length of a purchase.
    for (const auto& [inAppId, offer] : _seasonOffers) {
        if (offer->IsAvailable() && DoesInAppGivePremium(inAppId)) {
            return inAppId;
        }
    }
    return Record().premiumInAppId;
}

void SeasonPassEventController::OnPurchaseRecovered(const std::string& inAppId) {
    const GalvoraSeasonPassEventStaticModel& pass = Record();
    // The booster and the packs listed here include the multiplier, and PurchaseMultiplier also
    // copes with a season that has ended meanwhile. The upgrade for owners of the booster is not
    // listed, since it adds no booster. For other products nothing changes here.
    if (inAppId == pass.multiplierInAppId || inAppId == pass.packInAppId ||
        inAppId == pass.packPremiumPurchasedInAppId) {
        PurchaseMultiplier();
    } else if (DoesInAppGivePoints(inAppId)) {
        AddPointsToFull();
    }
}

bool SeasonPassEventController::DoesInAppGivePremium(const std::string& inAppId) const {
    // The empty id is ruled out first, so a product left blank in the table never counts as
    // opening a track.
    return !inAppId.empty() && Record().premiumInApps.Contains(inAppId);
}

bool SeasonPassEventController::DoesInAppGiveElite(const std::string& inAppId) const {
    return !inAppId.empty() && Record().eliteInApps.Contains(inAppId);
}

bool SeasonPassEventController::DoesInAppGivePoints(const std::string& inAppId) const {
    // Without the first test, an empty id would equal the blank field of a pass that has no end
    // offer, and would seem to give points.
    return !inAppId.empty() && inAppId == Record().endSeasonOfferInAppId;
}

// ---- The save ----

void SeasonPassEventController::Save() {
    _saveSystem->Save();
}

// Which rewards have been claimed is not part of this record; from the claims it stores the final
// reward's flag alone.
SeasonPassPersistentData SeasonPassEventController::GeneratePersistentData() const {
    SeasonPassPersistentData record;
    record.id = _model->Id();
    record.seasonPassPoints = _model->SeasonPassPoints;
    record.seasonPassEventShows = _model->SeasonPassEventShows;
    record.hasSeasonPassPointsMultiplierActive = _model->HasSeasonPointsMultiplierActive;
    record.finalRewardClaimed = _model->FinalRewardClaimed;
    record.startTimestamp = _model->StartTimestamp;
    record.endTimestamp = _model->EndTimestamp;
    for (const auto& [inAppId, offer] : _seasonOffers) {
        record.offers.Set(inAppId, offer->GeneratePersistentData());
    }
    return record;
}

void SeasonPassEventController::LoadPersistentData(const SeasonPassPersistentData& record) {
    _model->SeasonPassPoints = record.seasonPassPoints;
    _model->SeasonPassEventShows = record.seasonPassEventShows;
    _model->HasSeasonPointsMultiplierActive = record.hasSeasonPassPointsMultiplierActive;
    _model->FinalRewardClaimed = record.finalRewardClaimed;
    _model->SetStartAndEndTimestamps(record.startTimestamp, record.endTimestamp);
    // Goes through the offers that exist now, not the saved ones. A saved offer whose product has
    // left the table is ignored, and a new offer loads whatever GetOr gives for a missing key.
    for (const auto& [inAppId, offer] : _seasonOffers) {
        offer->LoadPersistentData(record.offers.GetOr(inAppId));
    }
    // Two zero dates mean that the record holds no season. If the source is already running one,
    // its dates are taken over; otherwise a current timestamp would lie outside 0 to 0 and the
    // pass would seem inactive. OnEventStarted is not used, as its reset would discard the points
    // just loaded.
    if (record.startTimestamp == 0 && record.endTimestamp == 0 && _temporaryEventData->IsActive()) {
        TakeSeasonFromSource();
    }
}

DESCRIBE(SeasonPassControllerFactory) {
    INJECT(_container);
}

Ref<SeasonPassEventController> SeasonPassControllerFactory::Create(const Ref<SeasonPassEventModel>& model) {
    // The model is passed to the constructor and the container supplies the rest. Initialize is
    // not called here, so that remains for the caller to do.
    return _container->Create<SeasonPassEventController>(model);
}

} // namespace game
