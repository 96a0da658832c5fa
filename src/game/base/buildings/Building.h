/*
 * Gives one view of a building from two records: Template holds what is fixed for its kind, and
 * Data holds what changes in play. The plain getters read straight through these references, so
 * nothing has to be refreshed after an operation, while the getters that take a level look it up
 * in the template.
 */
#pragma once

#include "game/base/buildings/rules/BuildingDynamicModel.h"
#include "game/base/buildings/rules/BuildingStaticModel.h"
#include "game/base/data/warehouses/DataWarehouse.h"

namespace game {

/// A building's state joined with its template. It keeps nothing else, so it always shows what the rules have done.
class Building : public virtual Object {
public:
    using Factory = engine::Factory<Building>;

    // Both references stay null until Init, and the getters must not be called before that.
    Building() = default;
    Building(Ref<BuildingStaticModel> staticModel, Ref<BuildingDynamicModel> data)
        : Template(std::move(staticModel)), Data(std::move(data)) {}

    virtual void Init(const Ref<BuildingStaticModel>& staticModel, const Ref<BuildingDynamicModel>& data);

    // This refers to the string inside the record, so copy it if it must outlive the record.
    const std::string& Id() const { return Data->id; }
    int Level() const { return Data->level; }
    int StoredResources() const { return Data->storedResources; }
    int LastProductionTime() const { return Data->lastProductionTime; }
    int StartBuildTime() const { return Data->startBuildTime; }
    bool IsBuilding() const { return Data->bIsBuilding != 0; }
    bool IsBoosted() const { return Data->bIsBoosted != 0; }
    int BoostStartTime() const { return Data->boostStartTime; }

    const std::string& TemplateId() const { return Template->id; }
    const std::string& Name() const { return Template->name; }
    int Width() const { return Template->width; }
    int Height() const { return Template->height; }
    const std::string& Category() const { return Template->category; }
    const std::string& WorkerRequired() const { return Template->worker_required; }
    // The list starts at level 0, so 5 durations mean a highest level of 4. An empty list gives
    // -1.
    int MaxLevel() const { return Template->build_duration.Count() - 1; }
    int BoostDuration() const { return Template->boost_duration; }
    double BoostFactor() const { return Template->boost_factor; }

    // By the level that a construction leads to. A level beyond either end reads that end.
    std::string GetBuildResource(int level, int resourceIndex) const;
    // Going from level 2 to level 3 is therefore looked up with 3. The resource index is 0 or 1.
    int GetBuildCost(int level, int resourceIndex) const;
    int GetBuildDuration(int level) const;
    int GetExperienceReward(int level) const;
    int GetMainBuildingRequirement(int level) const;

    // By the level at which it stands.
    std::string GetResourceProduced(int level) const;
    int GetResourceProduction(int level) const;
    int GetResourceStorage(int level) const;
    int GetBoostCost(int level) const;

    // This goes by the level of the main building, not by that of this building.
    int GetMaxPerMainBuildingLevel(int mainBuildingLevel) const;

    Ref<BuildingStaticModel> Template;
    Ref<BuildingDynamicModel> Data;
};

class BuildingWarehouse : public DataWarehouse<Building> {};

} // namespace game
