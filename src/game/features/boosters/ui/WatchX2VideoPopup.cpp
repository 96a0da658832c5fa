/*
 * Offers extra time on the X2 booster in return for a video. A click hides the popup and saves
 * locally, then either shows the video or, with a free booster, skips it; both ways end in
 * OnVideoFinished. Claiming adds the time through the campaign's UI service and then lets the
 * boosters system claim its own reward.
 */
#include "game/features/boosters/ui/WatchX2VideoPopup.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/boosters/BoosterStaticModel.h"
#include "game/features/boosters/BoostersSystem.h"
#include "game/features/offers/vip_campaign/ui/IVipCampaignUIService.h"
#include "game/features/videos/IVideoService.h"
#include "game/features/videos/ui/PremiumMarketTestABButton.h"
#include "game/features/videos/ui/WatchVideoPopup.h"
#include "game/park/analytics/MarketAnalytics.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

DESCRIBE(WatchX2VideoPopup) {
    INJECT(_saveSystem, _videoService, _vipCampaignUIService);
    FIELDS(_amountTimeLabel);
}

void PopupsSystem::ShowX2VideoPopup() {
    ShowPopup(_uiSystem->GetMenu<WatchX2VideoPopup>());
}

void WatchX2VideoPopup::PreShow() {
    WatchVideoPopup::PreShow();
    Present(BoosterType::X2);
    // The duration is asked for at each showing, so the label follows the service's current value.
    _amountTimeLabel->SetText("+" + ToShortReadableTime(_vipCampaignUIService->GetVideoPowerUpDuration()));
}

void WatchX2VideoPopup::OnWatchVideoButtonClickedEvent() {
    UiSystem->Popups->HideCurrentPopup();
    _saveSystem->LocalSave();
    if (_boostersSystem->HasFreeBooster(BoosterType::X2)) {
        // A free booster reports success directly, just as if a video had been watched to its end.
        OnVideoFinished(true);
    } else {
        _videoService->ShowVideo("VipCampaign", {this, &WatchX2VideoPopup::OnVideoFinished});
    }
}

void WatchX2VideoPopup::ClaimVideoReward() {
    _vipCampaignUIService->AddVideoPowerUpTime();
    // Runs after the time has been added, so that the refreshed popup can show the new total.
    Refresh();
    _boostersSystem->ClaimBoosterReward(BoosterType::X2);
}

} // namespace game
