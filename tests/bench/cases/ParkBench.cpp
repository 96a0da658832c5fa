// The real game, measured against the limits in docs/speed.md.

#include "drive/library/ParkProbe.h"
#include "engine/core/Time.h"
#include "engine/render/Renderer.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/server/ServerTimeController.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "game/park/visitors/people/PeopleSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "platform/window/OffscreenContext.h"
#include "support/TemporaryFolder.h"

#include <GLES3/gl3.h>
#include <benchmark/benchmark.h>
#include <malloc.h>
#include <unistd.h>

#include <chrono>
#include <fstream>

using namespace game;

namespace {

constexpr double StartOfClock = 1'800'000'000;
constexpr int AbsenceSeconds = 30 * 24 * 3600;
constexpr double TransitionSeconds = 15;
constexpr double BytesPerMegabyte = 1024 * 1024;
constexpr int BusyRideLevel = 75;

template <class T>
T& Service() {
    return *drive::ParkProbe::ParkContainer().Resolve<T>();
}

template <class Work>
double SecondsFor(Work work) {
    const auto start = std::chrono::steady_clock::now();
    work();
    return std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count();
}

/// The first island at its last evolution, with everything built and a full car park.
class BusyPark {
public:
    BusyPark() {
        Start(StartOfClock);
        Service<MarketSystem>().BuyLastEvolution(/*forceBuy=*/true);
        WaitOutTransition();
        Service<RestartManager>().DisableRestart();
        BuildEverything();
        Service<MarketSystem>().PopulateMarket();
        WaitOutTransition();
    }

    drive::Driver* operator->() const { return _driver.get(); }

    void Start(double now) {
        _driver = std::make_unique<drive::Driver>(app::RunOptions{.dataFolder = _folder.Path(),
                                                                  .variables = {"construction_time=false"},
                                                                  .skipsTutorials = true,
                                                                  .seed = 1,
                                                                  .steppedClockStart = now});
        _driver->Ready();
    }

    /// Answers the time on the game's clock.
    double Quit() {
        const double now = Time::UnixNow();
        _driver->Quit();
        _driver.reset();
        return now;
    }

    void WaitOutTransition() {
        _driver->Wait(TransitionSeconds);
        for (int tries = 0; tries < TransitionSeconds && !_driver->Menus().IsEmpty(); ++tries) {
            _driver->Back();
            _driver->Wait(1);
        }
    }

private:
    static void BuildEverything() {
        MarketSystem& market = Service<MarketSystem>();
        Service<ICurrenciesSystem>().Add("money", 1e20, {});
        for (const auto& [zone, generator] : market.CurrentIslandModel()->zones) {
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

    support::TemporaryFolder _folder;
    std::unique_ptr<drive::Driver> _driver;
};

/// Replaces those who have left with visitors on foot, as the buses bring them.
void TopUpVisitors(int count) {
    PeopleSystem& people = Service<PeopleSystem>();
    while (people.ActivePeopleCount() < count) {
        const Ref<IPeopleController> visitor = people.CreateNormalClient();
        if (!visitor) {
            return;
        }
        Service<MarketSystem>().EnterToParking(visitor->GetId(), visitor, visitor->GetModel());
        people.SetInWaitingZone(visitor->GetId());
        visitor->TeleportToWaitZone();
    }
}

void FrameWithoutDrawing(benchmark::State& state) {
    constexpr int WarmUpSeconds = 60;
    const int visitors = ToInt(state.range(0));
    BusyPark park;
    PeopleSystem& people = Service<PeopleSystem>();

    // A full car park brings more than the smaller crowd, which must first thin out.
    if (people.ActivePeopleCount() > visitors) {
        Service<MarketSystem>().DisableCarSpawn();
        park->WaitUntil([&] { return people.ActivePeopleCount() <= visitors; }, 10 * WarmUpSeconds);
    }
    for (int second = 1; second <= WarmUpSeconds; ++second) {
        TopUpVisitors(visitors * second / WarmUpSeconds);
        park->Wait(1);
    }

    std::vector<double> frames;
    for (auto _ : state) {
        TopUpVisitors(visitors);
        frames.push_back(SecondsFor([] { Engine::Current().Step(); }));
        state.SetIterationTime(frames.back());
    }
    std::ranges::sort(frames);
    state.counters["median ms"] = 1000 * frames[frames.size() / 2];
    state.counters["p99 ms"] = 1000 * frames[frames.size() * 99 / 100];
    state.counters["cars parked"] = Service<MarketSystem>().parkingController()->UsedSlots();
}

void DrawnFrame(benchmark::State& state) {
    platform::OffscreenContext::Require();
    BusyPark park;
    park->Wait(120);
    Renderer renderer;
    renderer.SetSmoothEdges(state.range(0) != 0);
    renderer.TakePicture();
    for (auto _ : state) {
        Engine::Current().Step();
        renderer.DrawFrame();
        glFinish();
    }
    state.counters["draw calls"] = renderer.Stats().drawCalls;
    state.counters["triangles"] = renderer.Stats().triangles;
    state.counters["visitors"] = Service<PeopleSystem>().ActivePeopleCount();
}

/// The stepped clock takes the authored waits out.
void SecondStart(benchmark::State& state) {
    BusyPark park;
    for (auto _ : state) {
        const double now = park.Quit();
        state.SetIterationTime(SecondsFor([&] { park.Start(now + 1); }));
    }
}

/// The call and the frame after it. The first opening also builds the menu.
void OpenMenu(benchmark::State& state, void (*open)(GalvoraUISystem& ui)) {
    BusyPark park;
    std::optional<double> first;
    for (auto _ : state) {
        const double seconds = SecondsFor([&] {
            open(Service<GalvoraUISystem>());
            Engine::Current().Step();
        });
        state.SetIterationTime(seconds);
        first = first.value_or(seconds);
        park->Wait(1);
        if (park->Menus().IsEmpty()) {
            state.SkipWithError("The menu did not open");
            break;
        }
        park->Back();
        park->Wait(1);
    }
    state.counters["first ms"] = 1000 * first.value_or(0);
}

void ShowRide(GalvoraUISystem& ui) {
    ui.ShowRideMenu(*Service<MarketSystem>().FindModel("FERRIS_WHEEL"));
}

void ShowOffice(GalvoraUISystem& ui) {
    ui.ShowOfficeManagerMenu(eOfficeManagerTab::Buildings);
}

void WriteSave(benchmark::State& state) {
    BusyPark park;
    for (auto _ : state) {
        state.SetIterationTime(SecondsFor([] { Service<SaveSystem>().Save(/*forceServerSave=*/true); }));
        park->Wait(1);
    }
}

void CatchUpThirtyDays(benchmark::State& state) {
    BusyPark park;
    for (auto _ : state) {
        Service<SaveSystem>().Save();
        const int left = Service<ServerTimeController>().GetServerTimestamp();
        Engine::Current().SkipTime(AbsenceSeconds);
        state.SetIterationTime(SecondsFor([left] {
            Engine::Current().Step();
            Service<GameplaySystem>().SimulateOffline();
            Service<MarketSystem>().SimulateSegmentedMarketProduction(left, left + AbsenceSeconds,
                                                                      TestABUtils::GetOffilineIncomeGradient());
        }));
    }
}

double ResidentMegabytes() {
    double size = 0;
    double residentPages = 0;
    std::ifstream("/proc/self/statm") >> size >> residentPages;
    return residentPages * static_cast<double>(sysconf(_SC_PAGESIZE)) / BytesPerMegabyte;
}

double HeapMegabytes() {
    return static_cast<double>(mallinfo2().uordblks) / BytesPerMegabyte;
}

/// It runs first, because the resident size counts whatever the process has drawn before.
void MemoryOverEvolutionsAndRestarts(benchmark::State& state) {
    BusyPark park;
    state.counters["busy MB"] = ResidentMegabytes();
    const auto evolveAndRestart = [&] {
        Service<MarketSystem>().BuyLastEvolution(/*forceBuy=*/true);
        park.WaitOutTransition();
        Service<RestartManager>().Restart();
        park.WaitOutTransition();
        park->Ready();
    };
    evolveAndRestart();
    const double heapBefore = HeapMegabytes();
    for (auto _ : state) {
        evolveAndRestart();
    }
    state.counters["heap growth MB"] = HeapMegabytes() - heapBefore;
    state.counters["last MB"] = ResidentMegabytes();
}

void InMilliseconds(benchmark::internal::Benchmark* benchmark) {
    benchmark->Unit(benchmark::kMillisecond)->UseManualTime()->Iterations(10);
}

BENCHMARK(MemoryOverEvolutionsAndRestarts)->Unit(benchmark::kMillisecond)->Iterations(10);
BENCHMARK(FrameWithoutDrawing)
    ->ArgName("visitors")
    ->Arg(150)
    ->Arg(1500)
    ->Unit(benchmark::kMillisecond)
    ->UseManualTime()
    ->Iterations(3600);
BENCHMARK(SecondStart)->Apply(InMilliseconds);
BENCHMARK_CAPTURE(OpenMenu, ride, ShowRide)->Apply(InMilliseconds);
BENCHMARK_CAPTURE(OpenMenu, entrance, [](GalvoraUISystem& ui) { ui.ShowEntryMenu(); })->Apply(InMilliseconds);
BENCHMARK_CAPTURE(OpenMenu, office, ShowOffice)->Apply(InMilliseconds);
BENCHMARK_CAPTURE(OpenMenu, statistics, [](GalvoraUISystem& ui) { ui.ShowStatsMenu(); })->Apply(InMilliseconds);
BENCHMARK_CAPTURE(OpenMenu, settings, [](GalvoraUISystem& ui) { ui.ShowSettingsMenu(); })->Apply(InMilliseconds);
BENCHMARK(WriteSave)->Apply(InMilliseconds);
BENCHMARK(CatchUpThirtyDays)->Apply(InMilliseconds);
BENCHMARK(DrawnFrame)->ArgName("smooth")->Arg(0)->Arg(1)->Unit(benchmark::kMillisecond)->UseRealTime()->Iterations(120);

} // namespace
