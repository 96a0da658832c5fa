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
    : _pass(pass), _staticModel(std::move(staticModel)) {}

void SeasonPassOfferController::CheckActivation() {
    if (IsActive() || IsInCooldown() || !OfferMeetsConditions()) {
        return;
    }
    _times.start = _serverTime->GetServerTimestamp();
    _times.end = _times.start + _staticModel.duration;
    _times.cooldown = _times.end + _staticModel.cooldown;
}

bool SeasonPassOfferController::IsActive() const {
    const int now = _serverTime->GetServerTimestamp();
    return now >= _times.start && now <= _times.end;
}

bool SeasonPassOfferController::IsInCooldown() const {
    const int now = _serverTime->GetServerTimestamp();
    return now >= _times.end && now <= _times.cooldown;
}

int SeasonPassOfferController::GetRemainingActiveTime() const {
    return std::min(_times.end - _serverTime->GetServerTimestamp(), _pass->GetTimeLeftActive());
}

void SeasonPassOfferController::PurchaseOffer(const Action<>& onSuccess, const Action<>& onFailure,
                                              const Action<>& onCancel) {
    const auto onPaid = [this, onSuccess] {
        OnOfferPurchased();
        onSuccess();
    };
    _purchaseAdapter->Purchase(_staticModel.inAppId, {_pass->Model()->Id()}, onFailure, {this, onPaid}, onCancel);
}

bool SeasonPassEngagedOfferController::OfferMeetsConditions() const {
    const SeasonPassEventModel& pass = *_pass->Model();
    const std::string& rewardId = pass.StaticModel()->engagedOfferReachReward;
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
