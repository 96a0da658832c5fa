#pragma once

#include "game/features/quests/MarketQuestStaticModel.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/quests/ISeasonPassQuestsService.h"
#include "game/park/market/MarketSystem.h"
#include "support/FirstSession.h"
#include "support/StoreTest.h"

namespace support {

/// The fixture of tests that need a season pass.
class SeasonPassTest : public StoreTest {
protected:
    static constexpr int Day = 86400;

    static engine::Ref<game::ISeasonPassEventController> Pass() {
        return Service<game::ISeasonPassEventSystem>()->GetCurrentSeasonPass();
    }
    static int Points() { return Pass()->Model()->SeasonPassPoints; }
    static game::SeasonPassQuestSlot& Slot(int index) {
        return *Service<game::ISeasonPassQuestsService>()->QuestSlots()[index];
    }

    static engine::List<std::string> SlottedQuests() {
        return Service<game::ISeasonPassQuestsService>()->QuestSlots().Select(
            [](const auto& slot) { return slot->QuestId(); });
    }

    /// Takes a new park past its first evolution, where the passes begin.
    void LaunchWithPass() {
        Launch();
        Service<game::MarketSystem>()->CurrentIslandModel()->evolution = 1;
        Relaunch();
        AwaitPass();
    }

    void AwaitPass() {
        MoveFirstSessionBack();
        const auto isReady = [] { return Pass() && !SlottedQuests().IsEmpty() && !SlottedQuests().Contains(""); };
        ASSERT_TRUE(player->WaitUntil(isReady, 45));
        player->Wait(1.5);
        CloseMenus();
    }

    /// Ends the run without the save of a quit.
    void CrashFor(double seconds) {
        options.steppedClockStart = engine::Time::UnixNow() + seconds;
        player.reset();
    }

    /// Events and offers may greet the player at any time.
    void CloseMenus() {
        PlayTest::CloseMenus();
        if (!player->Menus().IsEmpty()) { // A carnival's end cannot be left with the back key.
            Service<game::GalvoraUISystem>()->HideAllMenusInstantly();
            player->Wait(1.5);
        }
    }

    static void CompleteQuest(int slot) {
        const game::MarketQuestStaticModel& quest = *Slot(slot).StaticModel;
        Service<game::MarketSystem>()->AddToStatistic(quest.GetParameter(0), quest.GetTargetValueDouble(0));
        Service<game::MarketQuestSystem>()->RefreshActiveQuestsProgress();
    }
};

} // namespace support
