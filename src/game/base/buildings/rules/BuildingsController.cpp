// The templates and buildings that the rules know, their workers, and what a construction requires.

#include "game/base/buildings/rules/BuildingsController.h"

#include "game/base/buildings/rules/RecordsFromJson.h"

namespace game {

// Sets the count of each template that it reads back to 0, so it has to run before `SetData`,
// whose counts it would wipe.
void BuildingsController::Init(const std::string& buildingsJson) {
    for (const Ref<BuildingStaticModel>& staticModel : RecordsFromJson<BuildingStaticModel>(buildingsJson)) {
        buildings_templates.Set(staticModel->id, staticModel);
        buildings_type_quantities.Set(staticModel->id, 0);
    }
}

void BuildingsController::Clear() {
    // The data goes first, because `ClearData` finds the counts to drop by the ids of the
    // templates. Once those were gone, the counts would stay behind.
    ClearData();
    ClearTemplates();
}

void BuildingsController::ClearTemplates() {
    buildings_templates.Clear();
}

void BuildingsController::ClearData() {
    buildings_data.Clear();
    for (const std::string& templateId : buildings_templates.Keys()) {
        buildings_type_quantities.Remove(templateId);
    }
}

// Unlike `Init`, leaves the counts alone, so it can replace a template that already has buildings.
void BuildingsController::SetTemplates(const List<Ref<BuildingStaticModel>>& templates) {
    for (const Ref<BuildingStaticModel>& staticModel : templates) {
        buildings_templates.Set(staticModel->id, staticModel);
    }
}

void BuildingsController::SetData(const List<Ref<BuildingDynamicModel>>& buildings) {
    for (const Ref<BuildingDynamicModel>& data : buildings) {
        // The test guards the count too: the same id given twice adds one building and raises its
        // template's quantity once.
        if (!buildings_data.Contains(data->id)) {
            buildings_data.Add(data->id, data);
            ++buildings_type_quantities.GetOrAdd(data->templateId);
        }
    }
}

int BuildingsController::QuantityOf(const std::string& templateId) const {
    return buildings_type_quantities.GetOr(templateId);
}

Ref<BuildingStaticModel> BuildingsController::GetTemplate(const std::string& id) const {
    return buildings_templates.GetOr(id);
}

Ref<BuildingDynamicModel> BuildingsController::GetData(const std::string& id) const {
    return buildings_data.GetOr(id);
}

void BuildingsController::RemoveData(const std::string& id) {
    buildings_data.Remove(id);
}

// A comma follows each id, the last included: `a` and `b` give `[a,b,]`, and no templates give
// `[]`.
std::string BuildingsController::TemplatesList() const {
    std::string ids;
    for (const Ref<BuildingStaticModel>& staticModel : buildings_templates.Values()) {
        ids += staticModel->id + ",";
    }
    return "[" + ids + "]";
}

void BuildingsController::UpdateTime(int now) {
    time = now;
}

// Only the unaccented letters A to Z count, in either case. `12_a` passes, while `123` and an
// empty id do not.
bool BuildingsController::IsValidId(const std::string& id) const {
    return std::any_of(id.begin(), id.end(), [](char letter) {
        return (letter >= 'A' && letter <= 'Z') || (letter >= 'a' && letter <= 'z');
    });
}

bool BuildingsController::IsIdAvailable(const std::string& id) const {
    return !buildings_data.Contains(id);
}

int BuildingsController::CalculateWorkerCapacity(const std::string& workerId) const {
    int capacity = 0;
    for (const Site& site : AllSites()) {
        const Output output = site.CurrentOutput();
        // The level has to be tested because `Output` bounds it: a building at -1 would read the
        // first entry and add storage that does not stand yet. One that is being raised still
        // counts, at its present level.
        if (site.data.level > Unbuilt && output.resource == workerId) {
            capacity += output.storage;
        }
    }
    return capacity;
}

// Counted afresh from the running constructions, first ones included, so there is no tally to keep
// in step.
int BuildingsController::CalculateWorkersInUse(const std::string& workerId) const {
    return AllSites().CountIf(
        [&](const Site& site) { return site.data.bIsBuilding == 1 && site.staticModel.worker_required == workerId; });
}

bool BuildingsController::IsWorkerAvailable(const std::string& workerId, bool recordOperation) {
    const int inUse = CalculateWorkersInUse(workerId);
    const int capacity = CalculateWorkerCapacity(workerId);
    // With 2 in use and a capacity of 2 this refuses, even if the warehouse still holds a worker.
    // An empty warehouse, tested below, answers false without leaving a record.
    if (recordOperation && inUse >= capacity) {
        return Refuse(GenerateAllWorkersUsedError(inUse, capacity, resources->Get(workerId)));
    }
    return resources->Get(workerId) > 0;
}

void BuildingsController::UseWorker(const std::string& workerId) {
    resources->Spend(workerId, 1);
}

void BuildingsController::FreeWorker(const std::string& workerId) {
    resources->Store(workerId, 1);
}

// The template must be known, as it is used unchecked here and in the `CanBeBuilt` tests;
// `RequireTemplate` can establish that first.
bool BuildingsController::RequiresWorker(const std::string& templateId) const {
    return GetTemplate(templateId)->worker_required != NoResource;
}

// The main building's record must exist. Its level picks the limit: with limits of 1, 2 and 4,
// level 1 allows a second building but no third, and level 5 reads the last limit, 4. A template
// without limits cannot be built at all.
bool BuildingsController::CanBeBuiltByQuantity(const std::string& templateId) const {
    const List<int>& limits = GetTemplate(templateId)->max_per_main_building_level;
    return !limits.IsEmpty() && QuantityOf(templateId) < limits[BoundedIndex(GetData(main_building_id)->level, limits)];
}

bool BuildingsController::CanBeBuiltByLevel(const std::string& templateId, int level) const {
    return GetData(main_building_id)->level >= GetMainBuildingRequirement(templateId, level);
}

bool BuildingsController::CanBeBuiltByResources(const std::string& templateId, int level) const {
    return Construction(*GetTemplate(templateId), level).costs.All([this](const ResourceQuantity& cost) {
        return resources->Get(cost.resource) >= cost.amount;
    });
}

// `level` is the one to be reached, bounded to the array: with requirements of 0 and 2, level 3
// needs a main building of level 2.
int BuildingsController::GetMainBuildingRequirement(const std::string& templateId, int level) const {
    const List<int>& requirements = GetTemplate(templateId)->main_building_requeriment;
    return requirements.IsEmpty() ? 0 : requirements[BoundedIndex(level, requirements)];
}

// "none" passes whatever the amount, without a look into the warehouse.
bool BuildingsController::HasEnoughResources(const std::string& resource, int amount) const {
    return resource == NoResource || resources->Get(resource) >= amount;
}

// A `Site` holds plain references, and it is the maps that keep its records alive. Use the list
// before anything is removed from them.
List<BuildingsController::Site> BuildingsController::AllSites() const {
    List<Site> sites;
    for (const Ref<BuildingDynamicModel>& data : buildings_data.Values()) {
        if (const Ref<BuildingStaticModel> staticModel = GetTemplate(data->templateId)) {
            sites.Add({*data, *staticModel});
        }
    }
    return sites;
}

// An empty answer means that the failure is already recorded, so the caller has only to stop.
Ref<BuildingDynamicModel> BuildingsController::RequireData(const std::string& id) {
    const Ref<BuildingDynamicModel> data = GetData(id);
    if (!data) {
        Refuse(GenerateMissingDataError(id, time));
    }
    return data;
}

Ref<BuildingStaticModel> BuildingsController::RequireTemplate(const std::string& templateId) {
    const Ref<BuildingStaticModel> staticModel = GetTemplate(templateId);
    if (!staticModel) {
        Refuse(GenerateMissingTemplateError(templateId, time));
    }
    return staticModel;
}

// The building is looked up first, so an unknown one is recorded as missing data and its template
// is never asked for.
std::optional<BuildingsController::Site> BuildingsController::RequireSite(const std::string& id) {
    const Ref<BuildingDynamicModel> data = RequireData(id);
    if (!data || !RequireTemplate(data->templateId)) {
        return std::nullopt;
    }
    return Site{*data, *GetTemplate(data->templateId)};
}

} // namespace game
