/*
 * Adds up what the rides made during an absence and turns it into what is paid. Amounts are stored
 * raw for each ride, and a segment's multipliers are applied only on reading, so a multiplier set
 * late still covers what was added before it. The list sums its segments, each under its own
 * multipliers.
 */
#include "game/park/model/MarketProductionSimulationModel.h"

namespace game {

// The ids are not compared, so the caller must pass the same ride; this one keeps its own id.
void RideProductionSimulationModel::MergeData(const RideProductionSimulationModel& other) {
    AddToClientUse(other._clientUse);
    AddToAutomation(other._automation);
    _stars += other._stars;
}

void MarketProductionSimulationModel::AddRideProduction(const std::string& id, double clientUse, double automation,
                                                        float stars) {
    const RideProductionSimulationModel production(id, clientUse, automation, stars);
    if (RideProductionSimulationModel* known = _rideProduction.Find(id)) {
        known->MergeData(production);
    } else {
        _rideProduction.Add(id, production);
    }
}

// Takes over only the raw amounts. The other segment's multipliers are dropped, and what it made
// is then paid with those of this one.
void MarketProductionSimulationModel::MergeData(const MarketProductionSimulationModel& other) {
    for (const auto& [id, ride] : other._rideProduction) {
        AddRideProduction(id, ride.ClientUse(), ride.Automation(), ride.Stars());
    }
}

void MarketProductionSimulationModel::SetSegmentMultiplier(float segment, float star) {
    _segmentMultiplier = segment;
    _starMultiplier = star;
}

// A ride that is not in the segment counts as 0.
double MarketProductionSimulationModel::GetRideClientUseProduction(const std::string& rideId) const {
    return WithMultipliers(_rideProduction.GetOr(rideId).ClientUse());
}

double MarketProductionSimulationModel::GetRideAutomationProduction(const std::string& rideId) const {
    return WithMultipliers(_rideProduction.GetOr(rideId).Automation());
}

double MarketProductionSimulationModel::GetRideProduction(const std::string& rideId) const {
    return GetRideClientUseProduction(rideId) + GetRideAutomationProduction(rideId);
}

// Bonus, research and segment multipliers do not touch stars. The star multiplier starts at 0, so
// there are none until SetSegmentMultiplier is called.
float MarketProductionSimulationModel::GetRideStarProduction(const std::string& rideId) const {
    return _rideProduction.GetOr(rideId).Stars() * _starMultiplier * _globalMultiplier;
}

double MarketProductionSimulationModel::GetRidesProduction() const {
    double total = 0;
    for (const auto& [id, ride] : _rideProduction) {
        total += GetRideProduction(id);
    }
    return total;
}

double MarketProductionSimulationModel::GetRidesAutomationProduction() const {
    double total = 0;
    for (const auto& [id, ride] : _rideProduction) {
        total += GetRideAutomationProduction(id);
    }
    return total;
}

float MarketProductionSimulationModel::GetRidesStars() const {
    float total = 0;
    for (const auto& [id, ride] : _rideProduction) {
        total += GetRideStarProduction(id);
    }
    return total;
}

// Bonus and research are added together before the other two multiply. For 100 with 0.5 and 0.25,
// a segment of 2 and a global of 3, that is (100 + 75) * 2 * 3 = 1050.
double MarketProductionSimulationModel::WithMultipliers(double money) const {
    return (money + money * (_bonusMultiplier + _researchMultiplier)) * _segmentMultiplier * _globalMultiplier;
}

void MarketProductionSimulationModelList::Add(MarketProductionSimulationModel segment) {
    _segments.Add(std::move(segment));
}

void MarketProductionSimulationModelList::Add(const List<MarketProductionSimulationModel>& segments) {
    _segments.AddRange(segments);
}

// Reaches only the segments already in the list. Calls compound: a factor of 2 and then 3 pays six
// times.
void MarketProductionSimulationModelList::AddToGlobalMultiplier(int factor) {
    for (MarketProductionSimulationModel& segment : _segments) {
        segment.AddToGlobalMultiplier(factor);
    }
}

double MarketProductionSimulationModelList::GetTotalProduction() const {
    double total = 0;
    for (const MarketProductionSimulationModel& segment : _segments) {
        total += segment.GetRidesProduction();
    }
    return total;
}

double MarketProductionSimulationModelList::GetTotalRidesAutomationProduction() const {
    double total = 0;
    for (const MarketProductionSimulationModel& segment : _segments) {
        total += segment.GetRidesAutomationProduction();
    }
    return total;
}

// Two segments of 1.4 stars give 1 + 1 = 2, where rounding their sum of 2.8 would give 3.
int MarketProductionSimulationModelList::GetTotalStars() const {
    int total = 0;
    for (const MarketProductionSimulationModel& segment : _segments) {
        total += segment.GetTotalStarsProduction();
    }
    return total;
}

} // namespace game
