// Starting a construction, and the time that it has left.

#include "game/base/buildings/rules/BuildingsController.h"

namespace game {

// Starts constructions, for new buildings and for higher levels, and tells how much time they have
// left. Creating checks the rules for a new building, adds it as unbuilt and hands over to the
// build methods with level 0, which check again, pay and set the times. The Require methods only
// test and refuse, whereas AddUnbuilt, Pay and the worker methods change state without testing.
// They must therefore run after the checks, or a refusal would leave a half-made change behind.
bool BuildingsController::CreateInternal(const std::string& id, const std::string& templateId, bool spendResources,
                                         bool recordOperation) {
    if (!RequireRoomForNew(id, templateId)) {
        return false;
    }
    // RequireRoomForNew has refused unknown templates by now, so the result of GetTemplate can be
    // dereferenced.
    const Construction first(*GetTemplate(templateId), 0);
    if (spendResources && !RequireCosts(id, templateId, first.costs)) {
        return false;
    }
    // BuildInternal asks for the worker again, but by then the building has been added. Asking
    // here keeps a refusal from leaving an unbuilt one behind.
    if (!RequireWorker(id, templateId)) {
        return false;
    }

    AddUnbuilt(id, templateId);
    if (recordOperation) {
        RecordSuccess(id, templateId, first.costs);
    }
    // The costs are taken in here and not above. It gets false for the record, as the creation has
    // already been recorded.
    return BuildInternal(id, 0, spendResources, false);
}

bool BuildingsController::CreateInstantlyInternal(const std::string& id, const std::string& templateId,
                                                  bool spendResources, bool recordOperation) {
    if (!RequireRoomForNew(id, templateId)) {
        return false;
    }
    // The create price and the price that BuildInstantlyInternal works out for level 0 both come
    // from PremiumPriceOf, so what is checked here is what is paid there. No worker is asked for,
    // because that method lends one.
    const ResourceQuantity price = InPremium(CalculateCreatePremiumCostInternal(templateId, false));
    if (spendResources && !RequireCosts(id, templateId, {price})) {
        return false;
    }

    AddUnbuilt(id, templateId);
    if (recordOperation) {
        RecordSuccess(id, templateId, {price}, Construction(*GetTemplate(templateId), 0).experience);
    }
    return BuildInstantlyInternal(id, 0, spendResources, false);
}

bool BuildingsController::BuildInternal(const std::string& id, int level, bool spendResources, bool recordOperation) {
    const std::optional<Site> site = RequireSiteToRaise(id, level);
    if (!site || !RequireWorker(id, site->data.templateId)) {
        return false;
    }
    BuildingDynamicModel& data = site->data;
    const Construction construction(site->staticModel, level);
    // Without spending, the list is empty, which passes RequireCosts and makes Pay do nothing.
    const List<ResourceQuantity> costs = spendResources ? construction.costs : List<ResourceQuantity>();
    if (!RequireCosts(id, data.templateId, costs)) {
        return false;
    }

    TakeWorkerFor(*site);
    Pay(costs);
    data.bIsBuilding = 1;
    data.startBuildTime = time;
    data.lastProductionTime = time;
    // Must follow the setting of bIsBuilding, since that flag is what makes a running boost end
    // here.
    UpdateBoostStateInternal(id, false);
    if (recordOperation) {
        RecordSuccess(data, costs);
    }
    // A duration of 0 is finished in the same call: the construction starts and ends at the
    // current time, which FinishBuildInternal accepts. Otherwise true means that the construction
    // is running.
    return construction.duration != 0 || FinishBuildInternal(id, false);
}

bool BuildingsController::BuildInstantlyInternal(const std::string& id, int level, bool spendResources,
                                                 bool recordOperation) {
    const std::optional<Site> site = RequireSiteToRaise(id, level);
    if (!site) {
        return false;
    }
    BuildingDynamicModel& data = site->data;
    const ResourceQuantity price = InPremium(spendResources ? CalculateBuildPremiumCostInternal(id, level, false) : 0);
    if (spendResources && !RequireCosts(id, data.templateId, {price})) {
        return false;
    }

    // The construction borrows a worker who does not exist, and who is gone again when it ends.
    ReturnWorkerOf(*site);
    if (!BuildInternal(id, level, false, false)) {
        return false;
    }
    // Either way the number of free workers ends where it began. With none free, lending makes 1
    // and BuildInternal takes it, leaving 0. If the construction is still running, it is ended by
    // hand, as EndConstruction would return a worker too many. If its duration was 0,
    // FinishBuildInternal has already returned the worker, making 1 again, and the loan is taken
    // back.
    if (data.bIsBuilding == 1) {
        data.bIsBuilding = 0;
        ++data.level;
    } else {
        TakeWorkerFor(*site);
    }

    // Paid last, so that a refusal in BuildInternal costs nothing.
    Pay({price});
    if (recordOperation) {
        RecordSuccess(data, {price}, Construction(site->staticModel, data.level).experience);
    }
    return true;
}

// Only answers the question; the construction goes on until one of the finishing methods ends it.
bool BuildingsController::CheckBuildCompletionInternal(const std::string& id, bool recordOperation) {
    const std::optional<Site> site = RequireSite(id);
    if (!site) {
        return false;
    }
    const bool isDue = site->ConstructionEnd() < time;
    if (!isDue && recordOperation) {
        RecordSuccess(site->data);
    }
    return isDue;
}

int BuildingsController::CalculateBuildRemainingTimeInternal(const std::string& id, int level, bool recordOperation) {
    const std::optional<Site> site = RequireSite(id);
    if (!site) {
        return -1;
    }
    const Construction construction(site->staticModel, BoundedIndex(level, site->staticModel.build_cost_1));
    // Started at 100 with a duration of 60, a construction has 30 seconds left at time 130. At
    // time 170 the sum is -10 and the answer 0, while -1 is kept for a site that can't be found.
    const int remaining = site->data.startBuildTime + construction.duration - time;
    if (remaining < 0) {
        return 0;
    }
    if (recordOperation) {
        RecordSuccess(site->data);
    }
    return remaining;
}

bool BuildingsController::RequireRoomForNew(const std::string& id, const std::string& templateId) {
    if (!IsValidId(id)) {
        return Refuse(GenerateInvalidIdError(id));
    }
    if (!IsIdAvailable(id)) {
        return Refuse(GenerateIdUsedError(id));
    }
    // The template has to be known before the later checks, because RequireBuildableLevel
    // dereferences it without a test.
    const Ref<BuildingStaticModel> staticModel = RequireTemplate(templateId);
    if (!staticModel) {
        return false;
    }
    if (!RequireMainBuildingFor(id, templateId)) {
        return false;
    }
    // The main building is held to neither the quantity limit here nor the level limit in
    // RequireBuildableLevel.
    if (id != main_building_id && !CanBeBuiltByQuantity(templateId)) {
        return Refuse(GenerateMaxQuantityReachedError(id, templateId, time));
    }
    return RequireBuildableLevel(id, templateId, 0);
}

std::optional<BuildingsController::Site> BuildingsController::RequireSiteToRaise(const std::string& id, int level) {
    // An id without data passes this test and is left to RequireSite.
    if (const Ref<BuildingDynamicModel> data = GetData(id); data && data->bIsBuilding == 1) {
        Refuse(GenerateInvalidStateError(id, data->templateId));
        return std::nullopt;
    }
    const std::optional<Site> site = RequireSite(id);
    return site && RequireBuildableLevel(id, site->data.templateId, level) ? site : std::nullopt;
}

bool BuildingsController::RequireMainBuildingFor(const std::string& id, const std::string& templateId) {
    // The main building is exempt, or the first one could never be created.
    if (id != main_building_id && !GetData(main_building_id)) {
        return Refuse(GenerateMissingMainBuildingError(id, templateId, time));
    }
    return true;
}

bool BuildingsController::RequireBuildableLevel(const std::string& id, const std::string& templateId, int level) {
    if (!RequireMainBuildingFor(id, templateId)) {
        return false;
    }
    if (id != main_building_id && !CanBeBuiltByLevel(templateId, level)) {
        return Refuse(GenerateInvalidMainBuildingLevelError(id, templateId, time));
    }
    const BuildingStaticModel& staticModel = *GetTemplate(templateId);
    // Only a negative duration makes a definition invalid. Zero is allowed and means that
    // BuildInternal finishes at once.
    if (Construction(staticModel, level).duration < 0) {
        return Refuse(GenerateInvalidDefinitionError(id, templateId, time));
    }
    // The entries of build_cost_1 set how far a building can be raised: with three of them, levels
    // 0 to 2 can be started and level 3 is refused.
    if (!staticModel.build_cost_1.HasIndex(level)) {
        return Refuse(GenerateMaxLevelReachedError(id, templateId, time));
    }
    return true;
}

bool BuildingsController::RequireWorker(const std::string& id, const std::string& templateId) {
    if (RequiresWorker(templateId) && !IsWorkerAvailable(GetTemplate(templateId)->worker_required)) {
        return Refuse(GenerateWorkerNotAvailableError(id, templateId, time));
    }
    return true;
}

bool BuildingsController::RequireCosts(const std::string& id, const std::string& templateId,
                                       const List<ResourceQuantity>& costs) {
    // Two costs in one resource must be covered together, or the second would go unpaid.
    Map<std::string, int> sums;
    for (const auto& [resource, amount] : costs) {
        // With 100 in stock and costs of 60 and 50 in the same resource, the first sum of 60
        // passes and the second of 110 is refused, though each cost alone would fit.
        sums.GetOrAdd(resource) += amount;
        if (!HasEnoughResources(resource, sums.At(resource))) {
            return Refuse(GenerateNoResourcesError(id, templateId, time));
        }
    }
    return true;
}

// The build methods look the building up by its id, so it has to be stored before they are called.
void BuildingsController::AddUnbuilt(const std::string& id, const std::string& templateId) {
    const Ref<BuildingDynamicModel> data = New<BuildingDynamicModel>();
    data->id = id;
    data->templateId = templateId;
    data->level = Unbuilt;
    SetData({data});
}

// Spends without asking whether the stock suffices, so RequireCosts has to come first. Entries of
// NoResource are passed over.
void BuildingsController::Pay(const List<ResourceQuantity>& costs) {
    for (const auto& [resource, amount] : costs) {
        if (resource != NoResource) {
            resources->Spend(resource, amount);
        }
    }
}

void BuildingsController::TakeWorkerFor(const Site& site) {
    if (RequiresWorker(site.data.templateId)) {
        UseWorker(site.staticModel.worker_required);
    }
}

// Tests the same condition as TakeWorkerFor, so a template that needs no worker leaves the count
// untouched at both ends.
void BuildingsController::ReturnWorkerOf(const Site& site) {
    if (RequiresWorker(site.data.templateId)) {
        FreeWorker(site.staticModel.worker_required);
    }
}

} // namespace game
