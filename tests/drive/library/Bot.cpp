/*
 * Plays the park by itself, in turns that PlayUntil repeats with a short wait between them until
 * its condition holds or the time is up. A turn first obeys the tutorial's hand; failing that, it
 * brings the stage's record up to date and tries errands, obstacles, claims, the next stage and,
 * last, shopping, and the first of these that acts ends the turn. Decisions come from the game's
 * own models, while BotHands carries them out by touch. The clock starts with the first call of
 * PlayUntil, and stages, lulls and put-off errands are all timed by it.
 */
#include "drive/library/Bot.h"

#include "drive/library/FollowTheHand.h"
#include "drive/library/ParkProbe.h"
#include "engine/core/Text.h"
#include "engine/core/Time.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/vault/GeneratorVaultUseCases.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/people/PeopleSystem.h"
#include "game/park/visitors/vans/MoneyVanSystem.h"
#include "game/park/visitors/vans/MoneyVanView.h"

namespace drive {

using namespace game;

namespace {

constexpr double TurnSeconds = 0.2;
constexpr double ErrandLookSeconds = 2;
constexpr double RetrySeconds = 60;

/// It stays in a menu while something in it is at most this many times less tempting than the best offer, or costs
/// at most this share of its money.
constexpr double Inertia = 2;
constexpr double SmallChange = 0.002;

constexpr Vec3 VanRoof{0, 2.5f, 0};

MarketSystem& Market() {
    return *ParkProbe::Service<MarketSystem>();
}

IslandModel& Island() {
    return *Market().CurrentIslandModel();
}

MarketQuestSystem& Quests() {
    return *ParkProbe::Service<MarketQuestSystem>();
}

// The active quests can contain empty slots. They are dropped here because callers read through
// each reference.
List<Ref<CurrentQuestModel>> OpenQuests() {
    return Quests().GetActiveQuests(Quests().GetIslandQuestGroup()).Where([](const auto& slot) {
        return static_cast<bool>(slot);
    });
}

/// It would be paid back before the next stage is saved up for.
bool IsWorthBuying(const Offer& offer) {
    // With a next stage at 1000 and 400 in hand, offers that feel like 600 or less pass. Once the
    // money exceeds the price the right side is negative, but free offers still pass, as do those
    // asked for while the stage's conditions are unmet.
    const double price = NextStage::Price();
    return offer.FeltPrice() <= price - Island().money || offer.price == 0 ||
           (offer.isAskedFor && !NextStage::AreConditionsMet());
}

} // namespace

bool Bot::PlayUntil(const std::function<bool()>& condition, double mostSeconds) {
    // Only the first call sets the start, so the clock runs on across calls, while mostSeconds
    // counts from this one.
    _startTime = _startTime.value_or(Time::UnixNow());
    const double end = SecondsPlayed() + mostSeconds;
    while (!condition()) {
        if (SecondsPlayed() >= end) {
            return false;
        }
        // Fetched before the turn, so that the handler can tell a restart from a real error. An
        // error is passed on only if there was a park and it is still playable; otherwise it is
        // dropped and play resumes after the wait.
        const Ref<MarketSystem> park = ParkProbe::Service<MarketSystem>();
        try {
            TakeTurn();
        } catch (const Error&) {
            // When the game starts over in the middle of a turn, what the hands were reaching for is gone.
            if (park && ParkProbe::IsPlayable()) {
                throw;
            }
        }
        _driver.Wait(TurnSeconds);
    }
    return true;
}

void Bot::Play(double seconds) {
    PlayUntil([] { return false; }, seconds);
}

double Bot::SecondsPlayed() const {
    return _startTime ? Time::UnixNow() - *_startTime : 0;
}

std::string Bot::DescribePark() {
    List<std::string> facts;
    for (const auto& [zone, generator] : Island().zones) {
        if (generator->IsBuilt()) {
            facts.Add(fmt::format("{} {}", zone, generator->Level()));
        }
    }
    for (const Ref<CurrentQuestModel>& quest : OpenQuests()) {
        facts.Add(fmt::format("quest {} {}", quest->statistic, quest->visualProgress));
    }
    facts.Add(fmt::format("{} points", ParkProbe::Service<ICurrenciesSystem>()->GetAmount("discovery_points")));
    return Join(facts, ", ");
}

void Bot::TakeTurn() {
    // The hand is looked for only in a playable park. Both cases end the lull, so restarts and
    // tutorials do not count as time with nothing to do.
    if (!ParkProbe::IsPlayable() || FollowTheHand(_driver)) {
        EndLull();
        return;
    }
    UpdateStage();
    const bool hasActed = RunErrand(/*isUrgent=*/true) || ClearTheWay() || Claim();
    // What it looked at may have taken until the game started over.
    if (hasActed || !ParkProbe::IsPlayable() || RunErrand(/*isUrgent=*/false) || MoveOn()) {
        EndLull();
        return;
    }
    // Nothing has ended the lull yet on this path. Shop does so only if something on sale is
    // affordable.
    Shop();
}

bool Bot::ClearTheWay() {
    const std::string obstacle = _hands.IsAdShowing() ? Interruption::Ad : _hands.MenuInTheWay();
    // Remembering the last obstacle records one that lasts several turns only once. When the way
    // is clear the empty name is stored, so the same menu is recorded anew if it returns.
    if (std::exchange(_lastInterruption, obstacle) != obstacle && !obstacle.empty()) {
        _interruptions.Add({obstacle, SecondsPlayed()});
        TakePicture(_interruptions.Last());
    }
    return _hands.DismissInterruption();
}

void Bot::TakePicture(const Interruption& interruption) {
    if (const char* folder = std::getenv("GALVORA_PICTURES")) {
        _driver.Wait(1);
        // The time is padded to six digits so that names sort by time: an ad at 83.4 seconds gives
        // "000083.Ad.png".
        _driver.Shot(fmt::format("{}/{:06.0f}.{}.png", folder, interruption.time, interruption.name));
    }
}

Stage& Bot::CurrentStage() {
    const IslandModel& island = Island();
    const int index = _stages.FindIndex(
        [&](const Stage& stage) { return stage.island == island.id && stage.evolution == island.evolution; });
    return index >= 0 ? _stages[index]
                      : _stages.Add({.island = island.id, .evolution = island.evolution, .start = SecondsPlayed()});
}

void Bot::UpdateStage() {
    const double now = SecondsPlayed();
    Stage& stage = CurrentStage();
    stage.end = now;
    stage.income += _meter.Read();
    // Measured before the rest of the turn can end the lull, so that its length up to now is
    // counted.
    stage.longestLull = std::max(stage.longestLull, now - _lullStart);
    stage.mostVisitors = std::max(stage.mostVisitors, ParkProbe::Service<PeopleSystem>()->ActivePeopleCount());
    for (const Ref<GeneratorModelBase>& ride : Market().GetShopsBuilt()) {
        // Only the first sighting is kept, so the time is that of the turn which first found the
        // ride built.
        if (!stage.ridesOpenedAt.Contains(ride->id)) {
            stage.ridesOpenedAt.Add(ride->id, now);
        }
    }
}

bool Bot::Claim() {
    // On an event's island quests and the chest are skipped, but vaults and the van are still
    // tried.
    const bool showsQuests = !Market().IsCurrentIslandEventIsland();
    if (showsQuests && Quests().HasQuestToClaim(Quests().GetIslandQuestGroup()) && _hands.ClaimQuest()) {
        return true;
    }
    if (showsQuests && Quests().ExtraRewards()->CanClaimAnyReward() && _hands.OpenChest()) {
        return true;
    }
    for (const Ref<GeneratorModelBase>& ride : Market().GetShopsBuilt()) {
        // A vault that the hands cannot reach does not end the search; the next one gets its
        // chance, and then the van.
        if (ParkProbe::Service<GeneratorVaultUseCases>()->CanCollect(ride->id) && _hands.EmptyVault(ride->id)) {
            return true;
        }
    }
    const Ref<MoneyVanView> van = ParkProbe::Service<MoneyVanSystem>()->GetFirstUsedView();
    return van && van->IsInteractable() && _hands.TapVan(van->VisualWorldPoint() + VanRoof);
}

bool Bot::RunErrand(bool isUrgent) {
    // After a look that found nothing, errands that are not urgent rest for two seconds. After one
    // that ran, the next turn may look again.
    if (!isUrgent && SecondsPlayed() < _nextLookAtErrands) {
        return false;
    }
    const int due = _errands.FindIndex([&](const Errand& errand) {
        // The errand's own condition is asked last, so it is not evaluated while the errand is put
        // off.
        return errand.isUrgent == isUrgent && SecondsPlayed() >= _errandsPutOffUntil.GetOr(errand.name) &&
               errand.isDue();
    });
    if (due < 0) {
        _nextLookAtErrands = isUrgent ? _nextLookAtErrands : SecondsPlayed() + ErrandLookSeconds;
        return false;
    }
    const Errand& errand = _errands[due];
    if (!errand.run(_hands)) {
        // A failed errand is left alone for a minute so that it cannot hold up the others. The
        // turn still counts as used, since the hands have been busy.
        _errandsPutOffUntil.Set(errand.name, SecondsPlayed() + RetrySeconds);
        ++_failedErrands.GetOrAdd(errand.name);
    }
    return true;
}

bool Bot::MoveOn() {
    // The world map asks only that an evolution's price was once held.
    const bool isEnough = Market().CanPurchaseEvolution() || NextStage::Price() <= Island().money;
    return isEnough && NextStage::AreConditionsMet() && _hands.BuyNextStage();
}

void Bot::Shop() {
    const auto isAffordable = [](const Offer& offer) { return offer.price <= Island().money; };
    const List<Offer> onSale = CurrentOffers();
    if (onSale.Any(isAffordable)) {
        EndLull();
    }
    const List<Offer> offers = onSale.Where(IsWorthBuying);
    if (offers.IsEmpty()) {
        return;
    }

    // The first offer is taken as the best, which relies on the order of CurrentOffers. If it
    // feels like 100, an affordable offer in the last zone wins at up to 200. With a million in
    // hand, one costing up to 2000 wins however it feels.
    const double fairPrice = offers.First().FeltPrice() * Inertia;
    const int nearby = offers.FindIndex([&](const Offer& offer) {
        return offer.zone == _lastZone && isAffordable(offer) &&
               (offer.FeltPrice() <= fairPrice || offer.price <= Island().money * SmallChange);
    });
    // Without a nearby offer the index is -1, and max turns it into the best offer. If that is too
    // dear the bot saves up instead of buying a cheaper one elsewhere.
    const Offer& choice = offers[std::max(nearby, 0)];
    if (!isAffordable(choice)) {
        return;
    }
    _lastZone = choice.zone;
    Stage& stage = CurrentStage();
    if (!_hands.Buy(choice)) {
        ++stage.misses;
        return;
    }
    _firstPurchaseAt = _firstPurchaseAt.value_or(SecondsPlayed());
    ++stage.purchases;
}

void Bot::EndLull() {
    _lullStart = SecondsPlayed();
}

} // namespace drive
