#pragma once

#include "game/base/buildings/rules/BuildingDynamicModel.h"
#include "game/base/buildings/rules/BuildingLevels.h"
#include "game/base/buildings/rules/OperationRecord.h"

namespace game {

/// The rules of building, which the game and its server both run. They read no clock: set the time before each use.
///
/// An operation answers through its result and leaves its outcome in `lastOperation`; a refused one changes nothing
/// else. Its `...Internal` twin can run as a step of another: without `recordOperation` only a failure is recorded.
/// Without `spendResources` a price is neither checked nor taken.
class BuildingsController : public virtual Object {
public:
    using Record = Ref<BuildingOperationRecord>;

    /// The level of a building during its first construction.
    static constexpr int Unbuilt = -1;

    // Templates and buildings. The records are shared with whoever gave them, never copied.

    /// Adds the templates of a JSON array, and counts no building of any of them.
    virtual void Init(const std::string& buildingsJson);
    virtual void Clear();
    virtual void ClearTemplates();
    virtual void ClearData();
    virtual void SetTemplates(const List<Ref<BuildingStaticModel>>& templates);
    /// A building whose id is known already is skipped.
    virtual void SetData(const List<Ref<BuildingDynamicModel>>& buildings);
    virtual int QuantityOf(const std::string& templateId) const;
    virtual Ref<BuildingStaticModel> GetTemplate(const std::string& id) const;
    virtual Ref<BuildingDynamicModel> GetData(const std::string& id) const;
    /// Unlike `Destroy`, leaves the count of its template as it is.
    virtual void RemoveData(const std::string& id);
    virtual std::string TemplatesList() const;
    virtual void UpdateTime(int now);
    /// An id needs at least one letter.
    virtual bool IsValidId(const std::string& id) const;
    virtual bool IsIdAvailable(const std::string& id) const;

    // Workers and requirements. A worker is a unit of a resource, which a construction holds while it runs.

    virtual int CalculateWorkerCapacity(const std::string& workerId) const;
    virtual int CalculateWorkersInUse(const std::string& workerId) const;
    /// Whether the warehouse holds one. With `recordOperation`, those in use must also be below the capacity.
    virtual bool IsWorkerAvailable(const std::string& workerId, bool recordOperation = false);
    virtual void UseWorker(const std::string& workerId);
    virtual void FreeWorker(const std::string& workerId);
    virtual bool RequiresWorker(const std::string& templateId) const;
    virtual bool CanBeBuiltByQuantity(const std::string& templateId) const;
    virtual bool CanBeBuiltByLevel(const std::string& templateId, int level) const;
    virtual bool CanBeBuiltByResources(const std::string& templateId, int level) const;
    virtual int GetMainBuildingRequirement(const std::string& templateId, int level) const;
    virtual bool HasEnoughResources(const std::string& resource, int amount) const;

    // Constructions. `level` is the one to be reached, and a construction of no duration ends within the call.
    // The instant forms cost the premium price in place of the resources, and need no free worker.

    virtual bool Create(const std::string& id, const std::string& templateId, bool spendResources = true) {
        return CreateInternal(id, templateId, spendResources, true);
    }
    virtual bool CreateInternal(const std::string& id, const std::string& templateId, bool spendResources = true,
                                bool recordOperation = true);

    virtual bool CreateInstantly(const std::string& id, const std::string& templateId, bool spendResources = true) {
        return CreateInstantlyInternal(id, templateId, spendResources, true);
    }
    virtual bool CreateInstantlyInternal(const std::string& id, const std::string& templateId,
                                         bool spendResources = true, bool recordOperation = true);

    virtual bool Build(const std::string& id, int level, bool spendResources = true) {
        return BuildInternal(id, level, spendResources, true);
    }
    virtual bool BuildInternal(const std::string& id, int level, bool spendResources = true,
                               bool recordOperation = true);

    /// Raises the building by one level, at the price of whichever `level` is named.
    virtual bool BuildInstantly(const std::string& id, int level, bool spendResources = true) {
        return BuildInstantlyInternal(id, level, spendResources, true);
    }
    virtual bool BuildInstantlyInternal(const std::string& id, int level, bool spendResources = true,
                                        bool recordOperation = true);

    /// True from the second after the construction's last.
    virtual bool CheckBuildCompletion(const std::string& id) { return CheckBuildCompletionInternal(id, true); }
    virtual bool CheckBuildCompletionInternal(const std::string& id, bool recordOperation = true);

    /// In seconds; -1 for an unknown building.
    virtual int CalculateBuildRemainingTime(const std::string& id, int level) {
        return CalculateBuildRemainingTimeInternal(id, level, true);
    }
    virtual int CalculateBuildRemainingTimeInternal(const std::string& id, int level, bool recordOperation = true);

    // Premium prices, or -1 for an unknown building or template. What the warehouse holds does not lower them.

    virtual int CalculateCreatePremiumCost(const std::string& templateId) {
        return CalculateCreatePremiumCostInternal(templateId, true);
    }
    virtual int CalculateCreatePremiumCostInternal(const std::string& templateId, bool recordOperation = true);

    virtual int CalculateBuildPremiumCost(const std::string& id, int level) {
        return CalculateBuildPremiumCostInternal(id, level, true);
    }
    virtual int CalculateBuildPremiumCostInternal(const std::string& id, int level, bool recordOperation = true);

    virtual int CalculateFinishPremiumCost(const std::string& id, int level) {
        return CalculateFinishPremiumCostInternal(id, level, true);
    }
    virtual int CalculateFinishPremiumCostInternal(const std::string& id, int level, bool recordOperation = true);

    // The end of a construction.

    virtual bool FinishBuild(const std::string& id) { return FinishBuildInternal(id, true); }
    virtual bool FinishBuildInternal(const std::string& id, bool recordOperation = true);

    virtual bool FinishBuildInstantly(const std::string& id, bool spendResources = true) {
        return FinishBuildInstantlyInternal(id, spendResources, true);
    }
    virtual bool FinishBuildInstantlyInternal(const std::string& id, bool spendResources = true,
                                              bool recordOperation = true);

    /// Refunds both costs in full, and removes a building that never stood.
    virtual bool CancelBuild(const std::string& id) { return CancelBuildInternal(id, true); }
    virtual bool CancelBuildInternal(const std::string& id, bool recordOperation = true);

    /// Gives back neither costs nor a worker.
    virtual bool Destroy(const std::string& id) { return DestroyInternal(id, true); }
    virtual bool DestroyInternal(const std::string& id, bool recordOperation = true);

    // Production. Each answers its units, and 0 when it is refused.

    /// Of the buildings that only store the resource.
    virtual int CalculateMaxCapacity(const std::string& resource) const;
    /// What waits in the buildings to be collected.
    virtual int CalculateCurrentAmount(const std::string& resource) const;

    /// For a template with `produce_when_full`: fills the building's own store.
    virtual int ProduceResources(const std::string& id) { return ProduceResourcesInternal(id, true); }
    virtual int ProduceResourcesInternal(const std::string& id, bool recordOperation = true);

    /// For any other: the store shares its room with the warehouse. Negative when they hold more than that.
    virtual int ProduceCombinedResources(const std::string& id) { return ProduceCombinedResourcesInternal(id, true); }
    virtual int ProduceCombinedResourcesInternal(const std::string& id, bool recordOperation = true);

    /// Whichever of the two the building's template asks for.
    int ProduceByKind(const std::string& id);

    /// Drops what has accrued since the last production.
    virtual bool UpdateLastProductionTime(const std::string& id) { return UpdateLastProductionTimeInternal(id, true); }
    virtual bool UpdateLastProductionTimeInternal(const std::string& id, bool recordOperation = true);

    /// Moves the building's store into the warehouse.
    virtual int CollectResources(const std::string& id) { return CollectResourcesInternal(id, true); }
    virtual int CollectResourcesInternal(const std::string& id, bool recordOperation = true);

    /// Takes from the building's store, and not into the warehouse.
    virtual int RemoveResources(const std::string& id, int amount) { return RemoveResourcesInternal(id, amount, true); }
    virtual int RemoveResourcesInternal(const std::string& id, int amount, bool recordOperation = true);

    // Boosts.

    virtual bool BoostProduction(const std::string& id) { return BoostProductionInternal(id, true); }
    virtual bool BoostProductionInternal(const std::string& id, bool recordOperation = true);

    /// In seconds.
    virtual int CalculateRemainingBoostTime(const std::string& id);

    /// Ends a boost that has run out or whose building is under construction. True while it lasts.
    virtual bool UpdateBoostState(const std::string& id) { return UpdateBoostStateInternal(id, true); }
    virtual bool UpdateBoostStateInternal(const std::string& id, bool recordOperation = true);

    // The units that accrue at `production` units an hour: without the boost, by the boost alone, and in all.

    static double CalculateRegularProduction(double production, int lastCollectionTime, int currentTime);
    static double CalculateBoostedProduction(double production, int lastCollectionTime, int boostStartTime,
                                             int boostDuration, double boostFactor, int currentTime);
    static double CalculateProduction(double production, int lastCollectionTime, int boostStartTime, int boostDuration,
                                      double boostFactor, int currentTime);

    // The records of failures. They store nothing.

    virtual Record GenerateMissingTemplateError(const OptionalText& templateId, int when) const;
    virtual Record GenerateMissingDataError(const OptionalText& dataId, int when) const;
    virtual Record GenerateMissingMainBuildingError(const OptionalText& dataId, const OptionalText& templateId,
                                                    int when) const;
    virtual Record GenerateMaxQuantityReachedError(const OptionalText& dataId, const OptionalText& templateId,
                                                   int when) const;
    virtual Record GenerateInvalidDefinitionError(const OptionalText& dataId, const OptionalText& templateId,
                                                  int when) const;
    virtual Record GenerateMaxLevelReachedError(const OptionalText& dataId, const OptionalText& templateId,
                                                int when) const;
    virtual Record GenerateNoResourcesError(const OptionalText& dataId, const OptionalText& templateId, int when) const;
    virtual Record GenerateNoProductionError(const OptionalText& dataId, const OptionalText& templateId,
                                             int when) const;
    virtual Record GenerateInvalidOperationError(const OptionalText& dataId, const OptionalText& templateId,
                                                 int when) const;
    virtual Record GenerateInvalidMainBuildingLevelError(const OptionalText& dataId, const OptionalText& templateId,
                                                         int when) const;
    virtual Record GenerateInvalidIdError(const OptionalText& id) const;
    virtual Record GenerateIdUsedError(const OptionalText& id) const;
    virtual Record GenerateInvalidStateError(const OptionalText& dataId, const OptionalText& templateId) const;
    virtual Record GenerateWorkerNotAvailableError(const OptionalText& dataId, const OptionalText& templateId,
                                                   int when) const;
    virtual Record GenerateAllWorkersUsedError(int currentWorkersUsed, int workersCapacity,
                                               int workersInResources) const;

    Map<std::string, Ref<BuildingStaticModel>> buildings_templates;
    Map<std::string, Ref<BuildingDynamicModel>> buildings_data;
    Map<std::string, int> buildings_type_quantities;
    std::string main_building_id = "MAIN_BUILDING"; ///< Its level decides what else may be built.
    int time = 0;                                   ///< In seconds.
    Ref<ResourcesWarehouse> resources = New<ResourcesWarehouse>();
    Record lastOperation;

private:
    /// A building with its template.
    struct Site {
        Construction NextConstruction() const { return {staticModel, data.level + 1}; }
        Output CurrentOutput() const { return {staticModel, data.level}; }
        int ConstructionEnd() const { return data.startBuildTime + NextConstruction().duration; }
        int BoostEnd() const { return data.boostStartTime + staticModel.boost_duration; }

        BuildingDynamicModel& data;
        const BuildingStaticModel& staticModel;
    };

    /// Every building whose template is known.
    List<Site> AllSites() const;

    // Each of these stores the record of what it finds wrong.
    bool Refuse(const Record& failure);
    Ref<BuildingDynamicModel> RequireData(const std::string& id);
    Ref<BuildingStaticModel> RequireTemplate(const std::string& templateId);
    std::optional<Site> RequireSite(const std::string& id);
    std::optional<Site> RequireSiteUnderConstruction(const std::string& id);
    std::optional<Site> RequireSiteToRaise(const std::string& id, int level);
    bool RequireRoomForNew(const std::string& id, const std::string& templateId);
    bool RequireMainBuildingFor(const std::string& id, const std::string& templateId);
    bool RequireBuildableLevel(const std::string& id, const std::string& templateId, int level);
    bool RequireWorker(const std::string& id, const std::string& templateId);
    bool RequireCosts(const std::string& id, const std::string& templateId, const List<ResourceQuantity>& costs);
    bool RequireStanding(const BuildingDynamicModel& data);
    bool RequireProduction(const Site& site);
    bool RequireKind(const Site& site, bool producesWhenFull);

    void RecordSuccess(const OptionalText& dataId, const std::string& templateId,
                       const List<ResourceQuantity>& moved = {}, int xp = 0);
    void RecordSuccess(const BuildingDynamicModel& data, const List<ResourceQuantity>& moved = {}, int xp = 0);

    void AddUnbuilt(const std::string& id, const std::string& templateId);
    void Pay(const List<ResourceQuantity>& costs);
    ResourceQuantity InPremium(int price) const { return {resources->GetPremiumId(), price}; }
    int PremiumPriceOf(const Construction& construction) const;
    void TakeWorkerFor(const Site& site);
    void ReturnWorkerOf(const Site& site);
    void EndConstruction(const Site& site);

    double AccruedUnits(const Site& site, int since) const;
    void StoreProduction(const Site& site, double accrued, int produced);
};

} // namespace game
