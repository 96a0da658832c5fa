/*
 * Holds three construction services and the bindings of the feature. The state service changes the
 * rides' models and can save the game. The persistence service copies those models into a save
 * record through the data provider and answers lookups from a loaded one. The migration service
 * credits rides with progress that the statistics already show. It shares one helper for marking
 * milestones with the state service. InstallBindings ties these classes, the data provider and the
 * events emitter to their interfaces.
 */
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/quests/QuestConstants.h"
#include "game/park/construction/ConstructionTimePorts.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"

namespace game {

namespace {

// Skips a level that the ride already counts as researched, and sorts after each addition: marking
// 10 in a list of 5 and 25 gives 5, 10, 25.
void MarkMilestoneResearched(GeneratorModelBase& ride, int level) {
    if (!ride.IsConstructionMilestoneResearched(level)) {
        ride.constructionMilestonesResearched.Add(level);
        ride.constructionMilestonesResearched.Sort();
    }
}

} // namespace

/// Writes into the rides' models.
class ConstructionTimeStateService : public IConstructionTimeStateService {
public:
    static void Describe(Type<ConstructionTimeStateService>& type) { INJECT(_marketSystem, _saveSystem); }

    // The setters change only the model in memory; SaveGame is a separate call. An unknown zone is
    // silently ignored.
    void SetFirstBuildConstructionEndTimestamp(const std::string& zone, int endTimestamp) override {
        if (const Ref<GeneratorModelBase> ride = _marketSystem->GetGeneratorModel(zone)) {
            // 0 means that nothing is being built, so a negative time is stored as 0.
            ride->firstBuildConstructionEndTimestamp = std::max(endTimestamp, 0);
        }
    }

    void MarkFirstBuildResearchCompleted(const std::string& zone) override {
        if (const Ref<GeneratorModelBase> ride = _marketSystem->GetGeneratorModel(zone)) {
            ride->firstBuildResearchCompleted = true;
        }
    }

    void StartConstructionMilestone(const std::string& zone, int milestoneLevel, int endTimestamp) override {
        if (const Ref<GeneratorModelBase> ride = _marketSystem->GetGeneratorModel(zone)) {
            // Level and end time describe one construction and are set together. A milestone that
            // was already in progress is overwritten.
            ride->constructionMilestoneInProgressLevel = milestoneLevel;
            ride->constructionMilestoneEndTimestamp = std::max(endTimestamp, 0);
        }
    }

    void CompleteConstructionMilestone(const std::string& zone, int milestoneLevel) override {
        if (const Ref<GeneratorModelBase> ride = _marketSystem->GetGeneratorModel(zone)) {
            // The mark goes to the level passed in, which is not compared with the one in
            // progress. The progress fields are then reset as a pair, so the ride no longer shows
            // a milestone under way.
            MarkMilestoneResearched(*ride, milestoneLevel);
            ride->constructionMilestoneInProgressLevel = GeneratorModelBase::NoLevel;
            ride->constructionMilestoneEndTimestamp = 0;
        }
    }

    bool TryToLevelUpGeneratorWithoutCost(const std::string& zone) override {
        // setPrice with 0 asks for the level at no charge. The result is false when the zone has
        // no generator, and otherwise it is the market's answer.
        return _marketSystem->GetGeneratorModel(zone) &&
               _marketSystem->TryToLevelUpGenerator(zone, /*shouldUpdateVisuals=*/true, /*setPrice=*/true, 0);
    }

    void SaveGame() override { _saveSystem->Save(); }

private:
    Inject<MarketSystem> _marketSystem;
    Inject<SaveSystem> _saveSystem;
};
REGISTER(ConstructionTimeStateService);

/// Saves the live rides. The loaded record serves only while the save rebuilds them.
class ConstructionTimePersistenceService : public IConstructionTimePersistenceService {
public:
    static void Describe(Type<ConstructionTimePersistenceService>& type) { INJECT(_dataProvider); }

    Ref<ConstructionTimePersistentData> GeneratePersistentData() const override {
        const Ref<ConstructionTimePersistentData> record = New<ConstructionTimePersistentData>();
        for (const std::string& islandId : _dataProvider->GetIslandIds()) {
            const Ref<ConstructionTimeIslandPersistentData> island = New<ConstructionTimeIslandPersistentData>();
            for (const std::string& zone : _dataProvider->GetAttractionRideIds(islandId)) {
                island->generators.Add(zone, _dataProvider->TryGetConstructionState(islandId, zone));
            }
            if (!island->generators.IsEmpty()) {
                record->islands.Add(islandId, island);
            }
        }
        return record;
    }

    // Replaces the earlier record and touches no ride; its values are handed out only through
    // TryGetGeneratorPersistentData.
    void LoadPersistentData(const Ref<ConstructionTimePersistentData>& record) override { _loadedData = record; }

    std::optional<ConstructionTimeGeneratorPersistentData>
    TryGetGeneratorPersistentData(const std::string& islandId, const std::string& zone) const override {
        const Ref<ConstructionTimeIslandPersistentData> island =
            _loadedData ? _loadedData->islands.GetOr(islandId) : nullptr;
        return island ? island->generators.GetOr(zone) : std::nullopt;
    }

private:
    Inject<IConstructionTimeDataProvider> _dataProvider;
    Ref<ConstructionTimePersistentData> _loadedData;
};
REGISTER(ConstructionTimePersistenceService);

/// Learns from the statistics how far each ride has ever come.
class ConstructionTimeLegacyMigrationService : public IConstructionTimeLegacyMigrationService {
public:
    static void Describe(Type<ConstructionTimeLegacyMigrationService>& type) { INJECT(_marketSystem); }

    void TryRunLegacyBackfill() override {
        const Ref<MarketModel> market = _marketSystem->Model();
        if (_hasRun || !market || market->islands.IsEmpty()) {
            return;
        }
        // Set only after the market is known to have islands; set any earlier, a call before
        // loading would use up the single run.
        _hasRun = true;
        for (const auto& [islandId, island] : market->islands) {
            const List<std::string>& evolutions = island->staticModel->evolutions;
            const std::string evolutionId =
                evolutions.IsEmpty() ? "" : ArrayUtils::SafeGet(evolutions, island->evolution);
            for (const auto& [zone, generator] : island->zones) {
                if (generator->IsAttractionRide()) {
                    Backfill(*generator, zone, evolutionId, market->statistics);
                }
            }
        }
    }

private:
    static void Backfill(GeneratorModelBase& ride, const std::string& zone, const std::string& evolutionId,
                         const Map<std::string, double>& statistics) {
        // One build recorded under either statistic is enough, so a ride that is not built now but
        // once was still counts as researched.
        const double builds = std::max(statistics.GetOr(QuestConstants::GetBuildStatistic(zone)),
                                       statistics.GetOr(QuestConstants::GetBuildInParkStatistic(zone, evolutionId)));
        if (ride.IsBuilt() || builds > 0) {
            ride.firstBuildResearchCompleted = true;
        }
        // Statistics are doubles and levels are ints, hence the rounding. A ride now at level 1
        // that once reached 30 is credited with its milestones up to and including 30.
        const int highestLevel =
            std::max({ride.Level(), RoundToInt(statistics.GetOr(QuestConstants::GetReachLevelStatistic(zone))),
                      RoundToInt(statistics.GetOr(QuestConstants::GetReachLevelInParkStatistic(zone, evolutionId)))});
        for (const int milestone : ride.staticModel->construction_milestone_levels) {
            if (milestone >= 0 && milestone <= highestLevel) {
                MarkMilestoneResearched(ride, milestone);
            }
        }
    }

    Inject<MarketSystem> _marketSystem;
    bool _hasRun = false;
};
REGISTER(ConstructionTimeLegacyMigrationService);

void ConstructionTimeServicesInstaller::InstallBindings(Container& container) {
    // The data provider and the events emitter are defined in their own source files, so each is
    // bound by a function there.
    InstallDataProvider(container);
    container.Bind<IConstructionTimeStateService>().To<ConstructionTimeStateService>();
    InstallEventsEmitter(container);
    container.Bind<IConstructionTimeLegacyMigrationService>().To<ConstructionTimeLegacyMigrationService>();
    container.Bind<IConstructionTimePersistenceService>().To<ConstructionTimePersistenceService>();
}

} // namespace game
