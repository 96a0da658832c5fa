// Workers, and operations that are not paid for.

#include "game/base/buildings/selfcheck/BuildingsUnitTests.h"

namespace game::buildings::test {

namespace {

constexpr const char* Id = "Test_Building_01";
constexpr const char* Annex = "ANNEX";

} // namespace

// Gives the tavern a level 0 for 100 wood that takes 10, a level 1 for 200 wood that takes 20, and
// the need for a builder. Each case calls it first, and those that put up a second tavern pass a
// limit of 2.
void UnitTests::MakeTavernNeedBuilder(int limit) {
    SetTavernLevel(0, {.duration = 10, .limit = limit}, {"wood", 100});
    SetTavernLevel(1, {.duration = 20, .limit = limit}, {"wood", 200});
    Template(Tavern).worker_required = "builder";
}

// The wood is spent for good, but the builder is only lent: the count goes from 1 to 0 on Create
// and back to 1 on FinishBuild.
void UnitTests::testWorkerRequiredForCreate() {
    MakeTavernNeedBuilder();
    Hold({{"wood", 100}, {"builder", 1}});

    assertTrue(controller->Create(Id, Tavern));
    assertHolds({{"wood", 0}, {"builder", 0}});
    controller->UpdateTime(10);
    assertTrue(controller->FinishBuild(Id));
    assertHolds({{"wood", 0}, {"builder", 1}});
}

// The wood would suffice, so the missing builder alone causes the refusal. A refused Create must
// not have taken any of the 100 wood.
void UnitTests::testWorkerRequiredForCreateFail() {
    MakeTavernNeedBuilder();
    Hold({{"wood", 100}, {"builder", 0}});

    assertFalse(controller->Create(Id, Tavern));
    assertHolds({{"wood", 100}, {"builder", 0}});
}

// Creating at once is paid in gems instead of wood: both gems go, the 100 wood stay, and the
// builder is free afterwards.
void UnitTests::testWorkerRequiredForCreateInstant() {
    MakeTavernNeedBuilder();
    Hold({{"wood", 100}, {"gems", 2}, {"builder", 1}});

    assertTrue(controller->CreateInstantly(Id, Tavern));
    assertHolds({{"wood", 100}, {"gems", 0}, {"builder", 1}});
}

// The same purchase with no builder at all: it must still succeed, as nothing is left under
// construction that would occupy one.
void UnitTests::testWorkerNotRequiredForCreateInstant() {
    MakeTavernNeedBuilder();
    Hold({{"wood", 100}, {"gems", 2}, {"builder", 0}});

    assertTrue(controller->CreateInstantly(Id, Tavern));
    assertHolds({{"wood", 100}, {"gems", 0}, {"builder", 0}});
}

// The 300 wood cover both levels exactly: 300 - 100 = 200 after Create, and 200 - 200 = 0 after
// Build. The builder is lent and returned once for each level.
void UnitTests::testWorkerRequiredForBuild() {
    MakeTavernNeedBuilder();
    Hold({{"wood", 300}, {"builder", 1}});

    assertTrue(controller->Create(Id, Tavern));
    assertHolds({{"wood", 200}, {"builder", 0}});
    controller->UpdateTime(10);
    assertTrue(controller->FinishBuild(Id));
    assertHolds({{"wood", 200}, {"builder", 1}});

    assertTrue(controller->Build(Id, 1));
    assertHolds({{"wood", 0}, {"builder", 0}});
    // The times in these cases fit a clock that runs from the start of the case: level 1 begins at
    // 10 and takes 20, so it is due at 30.
    controller->UpdateTime(30);
    assertTrue(controller->FinishBuild(Id));
    assertHolds({{"wood", 0}, {"builder", 1}});
}

void UnitTests::testWorkerRequiredForBuildInstant() {
    MakeTavernNeedBuilder();
    Hold({{"wood", 300}, {"gems", 4}, {"builder", 1}});

    assertTrue(controller->Create(Id, Tavern));
    assertHolds({{"wood", 200}, {"gems", 4}, {"builder", 0}});
    controller->UpdateTime(10);
    assertTrue(controller->FinishBuild(Id));
    assertHolds({{"wood", 200}, {"gems", 4}, {"builder", 1}});

    // Level 1 costs 4 gems this way and leaves the 200 wood alone, which an ordinary Build would
    // have used up.
    assertTrue(controller->BuildInstantly(Id, 1));
    assertHolds({{"wood", 200}, {"gems", 0}, {"builder", 1}});
}

void UnitTests::testWorkerRequiredForFinishInstant() {
    MakeTavernNeedBuilder();
    Hold({{"wood", 300}, {"gems", 1}, {"builder", 1}});

    assertTrue(controller->Create(Id, Tavern));
    assertHolds({{"wood", 200}, {"gems", 1}, {"builder", 0}});
    controller->UpdateTime(10);
    assertTrue(controller->FinishBuild(Id));
    assertHolds({{"wood", 200}, {"gems", 1}, {"builder", 1}});

    assertTrue(controller->Build(Id, 1));
    assertHolds({{"wood", 0}, {"gems", 1}, {"builder", 0}});
    // Level 1 began at 10 and is due at 30, so half of its time is left. The wood was paid when
    // Build began, and the single gem pays for the rest; finishing this way must return the
    // builder too.
    controller->UpdateTime(20);
    assertTrue(controller->FinishBuildInstantly(Id));
    assertHolds({{"wood", 0}, {"gems", 0}, {"builder", 1}});
}

void UnitTests::testFreeCreate() {
    MakeTavernNeedBuilder();
    Hold({{"wood", 300}, {"builder", 1}});

    // The last argument waives the price but not the worker: all 300 wood stay, yet the builder is
    // busy until FinishBuild.
    assertTrue(controller->Create(Id, Tavern, false));
    assertHolds({{"wood", 300}, {"builder", 0}});
    controller->UpdateTime(10);
    assertTrue(controller->FinishBuild(Id));
    assertHolds({{"wood", 300}, {"builder", 1}});
}

void UnitTests::testFreeCreateInstantly() {
    MakeTavernNeedBuilder();
    Hold({{"wood", 300}, {"gems", 2}, {"builder", 1}});

    // Neither the wood nor the 2 gems that this would otherwise cost may be touched.
    assertTrue(controller->CreateInstantly(Id, Tavern, false));
    assertHolds({{"wood", 300}, {"gems", 2}, {"builder", 1}});
}

void UnitTests::testFreeBuild() {
    MakeTavernNeedBuilder();
    Hold({{"wood", 300}, {"gems", 2}, {"builder", 1}});

    // A free instant creation reaches level 0 without moving the clock or the holdings, so the
    // Build below starts at 0 and is due at 20.
    assertTrue(controller->CreateInstantly(Id, Tavern, false));
    assertHolds({{"wood", 300}, {"gems", 2}, {"builder", 1}});

    assertTrue(controller->Build(Id, 1, false));
    assertHolds({{"wood", 300}, {"gems", 2}, {"builder", 0}});
    controller->UpdateTime(20);
    assertTrue(controller->FinishBuild(Id));
    assertHolds({{"wood", 300}, {"gems", 2}, {"builder", 1}});
}

void UnitTests::testFreeBuildInstantly() {
    MakeTavernNeedBuilder();
    Hold({{"wood", 300}, {"gems", 2}, {"builder", 1}});

    assertTrue(controller->CreateInstantly(Id, Tavern, false));
    assertHolds({{"wood", 300}, {"gems", 2}, {"builder", 1}});
    // Needs no time update or FinishBuild in between, because an instantly created tavern already
    // stands at level 0.
    assertTrue(controller->BuildInstantly(Id, 1, false));
    assertHolds({{"wood", 300}, {"gems", 2}, {"builder", 1}});
}

void UnitTests::testCreateInstantlyWhileCreating() {
    MakeTavernNeedBuilder(2);
    Hold({{"wood", 300}, {"gems", 2}, {"builder", 1}});

    assertTrue(controller->Create(Id, Tavern));
    assertHolds({{"builder", 0}});
    // The only builder is still at work on the first tavern, so this succeeds only if an instant
    // creation does not ask for one. The count must stay 0: returning a builder that was never
    // taken would make it 1.
    assertTrue(controller->CreateInstantly(Annex, Tavern));
    assertHolds({{"builder", 0}});
    assertStands(controller->GetData(Annex), 0);
}

void UnitTests::testBuildInstantlyWhileBuilding() {
    MakeTavernNeedBuilder(2);
    Template(Tavern).build_duration[1] = 10;
    // The wood covers two ordinary creations at 100 each and the first tavern's level 1 at 200;
    // the gems are for the Annex's instant level 1.
    Hold({{"wood", 400}, {"gems", 4}, {"builder", 1}});

    assertTrue(controller->Create(Id, Tavern));
    assertHolds({{"builder", 0}});
    controller->UpdateTime(10);
    assertTrue(controller->FinishBuild(Id));
    assertHolds({{"builder", 1}});

    assertTrue(controller->Create(Annex, Tavern));
    assertHolds({{"builder", 0}});
    // A building under construction keeps its last finished level, so a new one shows -1 here, and
    // the first tavern shows 0 further down while its level 1 is under way.
    assertRises(controller->GetData(Annex), -1);
    controller->UpdateTime(20);
    assertTrue(controller->FinishBuild(Annex));
    assertHolds({{"builder", 1}});
    assertStands(controller->GetData(Annex), 0);

    assertTrue(controller->Build(Id, 1));
    assertHolds({{"builder", 0}});
    assertRises(controller->GetData(Id), 0);
    assertTrue(controller->BuildInstantly(Annex, 1));
    assertHolds({{"builder", 0}});
    assertStands(controller->GetData(Annex), 1);
}

void UnitTests::testFreeFinishInstantly() {
    MakeTavernNeedBuilder();
    Hold({{"wood", 300}, {"gems", 2}, {"builder", 1}});

    assertTrue(controller->CreateInstantly(Id, Tavern, false));
    assertHolds({{"wood", 300}, {"gems", 2}, {"builder", 1}});

    assertTrue(controller->Build(Id, 1));
    assertHolds({{"wood", 100}, {"gems", 2}, {"builder", 0}});
    controller->UpdateTime(10);
    // The price is waived for the finish alone: Build has taken its 200 wood, 300 - 200 = 100,
    // while both gems stay. The builder comes back as after a paid finish.
    assertTrue(controller->FinishBuildInstantly(Id, false));
    assertHolds({{"wood", 100}, {"gems", 2}, {"builder", 1}});
}

} // namespace game::buildings::test
