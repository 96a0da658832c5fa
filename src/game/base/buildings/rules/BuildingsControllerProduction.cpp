// What buildings produce and store, and the boosts that speed them up.

#include "game/base/buildings/rules/BuildingsController.h"

#include <ranges>
#include <utility>

namespace game {

namespace {

// Works out what buildings have produced since their last production time, moves it into their own
// storage and from there into the shared resources, and runs the boosts. Production is not ticked:
// each call derives it from lastProductionTime, the boost times and the hourly rate, then moves
// lastProductionTime on. That field is thus the clock that the whole calculation rests on, and
// whoever changes it decides which seconds still count. Buildings with produce_when_full are
// limited by their own storage alone, the others also by what resources already holds.
constexpr double SecondsPerHour = 3600.0;

} // namespace

double BuildingsController::CalculateRegularProduction(double production, int lastCollectionTime, int currentTime) {
    // The rate is per hour and the times are in seconds: 1800 seconds at 120 an hour give 60. The
    // divisor is a double, so parts of an hour are not cut off.
    return (currentTime - lastCollectionTime) / SecondsPerHour * production;
}

double BuildingsController::CalculateBoostedProduction(double production, int lastCollectionTime, int boostStartTime,
                                                       int boostDuration, double boostFactor, int currentTime) {
    const int from = std::max(boostStartTime, lastCollectionTime);
    const int until = std::min(boostStartTime + boostDuration, currentTime);
    // Gives only the extra on top of regular production, for the seconds in which the boost and
    // the period overlap. With a rate of 120, a factor of 2, a boost from 1000 to 4600 and a
    // period from 2800 to 6400, the overlap is 1800 seconds and the extra 60. CalculateProduction
    // adds this to the regular 120 and gets 180.
    return until > from ? (boostFactor - 1.0) * CalculateRegularProduction(production, from, until) : 0;
}

double BuildingsController::CalculateProduction(double production, int lastCollectionTime, int boostStartTime,
                                                int boostDuration, double boostFactor, int currentTime) {
    return CalculateRegularProduction(production, lastCollectionTime, currentTime) +
           CalculateBoostedProduction(production, lastCollectionTime, boostStartTime, boostDuration, boostFactor,
                                      currentTime);
}

int BuildingsController::CalculateMaxCapacity(const std::string& resource) const {
    int capacity = 0;
    for (const Site& site : AllSites()) {
        const Output output = site.CurrentOutput();
        // Only standing buildings with a rate of 0 count, which are pure stores. What a producer
        // can hold for itself is left out.
        if (site.data.level > Unbuilt && output.resource == resource && output.rate == 0) {
            capacity += output.storage;
        }
    }
    return capacity;
}

int BuildingsController::CalculateCurrentAmount(const std::string& resource) const {
    int amount = 0;
    for (const Site& site : AllSites()) {
        if (site.CurrentOutput().resource == resource) {
            amount += site.data.storedResources;
        }
    }
    return amount;
}

int BuildingsController::ProduceResourcesInternal(const std::string& id, bool recordOperation) {
    const std::optional<Site> site = RequireSite(id);
    if (!site || !RequireKind(*site, true) || !RequireStanding(site->data) || !RequireProduction(*site)) {
        return 0;
    }
    const Output output = site->CurrentOutput();
    const double accrued = AccruedUnits(*site, site->data.lastProductionTime);
    if (accrued <= 0) {
        RecordSuccess(site->data, {{output.resource, 0}});
        return 0;
    }

    // Whole units only, and no more than still fit: with 7.5 accrued, a storage of 50 and 45
    // stored, 5 are produced and 2.5 stay on the clock.
    const int produced = std::min(FloorToInt(accrued), output.storage - site->data.storedResources);
    StoreProduction(*site, accrued, produced);
    UpdateBoostStateInternal(id, false);
    if (recordOperation) {
        RecordSuccess(site->data, {{output.resource, output.rate}});
    }
    return produced;
}

int BuildingsController::ProduceCombinedResourcesInternal(const std::string& id, bool recordOperation) {
    const Ref<BuildingDynamicModel> data = RequireData(id);
    if (!data || !RequireStanding(*data)) {
        return 0;
    }
    const std::optional<Site> site = RequireSite(id);
    if (!site || !RequireProduction(*site) || !RequireKind(*site, false)) {
        return 0;
    }
    const Output output = site->CurrentOutput();
    const double accrued = AccruedUnits(*site, site->data.lastProductionTime);
    if (accrued <= 0) {
        RecordSuccess(*data, {{output.resource, output.rate}});
        return 0;
    }

    // The storage is shared with what resources already holds, so both amounts reduce the room.
    const int room = output.storage - data->storedResources - resources->Get(output.resource);
    const int produced = std::min(FloorToInt(accrued), room);
    // Without a whole unit or without room, the stored amount and the clock stay as they are, and
    // the time goes on counting.
    if (produced > 0) {
        StoreProduction(*site, accrued, produced);
    }
    UpdateBoostStateInternal(id, false);
    if (recordOperation) {
        RecordSuccess(*data, {{output.resource, produced}});
    }
    return produced;
}

int BuildingsController::ProduceByKind(const std::string& id) {
    const std::optional<Site> site = RequireSite(id);
    if (!site) {
        return 0;
    }
    // Chooses by the same flag that RequireKind tests, so the call fits the kind of the building.
    return site->staticModel.produce_when_full ? ProduceResources(id) : ProduceCombinedResources(id);
}

bool BuildingsController::UpdateLastProductionTimeInternal(const std::string& id, bool recordOperation) {
    const std::optional<Site> site = RequireSite(id);
    if (!site || !RequireProduction(*site)) {
        return false;
    }
    // Whatever had accrued up to now and was not yet produced is given up.
    site->data.lastProductionTime = time;
    if (recordOperation) {
        const Output output = site->CurrentOutput();
        RecordSuccess(site->data, {{output.resource, output.rate}});
    }
    return true;
}

int BuildingsController::CollectResourcesInternal(const std::string& id, bool recordOperation) {
    const std::optional<Site> site = RequireSite(id);
    if (!site) {
        return 0;
    }
    const Output output = site->CurrentOutput();
    const int amount = std::exchange(site->data.storedResources, 0);
    // Must be read before the amount is stored below, or the collected units would count against
    // the room twice.
    const int sharedWith = site->staticModel.produce_when_full ? 0 : resources->Get(output.resource);
    // With a storage of 100, 70 already in resources and 30 collected, the building was full and
    // its clock restarts. With 29 it was not, and the time that has run since the last production
    // is kept.
    if (amount >= output.storage - sharedWith) {
        site->data.lastProductionTime = time; // The time that it stood full yields nothing.
    }
    resources->Store(output.resource, amount);
    if (recordOperation) {
        RecordSuccess(site->data, {{output.resource, amount}});
    }
    return amount;
}

int BuildingsController::RemoveResourcesInternal(const std::string& id, int amount, bool recordOperation) {
    const std::optional<Site> site = RequireSite(id);
    if (!site) {
        return 0;
    }
    // Never takes more than is stored. The units are not credited to resources, and the record
    // shows them as a negative amount.
    const int removed = std::min(site->data.storedResources, amount);
    site->data.storedResources -= removed;
    if (recordOperation) {
        RecordSuccess(site->data, {{site->CurrentOutput().resource, -removed}});
    }
    return removed;
}

bool BuildingsController::BoostProductionInternal(const std::string& id, bool recordOperation) {
    const std::optional<Site> site = RequireSite(id);
    if (!site) {
        return false;
    }
    BuildingDynamicModel& data = site->data;
    // The flag decides here and not the time, so a boost that has run out must be cleared by
    // UpdateBoostStateInternal before another can start.
    if (data.bIsBoosted == 1) {
        return Refuse(GenerateInvalidOperationError(id, data.templateId, time));
    }
    const ResourceQuantity price = InPremium(site->CurrentOutput().boostCost);
    if (!RequireCosts(id, data.templateId, {price})) {
        return false;
    }

    data.bIsBoosted = 1;
    data.boostStartTime = time;
    Pay({price});
    if (recordOperation) {
        RecordSuccess(data, {price});
    }
    return true;
}

int BuildingsController::CalculateRemainingBoostTime(const std::string& id) {
    const std::optional<Site> site = RequireSite(id);
    return site ? std::max(0, site->BoostEnd() - time) : 0;
}

bool BuildingsController::UpdateBoostStateInternal(const std::string& id, bool recordOperation) {
    const std::optional<Site> site = RequireSite(id);
    if (!site) {
        return false;
    }
    BuildingDynamicModel& data = site->data;
    // At the very second of its end a boost still counts as running. Only the flag is cleared and
    // the boost times stay, as AccruedUnits needs them for seconds not yet produced.
    if (data.bIsBoosted == 1 && (time > site->BoostEnd() || data.bIsBuilding == 1)) {
        data.bIsBoosted = 0;
    }
    if (recordOperation) {
        RecordSuccess(data);
    }
    return data.bIsBoosted == 1;
}

bool BuildingsController::RequireStanding(const BuildingDynamicModel& data) {
    // A building that is being raised counts as not standing, so it can't produce until the
    // construction ends.
    if (data.level <= Unbuilt || data.bIsBuilding == 1) {
        return Refuse(GenerateInvalidStateError(data.id, data.templateId));
    }
    return true;
}

bool BuildingsController::RequireProduction(const Site& site) {
    // Also keeps StoreProduction from dividing by a rate of zero.
    if (site.CurrentOutput().rate <= 0) {
        return Refuse(GenerateNoProductionError(site.data.id, site.data.templateId, time));
    }
    return true;
}

bool BuildingsController::RequireKind(const Site& site, bool producesWhenFull) {
    if (site.staticModel.produce_when_full != producesWhenFull) {
        return Refuse(GenerateInvalidOperationError(site.data.id, site.data.templateId, time));
    }
    return true;
}

// The start is passed in and not read from the building, because StoreProduction tries out other
// starts with it.
double BuildingsController::AccruedUnits(const Site& site, int since) const {
    // A boost counts by its times and not by its flag, so that it still pays when it is collected after its end.
    return CalculateProduction(site.CurrentOutput().rate, since, site.data.boostStartTime,
                               site.staticModel.boost_duration, site.staticModel.boost_factor, time);
}

void BuildingsController::StoreProduction(const Site& site, double accrued, int produced) {
    // The fraction of a unit, and whatever did not fit, stay on the clock.
    const int secondsPerUnit = CeilToInt(SecondsPerHour / site.CurrentOutput().rate);
    const double remainder = accrued - produced;
    // Turns the remainder back into seconds at the regular rate: at 120 an hour a unit takes 30
    // seconds, so 2.5 units left over set the clock 75 seconds back.
    int since = time - FloorToInt(remainder * secondsPerUnit);

    // Boosted seconds are worth more. As many of them would let the remainder grow with every production.
    if (AccruedUnits(site, since) > CalculateRegularProduction(site.CurrentOutput().rate, since, time)) {
        // Finds the earliest start that yields no more than the remainder. If a boost with a
        // factor of 2 covers those 75 seconds, they would yield 5 units and not 2.5, so the start
        // moves up to 37 seconds ago. The search works because a later start never yields more. It
        // always finds one, since the range includes the current time, which yields 0, and the
        // remainder is not negative.
        since = *std::ranges::partition_point(std::views::iota(since, time + 1),
                                              [&](int start) { return AccruedUnits(site, start) > remainder; });
    }
    site.data.storedResources += produced;
    // Set only now, as the accrued amount was measured from the old value.
    site.data.lastProductionTime = since;
}

} // namespace game
