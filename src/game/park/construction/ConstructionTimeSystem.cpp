/*
 * Decides which timed construction a ride can start, starts it, and completes it from the tick or
 * on request. Questions go to `_data` and changes go through `_state`, so the end time written at
 * the start is what later ticks act on. Both ways of finishing meet in CompleteFirstBuild and
 * CompleteMilestone, which clear the pending construction, try to raise the ride's level for free,
 * tell the emitter and save. Where either kind could apply, the first build is considered before
 * the milestone. Payment must be settled before StartConstruction, which checks eligibility but
 * not funds.
 */
#include "engine/core/locale/Format.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/park/construction/ConstructionTimeLegacyMigrationService.h"
#include "game/park/construction/ConstructionTimePersistenceService.h"
#include "game/park/construction/ConstructionTimeServicesInstaller.h"
#include "game/park/construction/ConstructionTimeStateService.h"
#include "game/park/construction/ConstructionTimeUseCases.h"
#include "game/park/construction/IConstructionTimeDataProvider.h"
#include "game/park/construction/IConstructionTimeEventsEmitter.h"
#include "game/park/construction/IConstructionTimeSystem.h"

namespace game {

/// The rules of the constructions. It has no state of its own.
class ConstructionTimeSystem : public IConstructionTimeSystem {
public:
    using Zone = const std::string&;

    static void Describe(Type<ConstructionTimeSystem>& type);

    void Initialize() override {}
    void Dispose() override {}
    void PostLoad() override { _legacyMigration->TryRunLegacyBackfill(); }
    void Tick(float deltaTime) override;

    bool IsFirstBuildConstructionResearched(Zone zone) const override;
    bool IsConstructionMilestoneLevelUpUnlocked(Zone zone, int currentLevel, int levelsAmount) const override;
    eConstructionType GetConstructionTypeToStart(Zone zone, int levelsAmount) const override;
    bool StartConstruction(Zone zone, int researchCost, int durationSeconds, int levelsAmount) override;

    eConstructionType GetConstructionTypeInProgress(Zone zone) const override;
    int GetConstructionRemainingTime(Zone zone) const override;
    int GetConstructionGemsCost(Zone zone) const override;
    bool CompleteConstruction(Zone zone, bool acceleratedWithGems) override;

    Ref<ConstructionTimePersistentData> GeneratePersistentData() const override {
        return _persistence->GeneratePersistentData();
    }
    void LoadPersistentData(const Ref<ConstructionTimePersistentData>& record) override {
        _persistence->LoadPersistentData(record);
    }
    std::optional<ConstructionTimeGeneratorPersistentData> TryGetGeneratorPersistentData(const std::string& islandId,
                                                                                         Zone zone) const override {
        return _persistence->TryGetGeneratorPersistentData(islandId, zone);
    }

private:
    static constexpr int NoMilestone = IConstructionTimeDataProvider::NoMilestone;

    bool MeetsBaseRequirements(Zone zone, int levelsAmount) const;
    bool IsFirstBuildPending(Zone zone) const;
    bool IsMilestonePending(Zone zone) const;
    void StartFirstBuild(Zone zone, int researchCost, int seconds);
    void StartMilestone(Zone zone, int researchCost, int seconds);
    void CompleteFirstBuild(Zone zone, bool acceleratedWithGems);
    void CompleteMilestone(Zone zone, bool acceleratedWithGems);

    Inject<IConstructionTimeDataProvider> _data;
    Inject<IConstructionTimeStateService> _state;
    Inject<IConstructionTimeEventsEmitter> _eventsEmitter;
    Inject<IConstructionTimeLegacyMigrationService> _legacyMigration;
    Inject<IConstructionTimePersistenceService> _persistence;
};

DESCRIBE(ConstructionTimeSystem) {
    INJECT(_data, _state, _eventsEmitter, _legacyMigration, _persistence);
}

// Looks only at the current island, so a pending construction elsewhere is not completed by this
// pass. Expired constructions go straight to the completion methods, because CompleteConstruction
// handles only those still in progress.
void ConstructionTimeSystem::Tick(float deltaTime) {
    for (Zone zone : _data->GetCurrentIslandAttractionRideIds()) {
        // The pending test has to come with the time test: a remaining time of 0 is also the
        // answer where nothing is being built, and without it such a ride would be completed on
        // every tick.
        if (IsFirstBuildPending(zone) && _data->GetFirstBuildConstructionRemainingTime(zone) < 1) {
            CompleteFirstBuild(zone, /*acceleratedWithGems=*/false);
        }
        // Asked afresh and not as an alternative to the first build, so it sees whatever state a
        // completion just above has left.
        if (IsMilestonePending(zone) && _data->GetConstructionMilestoneRemainingTime(zone) < 1) {
            CompleteMilestone(zone, /*acceleratedWithGems=*/false);
        }
    }
}

// Any one of three is enough: the ride already has a level, it needs no first build, or the
// feature is off. A ride at level 3 therefore passes whatever its research flag says.
bool ConstructionTimeSystem::IsFirstBuildConstructionResearched(Zone zone) const {
    return _data->GetGeneratorLevel(zone) > 0 || !_data->RequiresFirstBuildConstruction(zone) ||
           !_data->IsConstructionTimeEnabled();
}

bool ConstructionTimeSystem::IsConstructionMilestoneLevelUpUnlocked(Zone zone, int currentLevel,
                                                                    int levelsAmount) const {
    if (!_data->IsConstructionTimeEnabled() || !_data->IsAttractionRide(zone)) {
        return true;
    }
    // A negative amount counts as 0, so the target never falls below the current level. From level
    // 9 with 5 levels wanted, the range asked about is 9 to 14.
    const int targetLevel = currentLevel + std::max(levelsAmount, 0);
    return _data->GetBlockingConstructionMilestoneLevel(zone, currentLevel, targetLevel) == NoMilestone;
}

bool ConstructionTimeSystem::MeetsBaseRequirements(Zone zone, int levelsAmount) const {
    // One whose time is up but which the tick has yet to complete must not be paid a second time.
    return _data->IsConstructionTimeEnabled() && _data->IsAttractionRide(zone) && _data->HasGeneratorController(zone) &&
           _data->CanPerformLevelUp(zone, levelsAmount) && !IsFirstBuildPending(zone) && !IsMilestonePending(zone);
}

// The amount of levels matters only to the base requirements. The milestone is sought for the next
// level alone: at level 9 with 5 levels wanted, the question is about 9 to 10, so a milestone
// further up does not start a construction yet.
eConstructionType ConstructionTimeSystem::GetConstructionTypeToStart(Zone zone, int levelsAmount) const {
    if (!MeetsBaseRequirements(zone, levelsAmount)) {
        return eConstructionType::NONE;
    }
    if (!IsFirstBuildConstructionResearched(zone)) {
        return eConstructionType::FIRST_BUILD;
    }
    return _data->GetMilestoneBlockingNextLevel(zone) == NoMilestone ? eConstructionType::NONE
                                                                     : eConstructionType::MILESTONE;
}

// Works out the type again instead of taking it from the caller, so a ride that is no longer
// eligible is left unchanged and the answer is false. Negative cost and duration become 0, and a
// duration of 0 leads to completion within this call.
bool ConstructionTimeSystem::StartConstruction(Zone zone, int researchCost, int durationSeconds, int levelsAmount) {
    const eConstructionType type = GetConstructionTypeToStart(zone, levelsAmount);
    const int cost = std::max(researchCost, 0);
    const int seconds = std::max(durationSeconds, 0);
    if (type == eConstructionType::FIRST_BUILD) {
        StartFirstBuild(zone, cost, seconds);
    } else if (type == eConstructionType::MILESTONE) {
        StartMilestone(zone, cost, seconds);
    }
    return type != eConstructionType::NONE;
}

void ConstructionTimeSystem::StartFirstBuild(Zone zone, int researchCost, int seconds) {
    // The end is an absolute server time: started at 1000 for 60 seconds, it is stored as 1060.
    _state->SetFirstBuildConstructionEndTimestamp(zone, _data->GetServerTimestamp() + seconds);
    // With no time to wait, only the completion event is sent, and CompleteFirstBuild does the
    // saving. Returning here avoids a started event arriving after the completed one.
    if (seconds == 0) {
        CompleteFirstBuild(zone, /*acceleratedWithGems=*/false);
        return;
    }
    _eventsEmitter->OnFirstBuildConstructionStarted(zone, researchCost, seconds);
    _state->SaveGame();
}

void ConstructionTimeSystem::StartMilestone(Zone zone, int researchCost, int seconds) {
    // The level must be stored even when there is no time to wait, because CompleteMilestone reads
    // it back to know which milestone to mark as researched.
    _state->StartConstructionMilestone(zone, _data->GetMilestoneBlockingNextLevel(zone),
                                       _data->GetServerTimestamp() + seconds);
    if (seconds == 0) {
        CompleteMilestone(zone, /*acceleratedWithGems=*/false);
        return;
    }
    _eventsEmitter->OnConstructionMilestoneStarted(zone, researchCost, seconds);
    _state->SaveGame();
}

// Unlike the pending checks, this relies on the provider's in-progress answers, which leave out a
// construction whose time is up. Such a ride can thus give NONE here and still be refused a new
// start until the tick has completed it.
eConstructionType ConstructionTimeSystem::GetConstructionTypeInProgress(Zone zone) const {
    if (_data->RequiresFirstBuildConstruction(zone) && _data->IsFirstBuildConstructionInProgress(zone)) {
        return eConstructionType::FIRST_BUILD;
    }
    return _data->IsConstructionMilestoneInProgress(zone) ? eConstructionType::MILESTONE : eConstructionType::NONE;
}

int ConstructionTimeSystem::GetConstructionRemainingTime(Zone zone) const {
    switch (GetConstructionTypeInProgress(zone)) {
    case eConstructionType::FIRST_BUILD:
        return _data->GetFirstBuildConstructionRemainingTime(zone);
    case eConstructionType::MILESTONE:
        return _data->GetConstructionMilestoneRemainingTime(zone);
    default:
        return 0;
    }
}

// With less than a second left the price is 0 and the conversion is not asked for, which also
// covers a ride with nothing in progress.
int ConstructionTimeSystem::GetConstructionGemsCost(Zone zone) const {
    const int seconds = GetConstructionRemainingTime(zone);
    return seconds < 1 ? 0 : _data->GetAmountNeededToConvertGemsToOfflineTime(seconds);
}

// Ends at most one construction per call. With none in progress it changes nothing, sends no
// event, does not save, and returns false.
bool ConstructionTimeSystem::CompleteConstruction(Zone zone, bool acceleratedWithGems) {
    const eConstructionType type = GetConstructionTypeInProgress(zone);
    if (type == eConstructionType::FIRST_BUILD) {
        CompleteFirstBuild(zone, acceleratedWithGems);
    } else if (type == eConstructionType::MILESTONE) {
        CompleteMilestone(zone, acceleratedWithGems);
    }
    return type != eConstructionType::NONE;
}

// A stored end time above 0 means pending, whether or not that time has passed. It stays so until
// CompleteFirstBuild sets it back to 0.
bool ConstructionTimeSystem::IsFirstBuildPending(Zone zone) const {
    return _data->RequiresFirstBuildConstruction(zone) && _data->GetFirstBuildConstructionEndTimestamp(zone) > 0;
}

// Level 0 is accepted as a milestone, so absence is told by a negative level or by an end time of
// 0.
bool ConstructionTimeSystem::IsMilestonePending(Zone zone) const {
    return _data->GetConstructionMilestoneInProgressLevel(zone) >= 0 &&
           _data->GetConstructionMilestoneEndTimestamp(zone) > 0;
}

// The research is marked before the level-up, which depends on it, and the end time is cleared so
// that the next tick does not complete the same build again.
void ConstructionTimeSystem::CompleteFirstBuild(Zone zone, bool acceleratedWithGems) {
    _state->MarkFirstBuildResearchCompleted(zone);
    _state->SetFirstBuildConstructionEndTimestamp(zone, 0);
    // A refused level-up is only logged. The research stays completed, and the event and the save
    // still follow.
    if (!_state->TryToLevelUpGeneratorWithoutCost(zone)) {
        Debug::LogError("#ConstructionTime# Could not level up generator after first-build completion. Zone: " + zone);
    }
    _eventsEmitter->OnFirstBuildConstructionCompleted(zone, acceleratedWithGems);
    _state->SaveGame();
}

void ConstructionTimeSystem::CompleteMilestone(Zone zone, bool acceleratedWithGems) {
    // Must be read first, as the next call resets the level in progress and the log message below
    // still needs it.
    const int milestone = _data->GetConstructionMilestoneInProgressLevel(zone);
    // Comes before the level-up because the ride cannot pass the milestone until it is marked as
    // researched.
    _state->CompleteConstructionMilestone(zone, milestone);
    if (!_state->TryToLevelUpGeneratorWithoutCost(zone)) {
        Debug::LogError(Format(
            "#ConstructionTime# Could not level up generator after milestone completion. Zone: {0}, Milestone: {1}",
            zone, milestone));
    }
    _eventsEmitter->OnConstructionMilestoneCompleted(zone, acceleratedWithGems);
    _state->SaveGame();
}

/// Binds the system.
struct ConstructionTimeDomainInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IConstructionTimeSystem>().To<ConstructionTimeSystem>();
    }
};

/// Binds what the menus call.
struct ConstructionTimeUseCasesInstaller {
    static void InstallBindings(Container& container) { container.Bind<ConstructionTimeUseCases>(); }
};

// The entry point for the whole module: it brings in the rules, the services they inject and the
// use cases built on top of them.
void ConstructionTimeModuleInstaller::InstallBindings(Container& container) {
    container.Install<ConstructionTimeDomainInstaller>();
    container.Install<ConstructionTimeServicesInstaller>();
    container.Install<ConstructionTimeUseCasesInstaller>();
}

} // namespace game
