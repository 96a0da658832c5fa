/*
 * Runs the limited offers of a pass: CheckActivation opens one, the model keeps its times, and
 * PurchaseOffer sells it through the purchase adapter. Subclasses supply the condition and what a
 * purchase brings. Opening depends on CheckActivation being called; the queries never open an
 * offer.
 */
#include "game/features/season_pass/SeasonPassOfferController.h"

#include "game/base/server/ServerTimeController.h"
#include "game/features/season_pass/SeasonPassEventController.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"

namespace game {

DESCRIBE(SeasonPassOfferController) {
    INJECT(_purchaseAdapter, _serverTime);
}

SeasonPassOfferController::SeasonPassOfferController(SeasonPassEventController& pass,
                                                     SeasonPassOfferStaticModel staticModel)
    : _pass(pass), _model(std::move(staticModel)) {}

void SeasonPassOfferController::CheckActivation() {
    // The condition is asked last, once the times allow an opening. An open offer is thus never
    // restarted.
    if (!IsActive() && !IsInCooldown() && OfferMeetsConditions()) {
        _model.ActivateOffer(_serverTime->GetServerTimestamp());
    }
}

bool SeasonPassOfferController::IsActive() const {
    return _model.IsActive(_serverTime->GetServerTimestamp());
}

bool SeasonPassOfferController::IsInCooldown() const {
    return _model.IsInCooldown(_serverTime->GetServerTimestamp());
}

int SeasonPassOfferController::GetRemainingActiveTime() const {
    // The earlier end wins: with 3600 seconds left of the offer but 600 of the pass, it gives 600.
    return std::min(_model.GetRemainingActiveTime(_serverTime->GetServerTimestamp()), _pass->GetTimeLeftActive());
}

void SeasonPassOfferController::PurchaseOffer(const Action<>& onSuccess, const Action<>& onFailure,
                                              const Action<>& onCancel) {
    const auto onPaid = [this, onSuccess] {
        // The purchase takes effect before the caller hears of it, so onSuccess sees its result.
        OnOfferPurchased();
        onSuccess();
    };
    _purchaseAdapter->Purchase(GetInAppId(), {_pass->Model()->Id()}, onFailure, {this, onPaid}, onCancel);
}

SeasonPassOfferPersistentData SeasonPassOfferController::GeneratePersistentData() const {
    SeasonPassOfferPersistentData record;
    _model.FillPersistentData(record);
    return record;
}

bool SeasonPassEngagedOfferController::OfferMeetsConditions() const {
    const SeasonPassEventModel& pass = *_pass->Model();
    const std::string& rewardId = pass.StaticModel()->engagedOfferReachReward;
    // A reward that can be claimed counts as reached, even while it is unclaimed.
    return !pass.HasPremium() && !pass.HasElite() &&
           (pass.IsRewardClaimed(rewardId) || _pass->CanClaimReward(rewardId));
}

bool SeasonPassEndOfferController::OfferMeetsConditions() const {
    const SeasonPassEventModel& pass = *_pass->Model();
    return !pass.HasCompletedAllSteps() && _pass->GetTimeLeftActive() <= pass.StaticModel()->endSeasonOfferTime;
}

void SeasonPassEndOfferController::OnOfferPurchased() {
    _pass->AddPointsToFull();
}

} // namespace game
