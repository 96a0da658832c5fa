#pragma once

#include "game/Game.h"

namespace game {

/// What one ride made while the player was away, before any multiplier.
class RideProductionSimulationModel {
public:
    RideProductionSimulationModel() = default;
    explicit RideProductionSimulationModel(std::string id, double clientUse = 0, double automation = 0, float stars = 0)
        : _id(std::move(id)), _clientUse(clientUse), _automation(automation), _stars(stars) {}

    const std::string& Id() const { return _id; }
    double ClientUse() const { return _clientUse; }
    double Automation() const { return _automation; }
    double Total() const { return _clientUse + _automation; }
    float Stars() const { return _stars; }

    void AddToClientUse(double amount) { _clientUse += amount; }
    void AddToAutomation(double amount) { _automation += amount; }

    void MergeData(const RideProductionSimulationModel& other);

private:
    std::string _id;
    double _clientUse = 0;
    double _automation = 0;
    float _stars = 0;
};

/// One segment of an absence: what each ride made in it, and the multipliers that it is paid with.
class MarketProductionSimulationModel {
public:
    /// What a ride that is here already made in another stretch is added to it.
    void AddRideProduction(const std::string& id, double clientUse, double automation, float stars);
    void MergeData(const MarketProductionSimulationModel& other);

    void SetBonusMultiplier(float value) { _bonusMultiplier = value; }
    void SetResearchMultiplier(float value) { _researchMultiplier = value; }
    void SetGlobalMultiplier(float value) { _globalMultiplier = value; }
    void SetSegmentMultiplier(float segment, float star);

    /// Multiplies it by the factor.
    void AddToGlobalMultiplier(int factor) { _globalMultiplier *= static_cast<float>(factor); }

    const Map<std::string, RideProductionSimulationModel>& RideProduction() const { return _rideProduction; }
    double GetRideClientUseProduction(const std::string& rideId) const;
    double GetRideAutomationProduction(const std::string& rideId) const;
    double GetRideProduction(const std::string& rideId) const;
    float GetRideStarProduction(const std::string& rideId) const;

    double GetRidesProduction() const;
    double GetRidesAutomationProduction() const;
    float GetRidesStars() const;
    double GetTotalProduction() const { return GetRidesProduction(); }
    int GetTotalStarsProduction() const { return RoundToInt(GetRidesStars()); }

private:
    double WithMultipliers(double money) const;

    Map<std::string, RideProductionSimulationModel> _rideProduction;
    float _bonusMultiplier = 0;
    float _researchMultiplier = 0;
    float _globalMultiplier = 1;
    float _segmentMultiplier = 1;
    float _starMultiplier = 0;
};

/// The segments of an absence, waiting to be paid.
class MarketProductionSimulationModelList {
public:
    void Add(MarketProductionSimulationModel segment);
    void Add(const List<MarketProductionSimulationModel>& segments);
    void Clear() { _segments.Clear(); }
    void AddToGlobalMultiplier(int factor);

    double GetTotalProduction() const;
    double GetTotalRidesAutomationProduction() const;

    /// Each segment is rounded by itself.
    int GetTotalStars() const;

private:
    List<MarketProductionSimulationModel> _segments;
};

} // namespace game
