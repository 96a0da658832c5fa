#pragma once

#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "support/StoreTest.h"

namespace support {

/// The fixture of tests that play a rotating event. With GALVORA_PICTURES=folder it writes pictures on the way.
class RotatingEventTest : public StoreTest {
protected:
    static constexpr int Hour = 3600;
    static constexpr int Week = 7 * 24 * Hour;

    /// A time away that is too short to start the game over.
    static constexpr int Moment = 40;

    static game::MarketSystem& Market() { return *Service<game::MarketSystem>(); }
    static game::RotatingEventsService& Events() { return *Service<game::RotatingEventsService>(); }
    static game::RotatingEventBaseController& CurrentEvent() { return *Events().eventController(); }
    static game::IRotatingEventQuestsSystem& Quests() { return *Service<game::IRotatingEventQuestsSystem>(); }
    static game::ITokenEntityModel& Tokens(const std::string& ride) {
        return *Service<game::ITokenEntitySystem>()->Get(ride)->Model();
    }
    static double Points() { return CurrentEvent().Progress->CurrentProgress(); }
    static bool IsOnEventIsland() { return Market().IsCurrentIslandEventIsland(); }

    /// Counts what the open quests ask for.
    static void CompleteOpenQuests() {
        for (const auto& quest : Quests().Quests()) {
            if (quest->Model()->IsActive()) {
                const game::RotatingEventQuestData& data = quest->Model()->QuestData();
                Market().AddToStatistic(data.goalParameter, data.goalValue, /*ignoreEvent=*/true);
            }
        }
    }

    void UseOlderMenus() {
        options.variables = {"carnival_revamp=false"};
        _hasOlderMenus = true;
    }

    /// A new game whose park has evolved once, so that the first event is announced.
    void LaunchEvolved() {
        Launch();
        Market().CurrentIslandModel()->evolution = 1;
        Market().SetStatistic("REACH_EVOLUTION_MAIN", 1);
    }

    /// A new game, up to standing on the island of its first event with a nick.
    void Enter() {
        LaunchEvolved();
        Relaunch(Hour + 60);
        Reach(_hasOlderMenus ? "EventButton" : "SeeEventButton");
        ASSERT_NO_FATAL_FAILURE(TravelToTheEvent());
        ASSERT_NO_FATAL_FAILURE(Await("NickMenu"));
        player->Type("Marta");
        Press("ConfirmButton");
        player->Wait(1);
        CloseGreetings();
    }

    /// From the entry popup.
    void TravelToTheEvent() {
        Press("EnterEventButton");
        ASSERT_NO_FATAL_FAILURE(AwaitIsland(/*ofEvent=*/true));
    }

    void AwaitIsland(bool ofEvent) {
        const auto hasArrived = [&] { return drive::ParkProbe::IsPlayable() && IsOnEventIsland() == ofEvent; };
        ASSERT_TRUE(player->WaitUntil(hasArrived, 30));
        player->Wait(2);
    }

    /// Comes back with half a `Moment` of the event left, and nothing open.
    void RelaunchJustBeforeTheFinish() {
        Relaunch(CurrentEvent().timeToFinish() - Moment * 3 / 4);
        CloseGreetings();
        ASSERT_TRUE(Events().isEventActive());
    }

    void CloseGreetings() {
        int tries = 10;
        for (player->Wait(2); !player->Menus().IsEmpty() && tries-- > 0; player->Wait(2)) {
            player->Back();
        }
    }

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

private:
    bool _hasOlderMenus = false;
};

} // namespace support
