/*
 * Builds the rules and the warehouse from two fixture texts and gives the suites a short way to
 * bend and check them. A case usually rewrites a template, sets the stock, drives the controller
 * and then compares stock and building records. All of this works on the shared controller and
 * resources, so setup must have run before any other helper that uses them.
 */
#include "game/base/buildings/selfcheck/RulesTestCase.h"

#include "engine/core/Content.h"

namespace game {

namespace {

constexpr const char* ResourcesFixture = "nuvaro/buildings/test/resources.json";
constexpr const char* BuildingsFixture = "nuvaro/buildings/test/buildings.json";

} // namespace

void RulesTestCase::setup() {
    // Both are made anew because cases write into templates and stock, and those changes would
    // otherwise leak into the next case.
    resources = New<ResourcesWarehouse>();
    controller = New<BuildingsController>();
    resources->Init(Content::ReadText(ResourcesFixture));
    controller->Init(Content::ReadText(BuildingsFixture));
    controller->UpdateTime(0);
    controller->resources = resources;
}

BuildingStaticModel& RulesTestCase::Template(const std::string& id) const {
    const Ref<BuildingStaticModel> staticModel = controller->GetTemplate(id);
    if (!staticModel) {
        // Stops a case with a mistyped id here, instead of letting it write through null.
        throw ContentError(BuildingsFixture, "there is no template " + id);
    }
    // The reference relies on the controller keeping the template, so don't use it after Clear.
    return *staticModel;
}

void RulesTestCase::SetCosts(BuildingStaticModel& staticModel, int level, const ResourceQuantity& first,
                             const ResourceQuantity& second) {
    staticModel.build_resource_1[level] = first.resource;
    staticModel.build_cost_1[level] = first.amount;
    // A second cost left out by the caller is written too, as an empty quantity, and so replaces
    // the fixture's.
    staticModel.build_resource_2[level] = second.resource;
    staticModel.build_cost_2[level] = second.amount;
}

void RulesTestCase::SetOutput(BuildingStaticModel& staticModel, int level, const std::string& resource, int rate,
                              int storage) {
    staticModel.resource_produced[level] = resource;
    staticModel.resource_production[level] = rate;
    staticModel.resource_storage[level] = storage;
}

// Replaces amounts rather than adding to them. Resources not listed keep what they had.
void RulesTestCase::Hold(const List<ResourceQuantity>& amounts) {
    for (const auto& [resource, amount] : amounts) {
        resources->Set(resource, amount);
    }
}

void RulesTestCase::HoldFirstCostsOf(const BuildingStaticModel& staticModel) {
    Hold(Construction(staticModel, 0).costs);
}

void RulesTestCase::assertHolds(const List<ResourceQuantity>& amounts, Position position) {
    // Only the listed resources are compared, so a change in another one goes unnoticed.
    for (const auto& [resource, amount] : amounts) {
        assertEquals(amount, resources->Get(resource), position);
    }
}

void RulesTestCase::assertStands(const Ref<BuildingDynamicModel>& data, int level, Position position) {
    assertFalse(data == nullptr, position);
    assertEquals(level, data->level, position);
    assertEquals(0, data->bIsBuilding, position);
}

// The level is the one already reached: -1 during a first construction, 0 on the way to level 1.
void RulesTestCase::assertRises(const Ref<BuildingDynamicModel>& data, int level, Position position) {
    assertFalse(data == nullptr, position);
    assertEquals(level, data->level, position);
    assertEquals(1, data->bIsBuilding, position);
}

} // namespace game
