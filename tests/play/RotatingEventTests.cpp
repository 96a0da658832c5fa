#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/prestige/IPrestigeService.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/features/rotating_events/quests/RotatingEventQuestModel.h"
#include "game/features/rotating_events/ranking/IFakeRankingSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "support/StoreTest.h"

namespace game {
namespace {

constexpr int Hour = 3600;

class RotatingEventPlay : public support::StoreTest {
protected:
    static RotatingEventBaseController& CurrentEvent() { return *Service<RotatingEventsService>()->eventController(); }
    static bool IsOnEventIsland() { return Service<MarketSystem>()->IsCurrentIslandEventIsland(); }

    void Await(const std::string& menu) {
        ASSERT_TRUE(player->WaitUntil([&] { return IsOpen(menu); }, 30)) << menu;
        player->Wait(1);
        Picture(menu);
    }

    /// Closes whatever greets the player until that control can be pressed.
    void Reach(const std::string& control) {
        for (int tries = 0; tries < 12 && !player->CanTap(control); ++tries) {
            player->Wait(1.5);
            if (!player->CanTap(control) && !player->Menus().IsEmpty()) {
                player->Back();
            }
        }
        Press(control);
    }

    void Enter() {
        Launch();
        Service<MarketSystem>()->CurrentIslandModel()->evolution = 1;
        Service<MarketSystem>()->SetStatistic("REACH_EVOLUTION_MAIN", 1);
        Relaunch(Hour + 60);
        Reach("SeeEventButton");
        Await("QuestRotatingEventRevampPopup");
        Press("EnterEventButton");
        player->Wait(10);
        ASSERT_TRUE(IsOnEventIsland());
        player->Type("Marta");
        Press("ConfirmButton");
        player->Wait(2);
        Picture("EventIsland");
    }

    void Picture(const std::string& name) {
        if (const char* folder = std::getenv("GALVORA_PICTURES")) {
            player->Shot(fmt::format("{}/{}.png", folder, name));
        }
    }
};

TEST_F(RotatingEventPlay, QuestsEarnPrizesAndThePassOpensTheSecondTrack) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    for (const auto& quest : Service<IRotatingEventQuestsSystem>()->Quests()) {
        if (quest->Model()->IsActive()) {
            const RotatingEventQuestData& data = quest->Model()->QuestData();
            Service<MarketSystem>()->AddToStatistic(data.goalParameter, data.goalValue, /*ignoreEvent=*/true);
        }
    }
    player->Wait(2);
    Press("ClaimAllQuestsButton");
    player->Wait(3);
    EXPECT_EQ(CurrentEvent().Progress->CurrentProgress(), 36) << "three free quests";

    const int gems = Gems();
    Press("EventPrizeReadyButton");
    player->Wait(2);
    Press("ClaimButtonEventPrize");
    player->Wait(4);
    EXPECT_EQ(Gems(), gems + 5);

    Press("PremiumTicket/TicketButton");
    Press("BuyOfferButton");
    Pay();
    CollectRewards();
    EXPECT_TRUE(CurrentEvent().HasPremiumPass());
    Press("PremiumTicket/TicketButton");
    CollectRewards();
    EXPECT_EQ(Service<ITokenEntitySystem>()->Get("STAR_CAROUSEL")->Model()->Tokens(), 5);
    Press("QuestsTab");
    Picture("HubQuests");
    Press("RankTab");
    Picture("HubRank");

    Relaunch();
    EXPECT_EQ(CurrentEvent().Progress->CurrentProgress(), 36);
    EXPECT_TRUE(CurrentEvent().HasPremiumPass());
}

TEST_F(RotatingEventPlay, APrestigeKeepsThePointsAndTheWinnerChoosesARideAfterARestart) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    CurrentEvent().Progress->SetProgress(20);
    Service<MarketSystem>()->AddMoneyAmount(1e15, "eventQuest", {"TEST"});
    player->Wait(2);
    Press("StellarPrestigeWidgetButton");
    Await("StellarPrestigeRevampMenu");
    Press("PrestigeButton");
    Press("ConfirmPrestigeButton");
    player->Wait(12);
    EXPECT_GT(Service<IPrestigeService>()->GetCurrentPrestigePoints(), 0);
    EXPECT_EQ(CurrentEvent().Progress->CurrentProgress(), 20);

    Relaunch(72 * Hour);
    Reach("SeeRankingButton");
    Await("RotatingEventScoreboardMenu");
    Press("ClaimRankingButton");
    Await("SelectableTokensRewardMenu");
    Press("ChooseRideButton");
    Press("ConfirmRideButton");
    CollectRewards();
    player->Wait(8);
    EXPECT_FALSE(Service<RotatingEventsService>()->HasAnyUnclaimedEvent());
    EXPECT_FALSE(IsOnEventIsland());
    EXPECT_GT(Service<ITokenEntitySystem>()->Get("STAR_CAROUSEL")->Model()->Level() +
                  Service<ITokenEntitySystem>()->Get("STAR_CAROUSEL")->Model()->Tokens(),
              0);
}

TEST_F(RotatingEventPlay, ALegendaryRideIsBuiltFromTheOfficeOnceItsTokensAreWon) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    CurrentEvent().Progress->SetProgress(290);
    player->Wait(2);
    Press("EventPrizeReadyButton");
    player->Wait(2);
    Press("FreeTicket/TicketButton");
    CollectRewards();
    Reach("ExitEventButton");
    player->Wait(10);

    Reach("ManagementButton");
    Press("LegendaryTabButton");
    Press("AssignRideButton");
    player->Wait(8);
    Picture("LegendaryRide");
    EXPECT_TRUE(Service<ITokenGeneratorSlotSystem>()->IsGeneratorActive("STAR_CAROUSEL"));
}

} // namespace
} // namespace game
