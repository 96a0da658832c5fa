#include "engine/core/Text.h"
#include "game/features/orders/IOrderSystem.h"
#include "support/TutorialTest.h"

namespace game {
namespace {

using enum ETutorial;
using testing::ElementsAre;

class FeatureTutorials : public support::TutorialTest {
protected:
    void Press(const std::string& control) {
        ASSERT_TRUE(player->WaitUntil([&] { return player->CanTap(control); }, 15)) << control;
        player->Tap(control);
        player->Wait(1);
    }

    void CloseMenus() {
        for (int menus = 0; menus < 8 && Playing().empty() && !player->Menus().IsEmpty(); ++menus) {
            player->Back();
            player->Wait(2);
        }
    }
};

TEST_F(FeatureTutorials, TheArcadeAndEachOfItsGamesAreExplained) {
    constexpr int SaturdayNoon = 1745064000;
    options.steppedClockStart = SaturdayNoon;
    options.variables = {"arcade_center_evolution=0"};
    LaunchWithOnly({ArcadeCenter, MinigameDucks, MinigamePachinko, MinigamePirates, MinigameEventPrize});
    player->Wait(5);
    Nudge();
    EXPECT_THAT(FollowAll(), ElementsAre("ArcadeCenter"));
    EXPECT_THAT(player->Menus(), ElementsAre("ArcadeCenterMenu"));

    for (const std::string game : {"Ducks", "Pirates", "Pachinko"}) {
        SCOPED_TRACE(game);
        CloseMenus();
        Press("ArcadeButton");
        const std::string play = ToUpper(game) + "/PlayButton";
        for (int swipe = 0; swipe < 12 && !player->CanTap(play); ++swipe) {
            player->Drag({270, 400}, {270, 220});
            player->Wait(0.5);
        }
        Press(play);
        Press("PlayAgainButton");
        EXPECT_EQ(FollowAll().First(), "Minigame" + game);
        ExpectThePlayerIsFree();
    }

    for (int ball = 0; ball < 60 && !Tutorials().IsCompleted(MinigameEventPrize); ++ball) {
        for (const char* control : {"Drop3/DropButton", "TapArea", "PlayAgainButton"}) {
            if (player->CanTap(control)) {
                player->Tap(control);
            }
        }
        player->Wait(2);
        FollowAll();
    }
    EXPECT_TRUE(Tutorials().IsCompleted(MinigameEventPrize));
    ExpectThePlayerIsFree();
}

TEST_F(FeatureTutorials, TheFirstOrderIsTaken) {
    options.variables = {"orders=true"};
    LaunchWithOnly({Orders});
    Market().BuyEvolution(1, /*forceBuy=*/true);
    AwaitOtherPark();
    SitThroughTheWelcome();
    Nudge();
    EXPECT_THAT(FollowAll(), ElementsAre("Orders"));
    EXPECT_TRUE(Service<IOrderSystem>()->IsAnyOrderInProgress());
    ExpectThePlayerIsFree();
}

} // namespace
} // namespace game
