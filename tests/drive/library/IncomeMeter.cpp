/*
 * Takes a snapshot of playtime, money earned and riders, and compares it with the one before to
 * split the earnings into fares and vault money, beside what the header promised for that time.
 * Read puts the fresh snapshot into _last, so it measures from the call before. The first call has
 * nothing to compare with and gives an empty Income.
 */
#include "drive/library/IncomeMeter.h"

#include "drive/library/ParkProbe.h"
#include "game/features/quests/QuestConstants.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/progress_goals/ProgressGoalsExtraDataModel.h"

namespace drive {

using namespace game;

namespace {

/// Every island's car park pays under this name.
constexpr const char* ParkingSource = "PARKING";

} // namespace

void Income::operator+=(const Income& other) {
    promised += other.promised;
    fares += other.fares;
    vaults += other.vaults;
}

Income IncomeMeter::Read() {
    const Reading before = std::exchange(_last, TakeReading());
    // Totals of another island, or of a playtime that has gone back, cannot be subtracted. _last
    // already holds the new snapshot, so the next call measures normally again.
    if (before.park != _last.park || _last.seconds < before.seconds) {
        return {};
    }
    const IslandModel& island = *ParkProbe::Service<MarketSystem>()->CurrentIslandModel();
    // The rate of this moment stands for the whole stretch: at 50 a second over 2 seconds, 100 is
    // promised. Rare readings blur this when an upgrade falls in between.
    Income income{.promised = island.TotalProductionPerSecond() * (_last.seconds - before.seconds)};
    for (const auto& [zone, generator] : island.zones) {
        const std::string source = generator->IsParking() ? ParkingSource : zone;
        const double earned = std::max(_last.earnedByZone.GetOr(source) - before.earnedByZone.GetOr(source), 0.0);

        // A ride's vault pays under the ride's name, so its riders tell the two apart.
        double fares = earned;
        if (generator->IsAttractionRide()) {
            const double riders = _last.ridersByRide.GetOr(zone) - before.ridersByRide.GetOr(zone);
            // With 70 earned and 10 riders at 5 each, 50 are fares and 20 come from the vault.
            // With only 40 earned, all 40 are fares, and the vault part cannot go below zero.
            fares = std::min(earned, riders * generator->GetCurrentProduction());
        }
        income.fares += fares;
        income.vaults += earned - fares;
    }
    return income;
}

IncomeMeter::Reading IncomeMeter::TakeReading() {
    const MarketSystem& market = *ParkProbe::Service<MarketSystem>();
    const auto figures = ParkProbe::Service<IProgressGoalsExtraDataSystem>();
    const Ref<ProgressGoalsExtraDataPersistentModel> play = figures->GeneratePersistentData();
    Reading reading{.park = market.CurrentIslandModel(), .seconds = play->playtime};
    reading.earnedByZone =
        market.IsCurrentIslandEventIsland() ? figures->GenerateEventPersistentData()->moneyEarned : play->moneyEarnedId;
    const std::string prefix = market.IsCurrentIslandEventIsland() ? "EVENT_" : "";
    for (const Ref<GeneratorModelBase>& ride : market.CurrentIslandModel()->shops) {
        const std::string riders = prefix + QuestConstants::GetAttendedCustomerStatistic(ride->id);
        // Filed under the ride's id but looked up in Read by zone, so for a ride both must be the
        // same text.
        reading.ridersByRide.Add(ride->id, market.GetStatistic(riders));
    }
    return reading;
}

} // namespace drive
