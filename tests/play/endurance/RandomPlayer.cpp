/*
 * Plays the game through a Driver with random touches, drags, back keys and absences, and
 * remembers what it did and saw. Act is one step: now and then a gift, then one input, a pause and
 * a look at the open menus and the park. ReturnToPark works towards a goal instead, trying ways
 * out until Obstacle has nothing left to name. Every input is noted before it is made, so
 * RecentInputs can tell what led to a failure, while Summary reports how much of the game was
 * reached.
 */
#include "play/endurance/RandomPlayer.h"

#include "drive/library/ParkProbe.h"
#include "engine/core/Content.h"
#include "engine/core/Text.h"
#include "engine/core/Time.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/ResourceCalls.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/season_pass/ISeasonPassEventController.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/selection/SelectSystem.h"
#include "game/ui/menus/MarketMenu.h"
#include "platform/kits/KitScreens.h"

#include <fmt/ranges.h>

namespace support {

using namespace game;
using drive::Driver;
using drive::ParkProbe;
using drive::Target;

namespace {

constexpr int InputsBetweenGifts = 60;
constexpr int NotesRemembered = 60;
constexpr int MostTriesToLeave = 400;
// With 400 tries, ReturnToPark waits for up to 300 seconds in all before it gives up.
constexpr double SecondsBetweenTries = 0.75;

/// Mostly the player is faster than the menus' animations.
constexpr std::array PauseSeconds{0.0, 0.0, 0.0, 0.05, 0.1, 0.3, 0.3, 0.6};

/// From a glance at a message to a month, on both sides of the times for a restart and a welcome back.
constexpr std::array AbsenceSeconds{1.0, 5.0, 30.0, 59.0, 61.0, 125.0, 3600.0, 86'400.0, 30 * 86'400.0};

/// Takes the first ride as far as it goes, which is what an evolution or the next island asks for.
void LevelFirstRide(MarketSystem& market) {
    const GeneratorModelBase& ride = *market.FindModel(market.CurrentIslandModel()->staticModel->generators.First());
    // Asks for exactly the missing levels: a ride at 7 of 10 gets 3. One at its highest level is
    // left alone.
    if (ride.Level() < ride.MaxLevel()) {
        market.TryToLevelUpGenerator(ride.id, true, true, 0, ride.MaxLevel() - ride.Level());
    }
}

// Gems are requested by a call to the server, unlike the money and points in ReceiveGift, which go
// straight to the currencies.
void GiveGems(int amount) {
    const Ref<CallAddPremium> call = ParkProbe::Service<CallFactory>()->Create<CallAddPremium>();
    call->SetCurrency("gems");
    call->SetAmount(amount);
    call->Call({});
}

} // namespace

void RandomPlayer::Act(Driver& game) {
    // The count rises even when no gift can be given. If the park is not playable at input 60, the
    // next chance is input 120.
    if (++_inputs % InputsBetweenGifts == 0 && ParkProbe::IsPlayable()) {
        ReceiveGift();
    }
    MakeInput(game);
    // Repeated entries in the table are weights: three of its eight are zero.
    game.Wait(PauseSeconds[Below(PauseSeconds.size())]);
    LookAround(game);
}

void RandomPlayer::MakeInput(Driver& game) {
    // One draw is compared with rising limits, so the share of a branch is the gap to the limit
    // before it: 30 percent for the least touched controls, 25 for any control, and down to 1 for
    // an absence.
    const int percent = Below(100);
    if (game.Hand() && Below(3) == 0) {
        Note("follows the hand");
        game.Tap(*game.Hand());
    } else if (percent < 30) {
        TouchOneOf(game, LeastTouched(game.Controls()));
    } else if (percent < 55) {
        TouchOneOf(game, game.Controls());
    } else if (percent < 72) {
        const List<Target> objects = game.Objects();
        TouchOneOf(game, objects.IsEmpty() ? game.Controls() : objects);
    } else if (percent < 80) {
        TouchOneOf(game, {});
    } else if (percent < 90) {
        Note("drag");
        // Drawn in a statement of its own, because the order in which arguments are evaluated is
        // not fixed, and the two ends could change places.
        const Vec2 from = AnyPoint();
        game.Drag(from, AnyPoint());
    } else if (percent < 99) {
        // In the park the back key asks whether to quit, and too many relaunches would leave no time to play.
        if (game.Menus().IsEmpty() && Below(10) > 0) {
            return TouchOneOf(game, game.Objects());
        }
        Note("back");
        game.Back();
    } else {
        const double seconds =
            Below(2) == 0 ? AbsenceSeconds[Below(AbsenceSeconds.size())] : SecondsUntilShortlyBeforeADeadline();
        Note(fmt::format("away {}", seconds));
        game.Away(seconds);
    }
}

/// So that events, sales and seasons begin and end under whatever menu is open by then.
double RandomPlayer::SecondsUntilShortlyBeforeADeadline() {
    constexpr int Day = 86'400;
    constexpr int MostSecondsEarly = 25;
    // Seconds to the next midnight in UTC: at 90,000 the remainder is 3,600, which leaves 82,800.
    // This entry is there even without a park, so the draw below has something to choose from.
    List<int> deadlines{Day - FloorToInt(Time::UnixNow()) % Day};
    if (ParkProbe::IsPlayable()) {
        if (const Ref<RotatingEventBaseController> event =
                ParkProbe::Service<RotatingEventsService>()->eventController()) {
            deadlines.Add(event->timestampToShow());
        }
        if (const auto pass = ParkProbe::Service<ISeasonPassEventSystem>()->GetCurrentSeasonPass()) {
            deadlines.Add(pass->GetTimeLeftActive());
        }
    }
    // Comes back 0 to 24 seconds early. A deadline 10 seconds away could give -14, which is raised
    // to 1.
    return std::max(deadlines[Below(deadlines.Count())] - Below(MostSecondsEarly), 1);
}

// Keeps all targets that share the lowest count: of 3, 1 and 1 the last two remain. This leads the
// player to controls it has neglected. An empty list stays empty, and TouchOneOf then touches
// anywhere.
List<Target> RandomPlayer::LeastTouched(const List<Target>& targets) {
    int fewest = std::numeric_limits<int>::max();
    for (const Target& target : targets) {
        fewest = std::min(fewest, _touchesByPath[target.path]);
    }
    return targets.Where([&](const Target& target) { return _touchesByPath[target.path] == fewest; });
}

/// Without a target, the touch lands anywhere.
void RandomPlayer::TouchOneOf(Driver& game, const List<Target>& targets) {
    const Target target =
        targets.IsEmpty() ? Target{.path = "anywhere", .point = AnyPoint()} : targets[Below(targets.Count())];
    // Counted by path, so a control keeps its count when it moves or its menu opens again.
    ++_touchesByPath[target.path];
    const bool holds = Below(12) == 0;
    Note(fmt::format("{} {} {} ({})", holds ? "hold" : "tap", target.point.x, target.point.y, target.path));
    holds ? game.Hold(target.point, 1.5) : game.Tap(target.point);
}

Vec2 RandomPlayer::AnyPoint() {
    return {Below(Screen::Width()), Below(Screen::Height())};
}

// Needs a playable park, which Act checks before, as the services are used without a test for
// null. Of ten draws, five give money, two points, one gems and two a ride's levels.
void RandomPlayer::ReceiveGift() {
    MarketSystem& market = *ParkProbe::Service<MarketSystem>();
    ICurrenciesSystem& currencies = *ParkProbe::Service<ICurrenciesSystem>();
    const int gift = Below(10);
    Note(fmt::format("gift {}", gift));
    if (gift < 5) {
        // From 10^3 to 10^17, so that both cheap and very dear things come within reach.
        currencies.Add("money", std::pow(10.0, 3 + Below(15)), {"TEST"});
    } else if (gift < 7) {
        currencies.Add("discovery_points", 10'000, {"TEST"});
    } else if (gift < 8) {
        GiveGems(500);
    } else {
        LevelFirstRide(market);
    }
}

// Also returns true when the game has quit, so success does not promise a park that is still
// running.
bool RandomPlayer::ReturnToPark(Driver& game) {
    for (int tries = 0; tries < MostTriesToLeave && !game.HasQuit() && !Obstacle(game).empty(); ++tries) {
        // The back key leaves most menus. The others have a button, and the waiting popup must go by itself.
        const List<std::string> menus = game.Menus();
        const bool canLeave = !menus.IsEmpty() && menus.First() != "WaitingServerResponsePopup";
        const bool mayTouch = canLeave && menus.First() != "DailyPrizesMenu"; // That would claim a prize by chance.
        if (game.Hand()) {
            Note("follows the hand");
            game.Tap(*game.Hand());
        } else if (game.CanTap("NickInput")) {
            game.Type("Marta");
            // The touch after typing is random, so it may take several tries to hit the button
            // that confirms the name.
            TouchOneOf(game, game.Controls());
        } else if (tries % 4 == 3 && (mayTouch || platform::IsGameCoveredByKit())) {
            // Tries 3, 7, 11 and so on touch a control instead of going back, which gets past
            // menus that ignore the back key.
            TouchOneOf(game, game.Controls());
        } else if (canLeave) {
            Note("back");
            game.Back();
        }
        // Waits even if nothing was done, which is how loading and the waiting popup get time to
        // end.
        game.Wait(SecondsBetweenTries);
    }
    return game.HasQuit() || Obstacle(game).empty();
}

// An empty text means that the park can be played. The order matters: services are asked for only
// after IsPlayable has confirmed the park.
std::string RandomPlayer::Obstacle(const Driver& game) {
    if (!game.Menus().IsEmpty()) {
        return "Still open: " + Join(game.Menus(), ", ");
    }
    if (!ParkProbe::IsPlayable()) {
        return "The park has not loaded";
    }
    if (!ParkProbe::Tutorial().empty()) {
        return "Still playing: " + ParkProbe::Tutorial();
    }
    const GameplaySystem& gameplay = *ParkProbe::Service<GameplaySystem>();
    if (!gameplay.IsRunning() || gameplay.IsChangingIsland()) {
        return gameplay.IsRunning() ? "The journey has not ended" : "The park is paused";
    }
    if (!ParkProbe::Service<SelectSystem>()->IsAcceptingTaps()) {
        return "The park takes no taps";
    }
    const bool showsHud = game.Controls().Any([](const Target& control) { return Contains(control.path, "MainMenu"); });
    return showsHud ? "" : "The HUD cannot be touched";
}

// Acts on one draw in three, and takes the next step that is open: evolutions up to the last, then
// the next island, then a journey to any park from 0 to the highest, which may be the current one.
void RandomPlayer::MaybeMoveOn() {
    MarketSystem& market = *ParkProbe::Service<MarketSystem>();
    const IslandModel& island = *market.CurrentIslandModel();
    const std::string nextIsland = market.GetIslandParkId(market.CurrentParkIndex() + 1);
    if (Below(3) > 0 || market.IsCurrentIslandEventIsland()) {
        return;
    }
    Note("moves on");
    if (!island.LastEvolutionReached()) {
        market.BuyEvolution(island.evolution + 1, /*forceBuy=*/true);
    } else if (!market.HasReachedIsland(nextIsland)) {
        market.PayIslandUnlockCost(nextIsland, /*forceBuy=*/true);
    } else {
        market.ChangeIsland(market.GetIslandParkId(Below(market.MaxIslandPark() + 1)), /*sameSession=*/true);
    }
}

void RandomPlayer::LookAround(const Driver& game) {
    Note(fmt::format("  -> [{}]", Join(game.Menus(), ", ")));
    for (const std::string& menu : game.Menus()) {
        _menusSeen.insert(menu);
    }
    // The state may lack an island, and then no park is recorded.
    if (const Json state = game.State(); state.Has("island")) {
        _parksSeen.insert(fmt::format("{} {}", state["island"].AsText(), state["evolution"].AsInt()));
    }
}

void RandomPlayer::Note(std::string input) {
    _recentInputs.Add(std::move(input));
    if (_recentInputs.Count() > NotesRemembered) {
        _recentInputs.RemoveAt(0);
    }
}

std::string RandomPlayer::RecentInputs() const {
    return fmt::format("Up to input {}:\n  {}", _inputs, Join(_recentInputs, "\n  "));
}

std::string RandomPlayer::Summary() const {
    return fmt::format("{} inputs; parks: {}; {} menus; never seen: {}", _inputs, fmt::join(_parksSeen, ", "),
                       _menusSeen.size(), Join(MenusNeverSeen(), ", "));
}

// Compares the names of menu types with those of prefab files, and leaves out a type without a
// prefab of its name, so that the list holds menus that have a layout to show.
List<std::string> RandomPlayer::MenusNeverSeen() const {
    std::set<std::string> prefabs;
    for (const std::string& file : Content::Files("prefabs", ".xml")) {
        prefabs.insert(std::filesystem::path(file).stem());
    }
    List<std::string> menus;
    for (const TypeInfo* type : TypeInfo::All()) {
        if (type->Is(typeid(MarketMenu)) && prefabs.contains(type->name) && !_menusSeen.contains(type->name)) {
            menus.Add(type->name);
        }
    }
    return menus;
}

} // namespace support
