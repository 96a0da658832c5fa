#pragma once

#include "game/features/managers_event/perks/GalvoraPerkController.h"

namespace game {

class IPerkContextData;

// The thirteen rules by which a perk raises a special client's points. "Its value" is that of all its copies.

// ---- Base perk points, which are multiplied along with the manager's own. ----

/// Its value, at a manager of its rarity.
class ManagerSumPointsPerkController : public GalvoraPerkController {
public:
    using GalvoraPerkController::GalvoraPerkController;
    float GetBasePerkPoints(const IPerkContextData& context) const override;
};

/// The same, since managers have no tiers.
class ManagerSumPointsPerTierPerkController : public ManagerSumPointsPerkController {
public:
    using ManagerSumPointsPerkController::ManagerSumPointsPerkController;
};

/// Its value for each level, at a manager of its rarity.
class ManagerSumPointsPerLevelPerkController : public GalvoraPerkController {
public:
    using GalvoraPerkController::GalvoraPerkController;
    float GetBasePerkPoints(const IPerkContextData& context) const override;
};

/// Its value, at a ride of its affinity.
class GeneratorExitSumPointsPerkController : public GalvoraPerkController {
public:
    using GalvoraPerkController::GalvoraPerkController;
    float GetBasePerkPoints(const IPerkContextData& context) const override;
};

/// Its value for each hired manager of its rarity.
class ManagerRarityTotalSumPointsPerkController : public GalvoraPerkController {
public:
    using GalvoraPerkController::GalvoraPerkController;
    float GetBasePerkPoints(const IPerkContextData& context) const override;
};

/// Its value, while every built ride has a manager of its rarity.
class AllManagersSumPointsPerkController : public GalvoraPerkController {
public:
    using GalvoraPerkController::GalvoraPerkController;
    float GetBasePerkPoints(const IPerkContextData& context) const override;
};

// ---- Joined multipliers, which are added up. ----

/// Its value, while exactly one manager of its rarity is hired.
class ManagerOnlySumMultPointsPerkController : public GalvoraPerkController {
public:
    using GalvoraPerkController::GalvoraPerkController;
    float GetJoinedMultiplier(const IPerkContextData& context) const override;
};

/// Its value for each ride in a row at which the visitor has met a manager of its rarity.
class ManagerConsecuSumMultPointsPerkController : public GalvoraPerkController {
public:
    using GalvoraPerkController::GalvoraPerkController;
    float GetJoinedMultiplier(const IPerkContextData& context) const override;
};

/// Its value for each hired manager of its rarity.
class ManagersSumMultPerkController : public GalvoraPerkController {
public:
    using GalvoraPerkController::GalvoraPerkController;
    float GetJoinedMultiplier(const IPerkContextData& context) const override;
};

// ---- Multipliers, each of which counts by itself. ----

/// 1, and its value for each hired manager whose own rarity is the perk's.
class ManagersUnlockedMultPerkController : public GalvoraPerkController {
public:
    using GalvoraPerkController::GalvoraPerkController;
    float GetMultiplier(const IPerkContextData& context) const override;
};

/// Its value for each built ride without a manager.
class MultWithoutManagerPerkController : public GalvoraPerkController {
public:
    using GalvoraPerkController::GalvoraPerkController;
    float GetMultiplier(const IPerkContextData& context) const override;
};

/// 1, and its value for each special client in the park.
class AllVisitorsMultPerkController : public GalvoraPerkController {
public:
    using GalvoraPerkController::GalvoraPerkController;
    float GetMultiplier(const IPerkContextData& context) const override;
};

/// Just its value.
class VisitorsMultPerkController : public GalvoraPerkController {
public:
    using GalvoraPerkController::GalvoraPerkController;
    float GetMultiplier(const IPerkContextData& context) const override;
};

// ---- Extra points, which are not multiplied. ----

/// Its value for each special client in the park, at any manager.
class ExtraPointsVisitorsPerkController : public GalvoraPerkController {
public:
    using GalvoraPerkController::GalvoraPerkController;
    float GetExtraPoints(const IPerkContextData& context) const override;
};

} // namespace game
