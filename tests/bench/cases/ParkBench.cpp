// The real game, measured against the limits in docs/speed.md.

#include "bench/cases/ParkBench.h"

#include "bench/cases/BusyPark.h"
#include "engine/core/Time.h"
#include "engine/render/Renderer.h"
#include "engine/ui/controls/ScrollRect.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/server/ServerTimeController.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "game/park/visitors/people/PeopleSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "platform/device/Preferences.h"
#include "platform/window/OffscreenContext.h"
#include "support/MenuOpenings.h"
#include "support/TemporaryFolder.h"

#include <GLES3/gl3.h>
#include <benchmark/benchmark.h>
#include <malloc.h>
#include <unistd.h>

#include <chrono>
#include <fstream>

using namespace game;
using bench::BusyPark;
using bench::Service;

namespace {

constexpr int AbsenceSeconds = 30 * 24 * 3600;
constexpr const char* Minigames[] = {"DUCKS", "PIRATES", "PACHINKO"};
constexpr int DrawnFrames = 120;
constexpr double BytesPerMegabyte = 1024 * 1024;

// Measures real time, while the game itself runs on a stepped clock. The steady clock cannot jump
// when the system time is changed.
template <class Work>
double SecondsFor(Work work) {
    const auto start = std::chrono::steady_clock::now();
    work();
    return std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count();
}

/// Replaces those who have left with visitors on foot, as the buses bring them.
void TopUpVisitors(int count) {
    PeopleSystem& people = Service<PeopleSystem>();
    // Only adds: a crowd already above `count` stays as it is. If no visitor can be created it
    // returns quietly, so the crowd may stay smaller than asked.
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

// Times single engine steps while the crowd is held at a given size. The visitors are topped up
// outside the timed part, so their creation does not count towards the frame.
void FrameWithoutDrawing(benchmark::State& state) {
    constexpr int WarmUpSeconds = 60;
    const int visitors = ToInt(state.range(0));
    BusyPark park;
    PeopleSystem& people = Service<PeopleSystem>();

    // A full car park brings more than the smaller crowd, which must first thin out.
    if (people.ActivePeopleCount() > visitors) {
        Service<MarketSystem>().DisableCarSpawn();
        // With no new cars coming the crowd shrinks as visitors leave. The wait is limited to 10 *
        // 60 = 600 seconds.
        park->WaitUntil([&] { return people.ActivePeopleCount() <= visitors; }, 10 * WarmUpSeconds);
    }
    for (int second = 1; second <= WarmUpSeconds; ++second) {
        // Lets the crowd grow evenly over a minute instead of arriving at once. For 150 visitors
        // the target is 2 after the first second, 75 after 30 and 150 at the end. The
        // multiplication must come first, because `second / WarmUpSeconds` is 0 in whole numbers
        // until the last round.
        TopUpVisitors(visitors * second / WarmUpSeconds);
        park->Wait(1);
    }

    std::vector<double> frames;
    for (auto _ : state) {
        TopUpVisitors(visitors);
        frames.push_back(SecondsFor([] { Engine::Current().Step(); }));
        state.SetIterationTime(frames.back());
    }
    // Once the times are sorted, a percentile is just an index: of 3600 frames the median is at
    // 1800 and the 99th percentile at 3564. At least one frame must have run.
    std::ranges::sort(frames);
    state.counters["median ms"] = 1000 * frames[frames.size() / 2];
    state.counters["p99 ms"] = 1000 * frames[frames.size() * 99 / 100];
    state.counters["cars parked"] = Service<MarketSystem>().parkingController()->UsedSlots();
}

/// Draws frames of whatever is on the screen, calling `beforeFrame` before each.
void MeasureDrawing(
    benchmark::State& state, const std::function<void()>& beforeFrame = [] {}) {
    // OpenGL calls need a current context, so this comes before the renderer is made.
    platform::OffscreenContext::Require();
    Renderer renderer;
    renderer.SetSmoothEdges(state.range(0) != 0);
    renderer.TakePicture();
    for (auto _ : state) {
        beforeFrame();
        Engine::Current().Step();
        renderer.DrawFrame();
        // Blocks until the GPU has finished the picture. Without it the time would cover the
        // handing over of the commands, but not all of the drawing.
        glFinish();
    }
    state.counters["draw calls"] = renderer.Stats().drawCalls;
    state.counters["triangles"] = renderer.Stats().triangles;
}

void DrawnFrame(benchmark::State& state) {
    BusyPark park;
    // Two minutes of play bring the park into motion. Menus that have opened by then are closed,
    // so that they do not cover the park being measured.
    park->Wait(120);
    park.CloseMenus();
    MeasureDrawing(state);
    state.counters["visitors"] = Service<PeopleSystem>().ActivePeopleCount();
}

void DrawnGlobe(benchmark::State& state) {
    BusyPark park;
    park.OpenGlobe();
    MeasureDrawing(state);
}

void DrawnMinigame(benchmark::State& state, const char* game) {
    BusyPark park;
    park.OpenMinigame(game);
    park.Press("PlayAgainButton");
    MeasureDrawing(state);
}

void DrawnScrollingShop(benchmark::State& state) {
    BusyPark park;
    park.Press("ShopButton");
    const List<Ref<ScrollRect>> scrollers =
        Service<GalvoraUISystem>().CurrentMenu()->GetNode().GetComponentsInChildren<ScrollRect>();
    // The shop must hold a vertical scroller, because the first one found is used straight away.
    // The two stars lead from the iterator to the Ref and from there to the control.
    ScrollRect& sections = **std::ranges::find_if(scrollers, [](const auto& each) { return each->IsVertical(); });
    float position = 1;
    MeasureDrawing(state, [&] {
        // The position goes from 1 down to 0 in 120 equal steps. Drawn sets the same number of
        // iterations, so the list passes by exactly once in each run.
        position -= 1.0f / DrawnFrames;
        sections.SetVerticalNormalizedPosition(position);
    });
}

/// The stepped clock takes the authored waits out.
void SecondStart(benchmark::State& state) {
    BusyPark park;
    for (auto _ : state) {
        // Quitting is left out of the measured time. The next session uses the same folder and
        // begins one second after the last one ended.
        const double now = park.Quit();
        state.SetIterationTime(SecondsFor([&] { park.Start(now + 1); }));
    }
}

/// The call and the frame after it. The first opening also builds the menu.
void MeasureOpening(benchmark::State& state, drive::Driver& park, const support::MenuOpening& opening) {
    GalvoraUISystem& ui = Service<GalvoraUISystem>();
    const auto openAndClose = [&] {
        // The staged seconds are read on both sides of the opening, and their difference is taken
        // off the result: 50 ms measured with 20 ms staged count as 30 ms.
        const double stagedBefore = support::MenuOpening::StagedSeconds();
        const double seconds = SecondsFor([&] {
            opening.open(ui);
            Engine::Current().Step();
        });
        const double staged = support::MenuOpening::StagedSeconds() - stagedBefore;
        // The wait and the closing below are not timed. The check comes after a second, so a menu
        // that needs a moment to show is not reported as missing.
        park.Wait(1);
        if (!ui.CurrentMenu()) {
            // This marks the benchmark as failed but does not leave the function, so the menus are
            // still hidden afterwards. A failure in the first opening also keeps the loop below
            // from running.
            state.SkipWithError("The menu did not open");
        }
        ui.HideAllMenusInstantly();
        park.Wait(1);
        return seconds - staged;
    };
    // The first opening has a counter of its own and stays outside the loop, so that the building
    // of the menu does not raise the average of the later ones.
    state.counters["first ms"] = 1000 * openAndClose();
    for (auto _ : state) {
        state.SetIterationTime(openAndClose());
    }
}

void OpenMenu(benchmark::State& state, const support::MenuOpening& opening) {
    BusyPark park;
    MeasureOpening(state, *park, opening);
}

/// For the menu that needs a ride under construction: the busy park has none left to build.
void OpenMenuInNewPark(benchmark::State& state, const support::MenuOpening& opening) {
    // Declared before the driver and therefore destroyed after it, so the folder outlives the game
    // that uses it.
    const support::TemporaryFolder folder;
    drive::Driver park({.dataFolder = folder.Path(),
                        .skipsTutorials = true,
                        .seed = 1,
                        .steppedClockStart = BusyPark::Saturday.ToUnixSeconds()});
    park.Ready();
    MeasureOpening(state, park, opening);
}

/// A frame in which one flag changes, beside the 62 kB of others that a long-played park has.
void ChangePreference(benchmark::State& state) {
    const support::TemporaryFolder folder;
    Engine engine({.dataFolder = folder.Path(), .seed = 1, .steppedClockStart = 0});
    for (int flag = 0; flag < 1800; ++flag) {
        // Four digits keep all keys equally long: flag 7 becomes A_FLAG_OF_LIKE_LENGTH_0007.
        platform::Preferences::SetInt(fmt::format("A_FLAG_OF_LIKE_LENGTH_{:04}", flag), flag);
    }
    int value = 0;
    for (auto _ : state) {
        // The value rises each time, so that every frame has a real change to deal with.
        platform::Preferences::SetInt("CHANGED", ++value);
        engine.Step();
    }
}

void WriteSave(benchmark::State& state) {
    BusyPark park;
    for (auto _ : state) {
        // Only the call to Save is timed. What the game does in the second after it is not
        // counted.
        state.SetIterationTime(SecondsFor([] { Service<SaveSystem>().Save(/*forceServerSave=*/true); }));
        park->Wait(1);
    }
}

void CatchUpThirtyDays(benchmark::State& state) {
    BusyPark park;
    for (auto _ : state) {
        Service<SaveSystem>().Save();
        // The time must be read before the skip, because it marks the beginning of the absence for
        // which production is worked out below.
        const int left = Service<ServerTimeController>().GetServerTimestamp();
        // Moves the clock on by 30 days, or 2,592,000 seconds. The rounds add up, so after ten of
        // them the park is 300 days further on.
        Engine::Current().SkipTime(AbsenceSeconds);
        // The first step after the absence and both simulations are timed as one piece of work.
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
    // On Linux this file counts in pages, with the total size first and the resident size second;
    // the first number is read only to get past it. With pages of 4096 bytes, 25600 resident pages
    // make 100 MB. If the file cannot be read, the answer is 0.
    std::ifstream("/proc/self/statm") >> size >> residentPages;
    return residentPages * static_cast<double>(sysconf(_SC_PAGESIZE)) / BytesPerMegabyte;
}

double HeapMegabytes() {
    // Counts the bytes that malloc has handed out and not got back. Memory it merely keeps for
    // reuse is left out, unlike in the resident size.
    return static_cast<double>(mallinfo2().uordblks) / BytesPerMegabyte;
}

/// It runs first, because the resident size counts whatever the process has drawn before.
void MemoryOverRounds(benchmark::State& state) {
    BusyPark park;
    Service<RestartManager>().EnableRestart(); // Until then no journey begins.
    state.counters["busy MB"] = ResidentMegabytes();
    const auto playRound = [&] {
        park.VisitEvent();
        park.OpenGlobe();
        park.CloseMenus();
        for (const char* game : Minigames) {
            park.OpenMinigame(game);
            park.Press("ExitButton");
            park.CloseMenus();
        }
        // Every round ends in a restarted park, so the heap is compared at the same point of play
        // each time.
        Service<RestartManager>().Restart();
        park.WaitOutTransition();
        park->Ready();
    };
    // One round runs before the first reading, so that whatever is loaded once and then kept does
    // not count as growth. After that the counter shows what the measured rounds together have
    // added.
    playRound();
    const double heapBefore = HeapMegabytes();
    for (auto _ : state) {
        playRound();
    }
    state.counters["heap growth MB"] = HeapMegabytes() - heapBefore;
    state.counters["last MB"] = ResidentMegabytes();
}

// Manual time means that the result comes from SetIterationTime alone, so this suits only
// benchmarks that call it in every iteration.
void InMilliseconds(benchmark::internal::Benchmark* benchmark) {
    benchmark->Unit(benchmark::kMillisecond)->UseManualTime()->Iterations(10);
}

// Runs each benchmark without and with smooth edges, which MeasureDrawing reads as
// `state.range(0)`. Real time is used because the wait for the GPU takes hardly any processor time
// and would otherwise be missing.
void Drawn(benchmark::internal::Benchmark* benchmark) {
    benchmark->ArgName("smooth")->Arg(0)->Arg(1)->Unit(benchmark::kMillisecond)->UseRealTime()->Iterations(DrawnFrames);
}

// Benchmarks run in the order they are registered, so this one must stay above the others.
BENCHMARK(MemoryOverRounds)->Unit(benchmark::kMillisecond)->Iterations(10);
BENCHMARK(FrameWithoutDrawing)
    ->ArgName("visitors")
    ->Arg(150)
    ->Arg(1500)
    ->Unit(benchmark::kMillisecond)
    ->UseManualTime()
    ->Iterations(3600);
BENCHMARK(SecondStart)->Apply(InMilliseconds);
BENCHMARK(ChangePreference)->Unit(benchmark::kMillisecond)->Iterations(100);
BENCHMARK(WriteSave)->Apply(InMilliseconds);
BENCHMARK(CatchUpThirtyDays)->Apply(InMilliseconds);
BENCHMARK(DrawnFrame)->Apply(Drawn);
BENCHMARK(DrawnGlobe)->Apply(Drawn);
BENCHMARK_CAPTURE(DrawnMinigame, ducks, Minigames[0])->Apply(Drawn);
BENCHMARK_CAPTURE(DrawnMinigame, pirates, Minigames[1])->Apply(Drawn);
BENCHMARK_CAPTURE(DrawnMinigame, pachinko, Minigames[2])->Apply(Drawn);
BENCHMARK(DrawnScrollingShop)->Apply(Drawn);

} // namespace

void bench::RegisterMenuOpenings() {
    for (const support::MenuOpening& opening : support::MenuOpening::All()) {
        constexpr int OpeningsDuringConstruction = 5;
        const std::string name = "OpenMenu/" + opening.name;
        if (opening.name == "CompleteBuildingRidesMenu") {
            // Iterations must come after Apply, because InMilliseconds sets 10 and the later call
            // replaces it with 5.
            benchmark::RegisterBenchmark(name.c_str(), OpenMenuInNewPark, opening)
                ->Apply(InMilliseconds)
                ->Iterations(OpeningsDuringConstruction);
        } else {
            benchmark::RegisterBenchmark(name.c_str(), OpenMenu, opening)->Apply(InMilliseconds);
        }
    }
}
