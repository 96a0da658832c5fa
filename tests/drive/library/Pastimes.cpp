/*
 * Plays the carnival and the duck game for a bot. The carnival is a list of errands, each pairing
 * a test of the game's state with the button presses that answer it, while the ducks are played in
 * one timed loop by Play. Progress is read from the game's services on each question, not
 * remembered here. Journeys and prestige are confirmed by waiting until the game's state has
 * changed, since a pressed button alone does not prove that anything happened.
 */
#include "drive/library/Pastimes.h"

#include "drive/library/ParkProbe.h"
#include "engine/core/Time.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/ducks/DuckGameController.h"
#include "game/features/minigames/ducks/DucksMinigameController.h"
#include "game/features/prestige/IPrestigeService.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/market/MarketSystem.h"

namespace drive {

using namespace game;

namespace {

constexpr double LongestJourneySeconds = 20;
constexpr double ShotSeconds = 0.4;
constexpr int MostSwipes = 4;

/// A prestige is worth its fresh start once it would multiply the points by this.
constexpr double PrestigeGrowth = 4;
constexpr double FirstPrestigePoints = 10;

// The carnival.

Ref<RotatingEventBaseController> RunningEvent() {
    // Null when no event is active or it cannot be entered, so callers check the result before
    // using it.
    const auto events = ParkProbe::Service<RotatingEventsService>();
    return events->isEventActive() && events->CanEnter() ? events->eventController() : nullptr;
}

bool IsAtTheCarnival() {
    return ParkProbe::Service<MarketSystem>()->IsCurrentIslandEventIsland();
}

bool Travel(BotHands& hands, const List<std::string>& controls) {
    const bool wasThere = IsAtTheCarnival();
    // Arrival means being on the other side than at the start, so the same test serves both
    // directions. IsPlayable comes first, because the market may be missing while the park
    // reloads.
    const auto hasArrived = [&] { return ParkProbe::IsPlayable() && IsAtTheCarnival() != wasThere; };
    return hands.Follow(controls) && hands.Player().WaitUntil(hasArrived, LongestJourneySeconds);
}

bool IsAskedForName() {
    const List<std::string> menus = ParkProbe::OpenMenus();
    // Menus are listed top first, so the name is asked for only when nothing lies over that menu.
    return !menus.IsEmpty() && menus.First() == "NickMenu";
}

bool GiveName(BotHands& hands) {
    hands.Player().Wait(1);
    hands.Player().Type("Robin");
    return hands.Press("ConfirmButton");
}

bool HasEventQuestToClaim() {
    return IsAtTheCarnival() && ParkProbe::Service<IRotatingEventQuestsSystem>()->Quests().Any(
                                    [](const auto& quest) { return quest->CanBeClaimed(); });
}

bool IsPrestigeDue() {
    const auto prestige = ParkProbe::Service<IPrestigeService>();
    // With 20 points the fresh start has to promise 80. With 2 points four times as many would be
    // 8, so the least of 10 applies.
    return IsAtTheCarnival() && prestige->CanApplyPrestige() &&
           prestige->GetPrestigePointsForCurrentMoneyAccumulated() >=
               std::max(prestige->GetCurrentPrestigePoints() * PrestigeGrowth, FirstPrestigePoints);
}

bool Prestige(BotHands& hands) {
    // The reset is done once the park is playable again and the prestige is no longer due. Waiting
    // for the park alone could succeed before the reset has begun.
    return hands.Follow({"StellarPrestigeWidgetButton", "PrestigeButton", "ConfirmPrestigeButton"}) &&
           hands.Player().WaitUntil([] { return ParkProbe::IsPlayable() && !IsPrestigeDue(); }, LongestJourneySeconds);
}

// The ducks.

Ref<IWeekdayEventController> DucksEvent() {
    return ParkProbe::Service<IWeekdayEventsSystem>()->Find("DUCKS_EVENT");
}

bool HasTickets() {
    const auto currencies = ParkProbe::Service<ICurrenciesSystem>();
    // Either kind of ticket will do, so the two amounts are added.
    return currencies->GetAmount("minigames_tickets") + currencies->GetAmount("duck_tickets") > 0;
}

Ref<DuckGameController> DucksInPlay() {
    // Another minigame, or none, gives null here.
    const auto minigame = ParkProbe::Service<IMinigamesSystem>()->PlayingMinigame().As<DucksMinigameController>();
    return minigame ? minigame->DucksGame() : nullptr;
}

/// A covered duck at which the loaded value has not been fired before, if there is one; -1 between two lines.
int ChooseDuck(const DuckGameController& game) {
    // Without a line, without values left or during a pause there is nothing to aim at.
    if (game.Model().gamePaused || !game.CurrentLine() || game.Model().slotsValuesAvailable.IsEmpty()) {
        return -1;
    }
    const int value = game.Model().slotsValuesAvailable.First();
    const auto isCovered = [](const Ref<DuckSlotController>& duck) { return duck->CanBeDiscovered(); };
    // A value fired at the same place in an earlier line is not worth repeating. With 3 loaded,
    // and 3 already tried at the first duck but not at the second, the second is chosen if it is
    // still covered.
    const auto isUntried = [&](const Ref<DuckSlotController>& duck) {
        return isCovered(duck) && !game.CachedLines().Any([&](const auto& line) {
            return line->SlotAt(duck->Model().SlotIndex()).Model().TriedValue() == value;
        });
    };
    const List<Ref<DuckSlotController>>& ducks = game.CurrentLine()->Slots();
    // When the value has been tried at all covered ducks, the first covered one is taken, so that
    // play goes on.
    return ducks.FindIndex(ducks.Any(isUntried) ? std::function(isUntried) : std::function(isCovered));
}

bool EnterDucks(BotHands& hands) {
    Driver& player = hands.Player();
    if (!hands.Follow({"ArcadeButton"})) {
        return false;
    }
    // The button is tried before each drag, so the list is not moved when it is in view already.
    // If it is never reached, the wait below runs out and the result is false.
    for (int swipe = 0; swipe < MostSwipes && !hands.Press("DUCKS/PlayButton"); ++swipe) {
        player.Drag(Vec2(0.5f, 0.45f) * Screen::Size(), Vec2(0.5f, 0.2f) * Screen::Size());
    }
    return player.WaitUntil([] { return static_cast<bool>(DucksInPlay()); }, LongestJourneySeconds);
}

// Needs a duck game in play, which the loop in Play checks just before each call. Reward screens
// go first, and a tap on one uses up the turn.
void TakeShot(Driver& player) {
    if (player.TapFirstOf({"ContinueButton", "OpenButton", "TapArea"})) {
        return;
    }
    const Ref<DuckGameController> game = DucksInPlay();
    // Paying comes up only when the bullets are gone, so a round already paid for is shot to its
    // end.
    if (game->NeedsToPay() && !game->HasBullets()) {
        player.TapFirstOf({"PlayAgainButton"});
    } else if (const int duck = ChooseDuck(*game); duck >= 0) {
        // The index counts from 0 and the nodes from 1, so index 2 is tapped as Duck3.
        player.TapObjectIfThere(fmt::format("Duck{}", duck + 1));
    }
}

} // namespace

// Full progress is not enough, as the rewards must be claimed too. Without a running event the
// answer is false.
bool Carnival::IsFreeTrackFinished() {
    return RunningEvent() && RunningEvent()->Progress->HasReachMaxProgress() &&
           !RunningEvent()->Rewards->HasUnclaimedRewards();
}

double Carnival::Points() {
    return RunningEvent() ? RunningEvent()->Progress->CurrentProgress() : 0;
}

List<std::string> Carnival::PrizesClaimed() {
    List<std::string> prizes;
    if (const Ref<RotatingEventBaseController> event = RunningEvent()) {
        for (const auto& reward : event->Rewards->GetRewards("Free")) {
            if (reward && event->Rewards->IsRewardClaimed(reward->id)) {
                // The number counts the claimed prizes and not their places on the track: with the
                // first and third claimed, they are called prize 1 and prize 2.
                prizes.Add(fmt::format("{} prize {}", event->model->staticModel->id, prizes.Count() + 1));
            }
        }
    }
    return prizes;
}

// Both functions are copied into the errands and asked anew at each test, so they must stay
// callable as long as the list is used. Going there needs both to be true. Going home needs only
// mayTravel, or that the bot is no longer keen, so a mayTravel that stayed true would send a keen
// bot back and forth.
List<Errand> Carnival::Errands(const std::function<bool()>& isKeen, const std::function<bool()>& mayTravel) {
    return {
        {"name", IsAskedForName, GiveName, /*isUrgent=*/true},
        {"event quests", HasEventQuestToClaim, [](BotHands& hands) { return hands.Follow({"ClaimAllQuestsButton"}); }},
        {"event prizes",
         [] { return IsAtTheCarnival() && RunningEvent() && RunningEvent()->Rewards->HasUnclaimedRewards(); },
         [](BotHands& hands) {
             return hands.Follow({"EventPrizeReadyButton", "FreeTicket/TicketButton"});
         }},
        {"prestige", IsPrestigeDue, Prestige},
        {"go home", [=] { return IsAtTheCarnival() && (mayTravel() || !isKeen()); },
         [](BotHands& hands) { return Travel(hands, {"ExitEventButton"}); }},
        {"go to the carnival", [=] { return !IsAtTheCarnival() && RunningEvent() && isKeen() && mayTravel(); },
         [](BotHands& hands) {
             return Travel(hands, {"EventButton", "EnterEventButton"});
         }},
    };
}

bool Ducks::IsTrackFinished() {
    return DucksEvent() && DucksEvent()->HasClaimedAllRewards();
}

double Ducks::Points() {
    return DucksEvent() ? DucksEvent()->Model()->Progress() : 0;
}

bool Ducks::CanBePlayed() {
    // Being at home is checked first, and tickets are needed to begin. Play has a looser rule for
    // going on.
    return !IsAtTheCarnival() && ParkProbe::Service<MarketSystem>()->HasReachedEvolution("MAIN_1") && DucksEvent() &&
           DucksEvent()->IsActive() && !IsTrackFinished() && HasTickets();
}

// False only when the game could not be entered. Stopping before the time is up still counts as
// played.
bool Ducks::Play(BotHands& hands, double seconds) {
    if (!EnterDucks(hands)) {
        return false;
    }
    const double end = Time::UnixNow() + seconds;
    // Without tickets the loop goes on while the game asks for no payment, so the last round is
    // not dropped halfway. The ducks are looked up again each time, because a tap may have closed
    // the game.
    while (Time::UnixNow() < end && DucksInPlay() && !IsTrackFinished() &&
           (HasTickets() || !DucksInPlay()->NeedsToPay())) {
        TakeShot(hands.Player());
        hands.Player().Wait(ShotSeconds);
    }
    return true;
}

} // namespace drive
