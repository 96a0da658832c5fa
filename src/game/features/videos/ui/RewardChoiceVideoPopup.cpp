/*
 * Pays out the reward that was picked in the choice popup, then reports it and hides the offer.
 * Closing the popup takes another path, which reports a dismissal and turns the choice popup off.
 */
#include "game/features/videos/ui/RewardChoiceVideoPopup.h"

#include "game/park/visitors/vip/VideoRewardChoiceService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

DESCRIBE(RewardChoiceVideoPopup) {
    INJECT(_rewardChoiceService);
}

RewardChoiceVideoPopup& PopupsSystem::ShowRewardChoiceVideoPopup() {
    RewardChoiceVideoPopup& popup = _uiSystem->GetMenu<RewardChoiceVideoPopup>();
    ShowPopup(popup);
    return popup;
}

void RewardChoiceVideoPopup::ClaimVideoReward() {
    // The flag alone decides which amount is paid; the other one is ignored.
    if (IsTokenReward) {
        _rewardChoiceService->ClaimTokensReward(TokensAmount, GetSourceRewardPosition());
    } else {
        _rewardChoiceService->ClaimMoneyReward(MoneyAmount, GetSourceRewardPosition());
    }
    SendAdAnalytics("INVESTOR_CHOICE");
    _rewardChoiceService->HideRewardChoice();
}

void RewardChoiceVideoPopup::OnClosePopupActions() {
    SendWatchVideoAnalytics("Dismissed");
    _rewardChoiceService->EnableRewardChoicePopup(false);
}

} // namespace game
