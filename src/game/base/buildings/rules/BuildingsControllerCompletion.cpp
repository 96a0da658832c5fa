// The premium prices of constructions, and the ways in which one ends.

#include "game/base/buildings/rules/BuildingsController.h"

namespace game {

// Prices constructions in premium and ends running ones by finishing, paying off the remaining
// time or cancelling; it also destroys buildings. The three endings get their Site from
// RequireSiteUnderConstruction, and the two that finish check whatever can refuse before they
// change anything. A Site refers to the stored building, so changes made through a const Site
// last. EndConstruction does what the endings share, while the caller decides whether the level
// rises.
int BuildingsController::CalculateCreatePremiumCostInternal(const std::string& templateId, bool recordOperation) {
    const Ref<BuildingStaticModel> staticModel = RequireTemplate(templateId);
    if (!staticModel) {
        return -1;
    }
    const int price = PremiumPriceOf({*staticModel, 0});
    if (recordOperation) {
        RecordSuccess(std::nullopt, templateId);
    }
    return price;
}

int BuildingsController::CalculateBuildPremiumCostInternal(const std::string& id, int level, bool recordOperation) {
    const std::optional<Site> site = RequireSite(id);
    if (!site) {
        return -1;
    }
    const int price = PremiumPriceOf({site->staticModel, BoundedIndex(level, site->staticModel.build_cost_1)});
    if (recordOperation) {
        RecordSuccess(site->data);
    }
    return price;
}

int BuildingsController::CalculateFinishPremiumCostInternal(const std::string& id, int level, bool recordOperation) {
    const std::optional<Site> site = RequireSite(id);
    if (!site) {
        return -1;
    }
    const int index = BoundedIndex(level, site->staticModel.build_duration);
    // An overdue construction comes back as 0 seconds and not as a negative number, so the
    // conversion never sees time below zero.
    const int remaining = CalculateBuildRemainingTimeInternal(id, index, false);
    if (recordOperation) {
        RecordSuccess(site->data);
    }
    return resources->CalculateConversionToPremium(TimeResource, remaining);
}

bool BuildingsController::FinishBuildInternal(const std::string& id, bool recordOperation) {
    const std::optional<Site> site = RequireSiteUnderConstruction(id);
    if (!site) {
        return false;
    }
    // The end itself counts as finished: with an end at 100, time 99 is refused and time 100 goes
    // through.
    if (time < site->ConstructionEnd()) {
        return Refuse(GenerateInvalidOperationError(id, site->data.templateId, time));
    }

    // Read before the level rises, because afterwards the next construction would be that of the
    // following level.
    const int experience = site->NextConstruction().experience;
    EndConstruction(*site);
    ++site->data.level;
    if (recordOperation) {
        RecordSuccess(site->data, {}, experience);
    }
    return true;
}

bool BuildingsController::FinishBuildInstantlyInternal(const std::string& id, bool spendResources,
                                                       bool recordOperation) {
    const std::optional<Site> site = RequireSiteUnderConstruction(id);
    if (!site) {
        return false;
    }
    const Construction construction = site->NextConstruction();
    if (construction.duration < 0) {
        return Refuse(GenerateInvalidDefinitionError(id, site->data.templateId, time));
    }
    const int secondsLeft = site->ConstructionEnd() - time;
    // Only the time left is priced here, since BuildInternal dealt with the resource costs at the
    // start.
    const ResourceQuantity price = InPremium(resources->CalculateConversionToPremium(TimeResource, secondsLeft));
    if (spendResources && !RequireCosts(id, site->data.templateId, {price})) {
        return false;
    }

    if (spendResources) {
        Pay({price});
    }
    EndConstruction(*site);
    ++site->data.level;
    if (recordOperation) {
        RecordSuccess(site->data, {price}, construction.experience);
    }
    return true;
}

bool BuildingsController::CancelBuildInternal(const std::string& id, bool recordOperation) {
    const std::optional<Site> site = RequireSiteUnderConstruction(id);
    if (!site) {
        return false;
    }

    const List<ResourceQuantity> refund = site->NextConstruction().costs;
    for (const auto& [resource, amount] : refund) {
        resources->Store(resource, amount);
    }
    EndConstruction(*site);
    if (recordOperation) {
        RecordSuccess(site->data, refund);
    }
    // A building whose first construction is cancelled never stood, so it is removed altogether;
    // one that was being raised keeps its old level. DestroyInternal gets false, so that the
    // cancelling is not followed by a second record.
    return site->data.level > Unbuilt || DestroyInternal(id, false);
}

bool BuildingsController::DestroyInternal(const std::string& id, bool recordOperation) {
    const Ref<BuildingDynamicModel> data = RequireData(id);
    if (!data) {
        return false;
    }
    // The Ref fetched above is still needed after the removal, for the templateId of the count and
    // for the record.
    RemoveData(id);
    --buildings_type_quantities.GetOrAdd(data->templateId);
    if (recordOperation) {
        RecordSuccess(*data);
    }
    return true;
}

std::optional<BuildingsController::Site> BuildingsController::RequireSiteUnderConstruction(const std::string& id) {
    const std::optional<Site> site = RequireSite(id);
    if (site && site->data.bIsBuilding == 0) {
        Refuse(GenerateInvalidStateError(id, site->data.templateId));
        return std::nullopt;
    }
    return site;
}

int BuildingsController::PremiumPriceOf(const Construction& construction) const {
    // Duration is priced like one more resource, and each cost is converted by itself before it is
    // added.
    int price = resources->CalculateConversionToPremium(TimeResource, construction.duration);
    for (const auto& [resource, amount] : construction.costs) {
        price += resources->CalculateConversionToPremium(resource, amount);
    }
    return price;
}

// Production starts counting from this call and not from the planned end: if a construction was
// due at 100 and is finished at 130, the 30 seconds between yield nothing. The level is left
// alone, because a cancelled construction ends here too.
void BuildingsController::EndConstruction(const Site& site) {
    site.data.bIsBuilding = 0;
    site.data.lastProductionTime = time;
    ReturnWorkerOf(site);
}

} // namespace game
