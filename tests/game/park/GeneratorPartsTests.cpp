#include "engine/render/models/Model.h"
#include "engine/scene/Assets.h"
#include "game/park/generators/bonuses/GeneratorBonusesService.h"
#include "game/park/generators/employees/EmployeeCabin.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/park/generators/views/AmusementAnimation.h"
#include "game/park/generators/views/GeneratorVisualModel.h"

#include <gtest/gtest.h>

namespace {

using namespace game;

TEST(GeneratorTemplate, FindsItsPartsByNameAndKeepsWhatIsWired) {
    const Ref<Node> root = Instantiate(Assets::ParsePrefab(R"(
        <Node as="GeneratorVisualModel">
          <Node name="TicketOffice_Gold" model="bin"/>
          <Node name="TicketOffice" model="bin"/>
          <Node name="Ride" field="employeesContainer" as="AmusementAnimation">
            <Node name="CabinDoor"/>
            <Node name="Cabin0" as="EmployeeCabin">
              <Node name="consumerPoint_1"/>
              <Node name="Front" field="seats"/>
            </Node>
            <Node name="Cabin1" active="false"><Node name="Seat0"/></Node>
          </Node>
        </Node>)"));
    const auto visual = root->GetComponent<GeneratorVisualModel>();
    visual->RefreshReferences();
    visual->RefreshReferences();

    const auto names = [](const List<Ref<Node>>& nodes) {
        return Join(nodes.Select([](const Ref<Node>& node) { return node->Name(); }), " ");
    };
    ASSERT_EQ(names(visual->employees), "Cabin0 Cabin1");
    EXPECT_EQ(names(visual->employees[0]->GetComponent<EmployeeCabin>()->seats), "Front consumerPoint_1");
    EXPECT_EQ(names({visual->ticketOffice, visual->ticketOfficeGold}), "TicketOffice TicketOffice_Gold");
    EXPECT_EQ(visual->amusementAnimations.Count(), 1);
}

TEST(AmusementAnimation, MovesOnlyDuringARunAndEndsExactlyAfterItsTurns) {
    // The wheel turns 12 degrees a second.
    const Ref<Node> ride = Instantiate(Assets::ParsePrefab(R"(<Node model="sample_wheel" as="AmusementAnimation"/>)"));
    const auto angle = [&] { return ride->Find("Wheel")->LocalEulerAngles().z; };
    Engine::Current().Run(1);
    EXPECT_NEAR(angle(), 0, 0.01);

    ride->GetComponent<AmusementAnimation>()->Play(2, 3);
    Engine::Current().Run(5);
    EXPECT_NEAR(angle(), 72, 0.01);

    ride->GetComponent<AmusementAnimation>()->StopAndRewind();
    Engine::Current().Step();
    EXPECT_NEAR(angle(), 0, 0.01);
}

class BonusRide : public IGeneratorBonusesProvider {
public:
    BonusRide() {
        _record->bonuses_ids_by_level = {{"A"}, {"A", "B"}, {"A", "C"}};
        _record->bonuses_values_by_level = {{1}, {2, 5}, {3, 6}};
        _record->bonuses_scopes_by_level = {{"nonsense"}, {"GLOBAL", "local"}, {"GLOBAL", "LOCAL"}};
        _record->bonuses_local_owner_by_level = {{"NONE"}, {"NONE", "2"}, {"NONE", "2"}};
    }

    std::string Id() const override { return "RIDE"; }
    bool IsActive() const override { return isActive; }
    int Level() const override { return level; }
    const GeneratorStaticModelCommonWithBonuses& BonusesRecord() const override { return *_record; }

    bool isActive = true;
    int level = 1;

private:
    Ref<GeneratorStaticModelToken> _record = New<GeneratorStaticModelToken>();
};

TEST(GeneratorBonuses, FollowTheRowOfTheRidesLevel) {
    const auto ride = New<BonusRide>();
    const auto service = New<GeneratorBonusesService>(*ride);
    ASSERT_EQ(service->Bonuses().Count(), 3);
    const Ref<GeneratorBonusModel> first = service->GetBonus("A_0");
    const Ref<GeneratorBonusModel> second = service->GetBonus("B_1");

    EXPECT_EQ(first->Scope(), eBonusScope::GLOBAL);
    EXPECT_FALSE(second->IsBonusActive());
    EXPECT_EQ(second->ValueNextLevel(), 5);

    ride->level = 2;
    EXPECT_TRUE(second->IsBonusActive());
    EXPECT_EQ(second->Scope(), eBonusScope::LOCAL);
    EXPECT_EQ(second->LocalOwner(), "2");

    ride->level = 9;
    EXPECT_EQ(first->Value(), 3);
    ride->isActive = false;
    EXPECT_FALSE(first->IsBonusActive());
}

} // namespace
