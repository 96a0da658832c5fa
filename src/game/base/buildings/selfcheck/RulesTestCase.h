#pragma once

#include "game/base/buildings/rules/BuildingsController.h"
#include "game/base/buildings/selfcheck/TestRunner.h"

namespace game {

/// A suite whose every case gets fresh rules and a fresh warehouse from the two fixture files, at time 0.
class RulesTestCase : public TestCase {
public:
    static constexpr const char* MainBuilding = "MAIN_BUILDING";

    void setup() override;

    Ref<BuildingsController> controller;
    Ref<ResourcesWarehouse> resources;

protected:
    /// The rules' own record: what a case writes into it is the rule for the rest of that case.
    BuildingStaticModel& Template(const std::string& id) const;

    static void SetCosts(BuildingStaticModel& staticModel, int level, const ResourceQuantity& first,
                         const ResourceQuantity& second = {});
    static void SetOutput(BuildingStaticModel& staticModel, int level, const std::string& resource, int rate,
                          int storage);

    /// Sets amounts in the warehouse.
    void Hold(const List<ResourceQuantity>& amounts);
    /// Sets the warehouse to just what a template's first construction costs.
    void HoldFirstCostsOf(const BuildingStaticModel& staticModel);

    void assertHolds(const List<ResourceQuantity>& amounts, Position position = Position::current());
    /// The building is at that level, and either not under construction or on its way to the next.
    void assertStands(const Ref<BuildingDynamicModel>& data, int level, Position position = Position::current());
    void assertRises(const Ref<BuildingDynamicModel>& data, int level, Position position = Position::current());
};

} // namespace game
