/*
 * Offers a choice between a money and a gem reward and carries the chosen amount over to the video
 * popup. The amounts are drawn before the popup shows and kept in fields, which the labels and the
 * buttons share. Either button swaps this popup for the video popup and then writes its reward
 * there.
 */
#include "game/features/videos/ui/RewardChoicePopup.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/videos/ui/RewardChoiceVideoPopup.h"
#include "game/park/visitors/vip/VideoRewardChoiceService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(RewardChoicePopup) {
    INJECT(_rewardChoiceService, _noAdsSaleController);
    FIELDS(_moneyAmountLabel, _tokensAmountLabel);
    OPTIONAL_FIELDS(_noAdsWidget);
    METHODS(OnMoneyButtonClicked, OnTokensButtonClicked);
}

RewardChoicePopup& PopupsSystem::ShowRewardChoicePopup() {
    RewardChoicePopup& popup = _uiSystem->GetMenu<RewardChoicePopup>();
    ShowPopup(popup);
    return popup;
}

void RewardChoicePopup::PreShow() {
    // The no-ads hint is optional, and appears only to players who have not bought it and have
    // seen enough ads.
    if (_noAdsWidget) {
        _noAdsWidget->SetActive(!_noAdsSaleController->SkipAds() && _noAdsSaleController->HasSeenEnoughAdsForNoAds());
    }
    Refresh();
}

// The drawn amounts are stored because another draw at the click could differ from what the labels
// promised.
void RewardChoicePopup::Refresh() {
    _moneyAmount = _rewardChoiceService->GetMoneyRewardByRandomMultiplier();
    _tokensAmount = _rewardChoiceService->GenerateRandomGemsAmount(0);
    _moneyAmountLabel->SetText(NumberUtils::ToReadableValue(_moneyAmount));
    _tokensAmountLabel->SetText(std::to_string(_tokensAmount));
}

void RewardChoicePopup::OnMoneyButtonClicked() {
    GoOnToTheVideo().SetVideoRewardAsMoney(_moneyAmount);
}

void RewardChoicePopup::OnTokensButtonClicked() {
    GoOnToTheVideo().SetVideoRewardAsTokens(_tokensAmount);
}

// The hiding comes first because it acts on the current popup; after the show, that could be the
// new one.
WatchVideoPopup& RewardChoicePopup::GoOnToTheVideo() {
    UiSystem->Popups->HideCurrentPopup();
    return UiSystem->Popups->ShowRewardChoiceVideoPopup();
}

} // namespace game
