/*
 * Answers questions about the videos that upgrade levels, and starts such a video. Counts and
 * waits live in the system, limits and amounts in the static table, and this class joins them
 * without keeping state. The two ids differ: targetId, also called progressId, is the key of the
 * counts and waits, while cooldownId picks the table row.
 */
#include "game/features/videos/upgrades/AdsUpgradeLevelsService.h"

#include "game/features/videos/IVideoService.h"
#include "game/features/videos/upgrades/AdsUpgradeLevelsStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(AdsUpgradeLevelsService) {
    INJECT(_system, _videoService, _staticModel);
}

bool AdsUpgradeLevelsService::HasVideoAvailableForId(const std::string& targetId, const std::string& cooldownId) const {
    // The wait is an int here, so whatever ToInt brings below 1 counts as over.
    return GetRemainingAds(targetId, cooldownId) > 0 && GetRemainingCooldownForId(targetId) < 1;
}

void AdsUpgradeLevelsService::OnUpgradeButtonClicked(const std::string& targetId, const std::string& cooldownId,
                                                     const Action<bool>& onVideoWatched) {
    _videoService->ShowVideo(targetId, onVideoWatched);
    // This also adds one to the day's count, whether or not the video is watched through.
    StartCooldown(targetId, cooldownId);
}

void AdsUpgradeLevelsService::StartCooldown(const std::string& progressId, const std::string& cooldownId) {
    _system->StartCooldown(progressId, cooldownId);
}

int AdsUpgradeLevelsService::GetRemainingAds(const std::string& progressId, const std::string& cooldownId) const {
    return _system->GetRemainingAds(progressId, cooldownId);
}

int AdsUpgradeLevelsService::GetWatchedDailyVideosForId(const std::string& targetId) const {
    return _system->GetWatchedDailyVideosForId(targetId);
}

int AdsUpgradeLevelsService::GetRemainingCooldownForId(const std::string& targetId) const {
    return ToInt(_system->GetRemainingCooldownForId(targetId));
}

int AdsUpgradeLevelsService::GetLevelsUpgraded(const std::string& cooldownId) const {
    return _staticModel->GetAdsUpgradeLevelsStaticModel(cooldownId)->levelsAmount;
}

int AdsUpgradeLevelsService::GetMaxDailyVideos(const std::string& cooldownId) const {
    // May be INFINITE_MAX_ADS, which is -1 and stands for no limit.
    return _staticModel->GetAdsUpgradeLevelsStaticModel(cooldownId)->dailyAds;
}

int AdsUpgradeLevelsService::GetCooldown(const std::string& cooldownId) const {
    return _staticModel->GetAdsUpgradeLevelsStaticModel(cooldownId)->cooldown;
}

} // namespace game
