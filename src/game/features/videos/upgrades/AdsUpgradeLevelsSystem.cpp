/*
 * Counts the upgrade videos of the day per target and runs the wait after each. StartCooldown
 * begins a wait and raises the count; Tick shortens the waits and drops the finished ones, since
 * presence in _cooldowns is what marks a target as waiting. LoadPersistentData has to come before
 * SimulateOflline, which takes the time away off the restored waits. The installer binds this
 * system and the service built on it.
 */
#include "engine/core/calendar/DateTime.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/videos/upgrades/AdsUpgradeLevelsService.h"
#include "game/features/videos/upgrades/AdsUpgradeLevelsStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(UpgradeAdsSaveData) {
    FIELDS(targetId, currentCooldown, dailyVideosWatched);
}

DESCRIBE(UpgradeAdsSaveModel) {
    FIELDS(daySaved, savedData);
}

/// Keeps the counts and the waits. A new day begins at midnight in UTC, and is noticed when the park is next loaded.
class AdsUpgradeLevelsSystem : public IAdsUpgradeLevelsSystem {
public:
    static void Describe(Type<AdsUpgradeLevelsSystem>& type);

    void Initialize() override {}
    void Tick(float deltaTime) override;
    void SimulateOflline() override;

    void StartCooldown(const std::string& progressId, const std::string& cooldownId) override;
    // The first video of a target creates its entry.
    void AddToDailyVideosWatched(const std::string& progressId) override { ++_dailyVideos.GetOrAdd(progressId); }
    int GetRemainingAds(const std::string& progressId, const std::string& cooldownId) const override;
    int GetWatchedDailyVideosForId(const std::string& targetId) const override { return _dailyVideos.GetOr(targetId); }
    float GetRemainingCooldownForId(const std::string& targetId) const override;

    Ref<UpgradeAdsSaveModel> GeneratePersistentData() const override;
    void LoadPersistentData(const Ref<UpgradeAdsSaveModel>& record) override;

private:
    Map<std::string, float> _cooldowns;
    Map<std::string, int> _dailyVideos;

    Inject<MarketGameStaticModel> _staticModel;
    Inject<SaveSystem> _saveSystem;
};

DESCRIBE(AdsUpgradeLevelsSystem) {
    INJECT(_staticModel, _saveSystem);
}

void AdsUpgradeLevelsSystem::Tick(float deltaTime) {
    for (const std::string& target : _cooldowns.Keys()) {
        _cooldowns.At(target) -= deltaTime;
        // At zero the entry has to go, or StartCooldown would refuse the target as still waiting.
        if (_cooldowns.At(target) <= 0) {
            _cooldowns.Remove(target);
        }
    }
}

void AdsUpgradeLevelsSystem::SimulateOflline() {
    // The time away is one long tick, so a wait of 300 seconds is gone after 400 seconds.
    Tick(_saveSystem->SecondsSinceLoadedSave());
}

void AdsUpgradeLevelsSystem::StartCooldown(const std::string& progressId, const std::string& cooldownId) {
    if (_cooldowns.Contains(progressId)) {
        Debug::LogError("Trying to start alredy started cooldown with id " + progressId);
        return;
    }
    // Checked before the count goes up. With a limit of 3 and 2 counted, 1 is left and the wait
    // starts; the next attempt finds 0 and is refused.
    if (GetRemainingAds(progressId, cooldownId) <= 0) {
        Debug::LogError("Trying to start a cooldown with a progressId that has no more ads available");
        return;
    }
    _cooldowns.Add(progressId, _staticModel->GetAdsUpgradeLevelsStaticModel(cooldownId)->cooldown);
    AddToDailyVideosWatched(progressId);
}

int AdsUpgradeLevelsSystem::GetRemainingAds(const std::string& progressId, const std::string& cooldownId) const {
    const int limit = _staticModel->GetAdsUpgradeLevelsStaticModel(cooldownId)->dailyAds;
    // Without a limit the answer stays 1, however many were counted, so it then means yes rather
    // than a number.
    return limit == AdsUpgradeLevelsStaticModel::INFINITE_MAX_ADS ? 1 : limit - GetWatchedDailyVideosForId(progressId);
}

float AdsUpgradeLevelsSystem::GetRemainingCooldownForId(const std::string& targetId) const {
    if (!_cooldowns.Contains(targetId)) {
        return NoCooldown;
    }
    if (GetRemainingAds(targetId, UPGRADE_LEVELS) > 0) {
        return _cooldowns.At(targetId);
    }
    // No video is left, so the wait lasts until the next UTC midnight: at 21:30 that is 2.5 hours,
    // or 9000 seconds.
    const DateTime now = DateTime::UtcNow();
    return ToInt((now.Date().AddDays(1) - now).TotalSeconds());
}

Ref<UpgradeAdsSaveModel> AdsUpgradeLevelsSystem::GeneratePersistentData() const {
    const Ref<UpgradeAdsSaveModel> record = New<UpgradeAdsSaveModel>();
    record->daySaved = DateTime::UtcNow().DayOfYear();
    // Going by the counts loses no wait, as StartCooldown and LoadPersistentData add to both maps.
    for (const auto& [target, videos] : _dailyVideos) {
        record->savedData.Add(target, {target, _cooldowns.GetOr(target), videos});
    }
    return record;
}

void AdsUpgradeLevelsSystem::LoadPersistentData(const Ref<UpgradeAdsSaveModel>& record) {
    _cooldowns.Clear();
    _dailyVideos.Clear();
    // A record of another day is dropped with its waits as well as its counts, and both maps stay
    // empty.
    if (!record || record->daySaved != DateTime::UtcNow().DayOfYear()) {
        return;
    }
    for (const auto& [target, saved] : record->savedData) {
        _cooldowns.Add(target, saved.currentCooldown);
        _dailyVideos.Add(target, saved.dailyVideosWatched);
    }
}

void AdsUpgradeLevelsInstaller::InstallBindings(Container& container) {
    // AdsUpgradeLevelsService gets its _system through this binding.
    container.Bind<IAdsUpgradeLevelsSystem>().To<AdsUpgradeLevelsSystem>();
    container.Bind<AdsUpgradeLevelsService>();
}

} // namespace game
