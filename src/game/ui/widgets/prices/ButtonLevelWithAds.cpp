/*
 * Switches a button between an offer of a video and a countdown, as the ads service reports for
 * one target. Nothing here runs by itself, so the owner calls `Initialize` once and then `Refresh`
 * whenever the texts should move on.
 */
#include "game/ui/widgets/prices/ButtonLevelWithAds.h"

#include "engine/core/locale/Format.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/videos/ui/PremiumMarketTestABButton.h"
#include "game/features/videos/upgrades/AdsUpgradeLevelsService.h"

namespace game {

DESCRIBE(ButtonLevelWithAds) {
    INJECT(_adsUpgradeService);
    FIELDS(button, _availableGroup, _cooldownGroup, _watchedLabel, _cooldownLabel);
}

void ButtonLevelWithAds::Initialize() {
    button->Initialize();
}

void ButtonLevelWithAds::Refresh(const std::string& targetId) {
    const bool isAvailable = _adsUpgradeService->HasVideoAvailableForId(targetId, VideoKind);
    _availableGroup->SetActive(isAvailable);
    // Exactly one of the two groups is active; the countdown is written only when it can be seen.
    _cooldownGroup->SetActive(!isAvailable);
    RefreshDailyWatched(targetId, VideoKind);
    if (!isAvailable) {
        const int seconds = _adsUpgradeService->GetRemainingCooldownForId(targetId);
        _cooldownLabel->SetText(ToCountdown(seconds));
    }
    button->Tick(0);
}

void ButtonLevelWithAds::RefreshDailyWatched(const std::string& targetId, const std::string& cooldownId) {
    // The count belongs to the target but the limit to the kind of video: 2 watched of 5 gives
    // "2/5".
    _watchedLabel->SetText(Format("{0}/{1}", _adsUpgradeService->GetWatchedDailyVideosForId(targetId),
                                  _adsUpgradeService->GetMaxDailyVideos(cooldownId)));
}

} // namespace game
