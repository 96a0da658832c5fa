/*
 * Brings a fully built park into being and works its menus the way a player would. The constructor
 * plays two sessions in one data folder: the first forces the last evolution, and the second
 * starts later on the clock, builds everything and populates the market. The other methods then
 * press controls and wait through the driver. Quit leaves no driver behind, so Start must follow
 * it before any of them is used again.
 */
#include "bench/cases/BusyPark.h"

#include "engine/core/Time.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/ui/GalvoraUISystem.h"

using namespace game;

namespace bench {

namespace {

constexpr double SecondsUntilFirstEvent = 3700;
constexpr double TransitionSeconds = 15;
constexpr double SettleSeconds = 1.5;
constexpr int MostTries = 20;
constexpr int BusyRideLevel = 75;

void BuildEverything() {
    MarketSystem& market = Service<MarketSystem>();
    // The money comes first, so that the purchases below do not stop for want of it.
    Service<ICurrenciesSystem>().Add("money", 1e20, {});
    for (const auto& [zone, generator] : market.CurrentIslandModel()->zones) {
        // Ends at level 75 or at the first refusal, so a ride that cannot get that far does not
        // hold up the loop.
        while (generator->Level() < BusyRideLevel && market.TryToLevelUpGenerator(zone)) {
        }
        if (generator->IsAttractionRide()) {
            while (generator->CanBuyEmployees()) {
                market.BuyEmployeeToGenerator(zone);
            }
            while (market.LevelUpResearch(zone)) {
            }
        }
    }
}

} // namespace

const DateTime BusyPark::Saturday(2027, 1, 16, 10, 0, 0);

BusyPark::BusyPark() {
    Start(Saturday.ToUnixSeconds());
    Service<MarketSystem>().BuyLastEvolution(/*forceBuy=*/true);
    WaitOutTransition();
    Service<MarketSystem>().SetStatistic("REACH_EVOLUTION_MAIN",
                                         Service<MarketSystem>().CurrentIslandModel()->evolution);
    // Quit has run by the time Start is entered, since its answer is the argument. The second
    // session opens 3700 seconds, a little over an hour, after the first ended.
    Start(Quit() + SecondsUntilFirstEvent);
    WaitOutTransition();
    // This stays in force after the constructor, so a benchmark that needs a restart must enable
    // it again.
    Service<RestartManager>().DisableRestart();
    BuildEverything();
    Service<MarketSystem>().PopulateMarket();
    WaitOutTransition();
}

void BusyPark::Start(double now) {
    // The new driver is made before the old pointer is let go, so two would exist at once if Quit
    // had not emptied it first.
    _driver =
        std::make_unique<drive::Driver>(app::RunOptions{.dataFolder = _folder.Path(),
                                                        .variables = {"construction_time=false", "SHOW_INTERSTITIAL=0"},
                                                        .skipsTutorials = true,
                                                        .seed = 1,
                                                        .steppedClockStart = now});
    _driver->Ready();
}

double BusyPark::Quit() {
    const double now = Time::UnixNow();
    _driver->Quit();
    _driver.reset();
    return now;
}

void BusyPark::WaitOutTransition() {
    _driver->Wait(TransitionSeconds);
    CloseMenus();
}

void BusyPark::CloseMenus() {
    // Gives up after 20 tries, so that a menu which Back does not close cannot hang the benchmark.
    for (int tries = 0; tries < MostTries && !_driver->Menus().IsEmpty(); ++tries) {
        _driver->Back();
        _driver->Wait(SettleSeconds);
    }
}

void BusyPark::Press(const std::string& control) {
    _driver->WaitUntil([&] { return _driver->CanTap(control); }, TransitionSeconds);
    _driver->Tap(control);
    _driver->Wait(SettleSeconds);
}

void BusyPark::OpenGlobe() {
    Press("WorldEvolutionTrackButton");
    _driver->Wait(SettleSeconds);
}

void BusyPark::OpenMinigame(const std::string& game) {
    Press("ArcadeButton");
    // Looks for the game's button before each drag, so a game already in view needs none. After 20
    // drags it stops looking, and Press below waits once more for the button.
    for (int swipes = 0; swipes < MostTries && !_driver->CanTap(game + "/PlayButton"); ++swipes) {
        _driver->Drag({270, 400}, {270, 220});
        _driver->Wait(SettleSeconds);
    }
    Press(game + "/PlayButton");
    _driver->Wait(SettleSeconds);
}

void BusyPark::VisitEvent() {
    Press("EventButton");
    Press("EnterEventButton");
    _driver->Wait(TransitionSeconds);
    // The name is given only if this menu is open, so the same path serves visits with and without
    // it.
    if (_driver->Menus().Contains("NickMenu")) {
        _driver->Type("Marta");
        Press("ConfirmButton");
    }
    CloseMenus();
    Press("ExitEventButton");
    WaitOutTransition();
}

} // namespace bench
