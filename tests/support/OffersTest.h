#pragma once

#include "engine/core/calendar/DateTime.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "support/StoreTest.h"

namespace support {

/// The fixture of tests in which offers come up by themselves, on a day of the test's choice.
class OffersTest : public StoreTest {
protected:
    static constexpr int Hour = 3600;

    OffersTest() { showsSales = true; }

    static game::MarketSystem& Market() { return *Service<game::MarketSystem>(); }

    /// Opens, at noon of that day, a park that counts as expanded so many times.
    void LaunchOn(int month, int day, int expansions) {
        options.steppedClockStart = engine::DateTime(2027, month, day, 12, 0, 0).ToUnixSeconds();
        Launch();
        Market().SetStatistic("REACH_EVOLUTION_MAIN", expansions);
        player->Wait(4);
    }

    /// Really expands the park, and starts it again.
    void ExpandTo(int evolution) {
        Market().BuyEvolution(evolution, /*forceBuy=*/true);
        player->Wait(3);
        Relaunch();
        player->Wait(3);
    }

    /// Plays on for that long, and then looks into a menu. As it closes, an offer may open.
    void LookIntoAMenu(double secondsOfPlay = 20) {
        player->Wait(secondsOfPlay);
        Press("StatsButtonWorld");
        player->Back();
        player->Wait(1);
    }

    /// The gems that the pack brought.
    int Buy(const std::string& button) {
        const int gems = Gems();
        Press(button);
        Pay();
        CollectRewards();
        player->Wait(3);
        return Gems() - gems;
    }
};

} // namespace support
