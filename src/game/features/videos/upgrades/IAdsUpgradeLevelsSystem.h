#pragma once

#include "game/Game.h"

namespace game {

/// The videos of one target in the save.
struct UpgradeAdsSaveData {
    static void Describe(Type<UpgradeAdsSaveData>& type);

    std::string targetId;
    float currentCooldown = 0;
    int dailyVideosWatched = 0;
};

/// The day's videos for upgrades in the save.
class UpgradeAdsSaveModel : public virtual Object {
public:
    static void Describe(Type<UpgradeAdsSaveModel>& type);

    int daySaved = 0; ///< Of the year, in UTC.
    Map<std::string, UpgradeAdsSaveData> savedData;
};

/// Counts the videos watched today for each thing that they upgrade, and the wait until the next.
/// A cooldown id names the row with the limits.
class IAdsUpgradeLevelsSystem : public virtual Object {
public:
    static constexpr const char* UPGRADE_LEVELS = "UPGRADE_LEVELS";
    static constexpr const char* UPGRADE_NO_CASH = "UPGRADE_NO_CASH";
    static constexpr float NoCooldown = -1;

    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void SimulateOflline() = 0;

    /// Counts a video and starts the wait, unless one runs or the day's videos are used up.
    virtual void StartCooldown(const std::string& progressId, const std::string& cooldownId) = 0;
    virtual void AddToDailyVideosWatched(const std::string& progressId) = 0;

    /// Always 1 where there is no limit.
    virtual int GetRemainingAds(const std::string& progressId, const std::string& cooldownId) const = 0;
    virtual int GetWatchedDailyVideosForId(const std::string& targetId) const = 0;

    /// In seconds. After the day's last video, those until the next day.
    virtual float GetRemainingCooldownForId(const std::string& targetId) const = 0;

    virtual Ref<UpgradeAdsSaveModel> GeneratePersistentData() const = 0;

    /// A record of another day restores nothing.
    virtual void LoadPersistentData(const Ref<UpgradeAdsSaveModel>& record) = 0;
};

/// Binds the upgrades for videos.
struct AdsUpgradeLevelsInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
