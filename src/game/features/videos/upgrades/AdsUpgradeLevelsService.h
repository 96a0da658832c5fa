/*
 * Declares the access that menus have to upgrade videos: whether one can be shown, how to start
 * it, and the numbers to display. Progress is looked up by targetId or progressId, which are one
 * and the same key, and table values by cooldownId. The class holds no counts of its own.
 */
#pragma once

#include "game/features/videos/upgrades/IAdsUpgradeLevelsSystem.h"

namespace game {

class IVideoService;
class MarketGameStaticModel;

/// The upgrades for videos, as the menus see them.
class AdsUpgradeLevelsService : public virtual Object {
public:
    static void Describe(Type<AdsUpgradeLevelsService>& type);

    bool HasVideoAvailableForId(const std::string& targetId, const std::string& cooldownId) const;

    /// Shows the video, and starts the wait however it ends.
    void OnUpgradeButtonClicked(const std::string& targetId, const std::string& cooldownId,
                                const Action<bool>& onVideoWatched);
    // Refused, with a logged error, while a wait is running or when no video is left for the day.
    void StartCooldown(const std::string& progressId, const std::string& cooldownId);

    int GetRemainingAds(const std::string& progressId, const std::string& cooldownId) const;
    int GetWatchedDailyVideosForId(const std::string& targetId) const;
    int GetRemainingCooldownForId(const std::string& targetId) const;

    int GetLevelsUpgraded(const std::string& cooldownId) const;
    int GetMaxDailyVideos(const std::string& cooldownId) const;
    int GetCooldown(const std::string& cooldownId) const;

private:
    Inject<IAdsUpgradeLevelsSystem> _system;
    Inject<IVideoService> _videoService;
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
