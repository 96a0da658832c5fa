/*
 * Checks the parking prefabs against the code that relies on them. The bays of each level have to
 * keep their order and place as the park grows, and the car's animation clips have to end exactly
 * where a bay says they do.
 */
#include "engine/animation/Animator.h"
#include "engine/scene/Assets.h"
#include "game/park/visitors/cars/CarAnimatorBinder.h"
#include "game/park/visitors/parking/ParkingVisualModel.h"

#include <gtest/gtest.h>

namespace game {
namespace {

List<Ref<ParkingSlot>> BaysOf(int level) {
    const Ref<Node> layout = Instantiate(Assets::Load<Node>("parking_" + std::to_string(level)));
    return layout->GetComponentsInChildren<ParkingSlot>();
}

TEST(ParkingLayoutTest, EachLevelAddsSixBaysAndMovesNone) {
    const List<Ref<ParkingSlot>> all = BaysOf(9);
    for (int level = 1; level <= 8; ++level) {
        const List<Ref<ParkingSlot>> bays = BaysOf(level);
        // This is an assertion that stops the test, because the indexes below would otherwise run
        // past the full list.
        ASSERT_EQ(bays.Count(), level * 6);
        for (int index = 0; index < bays.Count(); ++index) {
            EXPECT_EQ(bays[index]->ParkedPoint(), all[index]->ParkedPoint());
        }
    }
}

TEST(ParkingLayoutTest, TheCarsAnimatorReachesTheBayOnEitherSideAndComesBack) {
    const List<Ref<ParkingSlot>> bays = BaysOf(2);
    for (const Ref<ParkingSlot>& bay : {bays.First(), bays.Last()}) {
        const Ref<Node> car = Instantiate(Assets::Load<Node>("CarView"))->Find("Car");
        // The car starts out inactive, so its binder is found only with inactive nodes included.
        // Position and callbacks are set before the car is switched on.
        const Ref<CarAnimatorBinder> chassis = car->GetComponentInChildren<CarAnimatorBinder>(Inactive::Include);
        std::string heard;
        chassis->OnParkInFinished = Unowned([&] { heard += "in "; });
        chassis->OnParkOutFinished = Unowned([&] { heard += "out"; });
        car->SetPosition(bay->InPoint());
        car->SetActive(true);

        // The sign tells the animator from which side the car comes in: 1 when the entry point
        // lies to the right of the parked point.
        chassis->Animator->SetFloat("ParkDirection", bay->InPoint().x > bay->ParkedPoint().x ? 1 : -1);
        chassis->Animator->SetTrigger("ParkIn");
        Engine::Current().Run(2);
        // The clip moves the chassis, so its node is measured and not the car's, which was placed
        // at the entry point.
        EXPECT_LT(glm::distance(chassis->GetNode().Position(), bay->ParkedPoint()), 0.01f);

        chassis->Animator->SetTrigger("ParkOut");
        Engine::Current().Run(2);
        EXPECT_LT(glm::distance(chassis->GetNode().Position(), bay->InPoint()), 0.01f);
        EXPECT_EQ(heard, "in out");
    }
}

} // namespace
} // namespace game
