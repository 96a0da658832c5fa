/*
 * Checks the tutorial hand on the screen and the one in the park: where it comes to rest, and that
 * its callbacks run once. The waits are cut to the length of its moves, so a change of those times
 * upsets the counts.
 */
#include "engine/scene/Assets.h"
#include "engine/ui/RectTransform.h"
#include "game/features/tutorials/pointers/ScreenPointerService.h"
#include "game/features/tutorials/pointers/WorldPointerService.h"
#include "support/PlayTest.h"

namespace game {
namespace {

class Pointers : public support::PlayTest {
protected:
    void SetUp() override {
        Launch();
        player->Wait(1);
    }

    Action<> Count() {
        return Unowned([this] { ++calls; });
    }
    static Node& Named(const std::string& name) { return *Scenes::FindNode(name); }
    static Vec2 ScreenHand() { return Named("ScreenPointer").Find("Hand")->Position(); }

    int calls = 0;
};

TEST_F(Pointers, TheHandLeavesOneButtonForTheNextAndAShowOverrulesAHide) {
    IScreenPointerService& hand = *Service<IScreenPointerService>();
    const auto pointAt = [&](const char* name) {
        hand.ShowScreenPointer(Named(name).GetComponent<RectTransform>(), Vec2(0), false, false, Count());
    };
    pointAt("SettingsButton");
    player->Wait(0.5);
    EXPECT_TRUE(player->CanTap("SettingsButton"));

    pointAt("ManagementButton");
    player->Wait(0.3);
    // Still the call of the first hand, as the second is on its way. Its own call comes within the
    // next 0.3 seconds.
    EXPECT_EQ(calls, 1);
    player->Wait(0.3);
    EXPECT_EQ(calls, 2);
    EXPECT_LT(glm::distance(ScreenHand(), Vec2(Named("ManagementButton").Position())), 1);

    hand.HideScreenPointer(false);
    // Follows the hide at once. A hide that still ran to its end would take away the new hand or
    // its callback.
    hand.ShowPointerAcross({100, 400}, {400, 500}, Count());
    player->Wait(5);
    EXPECT_LT(glm::distance(ScreenHand(), Vec2(400, 500)), 1);
    EXPECT_EQ(calls, 3);
}

TEST_F(Pointers, TheHandInTheParkFollowsItsObjectUntilThatIsGone) {
    const Ref<Node> walker = Instantiate(*Assets::ParsePrefab("<Node/>"));
    Service<IWorldPointerService>()->ShowWorldPointer(*walker, Vec3(0), Count());
    player->Wait(0.5);
    const Node& hand = Named("WorldPointer");
    walker->SetPosition({8, 0, 3});
    player->Wait(0.6);
    EXPECT_EQ(calls, 1);

    // Destroyed before the hide, so that the hand has to leave from the last place it knew.
    DestroyNow(*walker);
    Service<IWorldPointerService>()->HideWorldPointer(false, Count());
    player->Wait(1.1);
    // It ends one unit away from the walker's last place, not back at the origin.
    EXPECT_NEAR(glm::distance(hand.Position(), Vec3(8, 0, 3)), 1, 0.01);
    EXPECT_FALSE(hand.IsActiveSelf());
    EXPECT_EQ(calls, 2);
}

} // namespace
} // namespace game
