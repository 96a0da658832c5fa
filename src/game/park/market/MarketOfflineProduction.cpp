// What the rides earn while the player is away.

#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/time/TimeUtils.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/researches/IResearchesSystem.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/park/bonuses/BonusesConstants.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/construction/IConstructionTimeSystem.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/employees/EmployeeModel.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/vault/GeneratorVaultUseCases.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/checkouts/CheckoutSystem.h"
#include "game/park/visitors/parking/ParkingController.h"

namespace game {

namespace {

constexpr double VisitorsPerCar = 2;

/// Once the managed time is over, a ride still serves this many visitors.
constexpr int UnmanagedClientsPerZone = 1;

/// Money as ever, and no stars.
constexpr GradientEntry NoGradient{.income_multiplier = 1};

/// Moves a cabin's clock on, and answers the whole runs that fitted in.
int AdvanceRuns(EmployeeModel& cabin, float seconds, float runSeconds) {
    // The run already under way has to end before whole runs are counted: with 10 seconds left on
    // the clock, 100 seconds and runs of 30, 90 seconds remain and hold three runs.
    const float secondsLeft = seconds - cabin.timeToEndProduction;
    const int runs = FloorToInt(secondsLeft / runSeconds);
    // When no run fits, the clock keeps the difference. A cabin with 20 seconds left is at 15
    // after 5 seconds; after 25 seconds it is at -5, and the next call counts those 5 seconds on
    // top of its own.
    cabin.timeToEndProduction = runs > 0 ? std::fmod(secondsLeft, runSeconds) : -secondsLeft;
    // If the time is too short to end the current run, the floor above is negative, and the caller
    // must not get a negative number of runs.
    return std::max(runs, 0);
}

/// A ride whose construction ended during the absence runs from then on. Answers when each of them opened.
List<int> KeepClosedUntilBuilt(const List<Ref<GeneratorModelBase>>& rides, const IConstructionTimeSystem& constructions,
                               int startTimestamp, int endTimestamp) {
    List<int> openings;
    for (const Ref<GeneratorModelBase>& ride : rides) {
        const auto leftAs = constructions.TryGetGeneratorPersistentData(ride->island->id, ride->id);
        const int opening = leftAs ? leftAs->firstBuildConstructionEndTimestamp : 0;
        // A ride without construction data has an opening of 0 and is passed over. One that opened
        // exactly at either end of the absence needs no wait and no extra turn.
        if (opening > startTimestamp && opening < endTimestamp) {
            // The wait is stored as a run still under way, which AdvanceRuns uses up before it
            // counts any. With a start at 1000 and an opening at 1600, the first 600 seconds earn
            // nothing.
            ride->attractionEmployees.First()->timeToEndProduction = static_cast<float>(opening - startTimestamp);
            openings.Add(opening);
        }
    }
    return openings;
}

} // namespace

// The managed time.

int MarketSystem::GetGeneralManagerTime(const std::string& islandId) const {
    if (!HasIslandGeneralManager(islandId)) {
        return MaxTimeNoManager();
    }
    // On an event island the manager covers the whole event, and the researches and bonuses do not
    // lengthen that time.
    return IsEventIsland(*GetIslandModel(islandId)) ? _rotatingEventsService->eventController()->eventDuration()
                                                    : CalculateManagedTime(PRO_MANAGER_TIME);
}

// Works out the time from PRO_MANAGER_TIME without asking whether the island has a general
// manager. The event's full duration applies only while the event's manager research is active.
int MarketSystem::MaxTimePremiumManager() const {
    if (IsCurrentIslandEventIsland() &&
        _premiumResearchSystem->GetResearchActiveStateForCurrentEvent(eResearchType::EVENT_GENERAL_MANAGER)) {
        return _rotatingEventsService->eventController()->eventDuration();
    }
    return CalculateManagedTime(PRO_MANAGER_TIME);
}

// The premium research is a whole factor, while the other two are shares added on top. A base of
// 7200 with 1.5, 0.5 and 0.25 goes to 10800, then 16200, then 20250 seconds.
int MarketSystem::CalculateManagedTime(int baseSeconds) const {
    const float premiumResearch =
        static_cast<float>(_premiumResearchSystem->GetResearchMultiplier(eResearchType::OFFLINE_DURATION));
    const float research = _researchesSystem->GetResearchBonus(ResearchesConstants::BONUS_BREAK_TIME);
    const float bonus = _bonusesSystem->GetGlobalBonus(BonusesConstants::MAX_TIME_WELCOME_BACK_BONUS);
    const float seconds = std::floor(premiumResearch * static_cast<float>(baseSeconds));
    return FloorToInt((seconds + seconds * research) * (1 + bonus));
}

double MarketSystem::CalculateEarnedMoneyByDuration(double seconds) const {
    return CurrentIslandModel()->TotalProductionPerSecond() * seconds;
}

// The absence, its segments and their stretches.

List<MarketProductionSimulationModel>
MarketSystem::SimulateSegmentedMarketProduction(int startTimestamp, int endTimestamp,
                                                const OfflineIncomeGradient& incomeGradient) {
    // The income is even from each of these times to the next.
    List<int> turns = KeepClosedUntilBuilt(GetShopsBuilt(), *_constructionTimeSystem, startTimestamp, endTimestamp);
    turns.AddRange(_vipCampaignService->VideoPowerUpTimes().Turns());
    for (const Ref<DraftBoosterGroupModel>& booster : _draftBoosterSystem->DraftBoosterGroupModels()) {
        turns.AddRange(booster->times.Turns());
    }
    // simulateSegment skips a time that is not later than simulatedUntil, so an unsorted turn
    // would be lost and its change of income missed.
    turns.Sort();

    List<MarketProductionSimulationModel> segments;
    int simulatedUntil = startTimestamp;
    // Covers the time from simulatedUntil up to the timestamp and moves the mark on. Turns before
    // the start, duplicates and steps that end at the same time add no segment. Each simulation
    // moves the cabins' clocks and customersServed, so segments must run once and in order of
    // time.
    const auto simulateSegment = [&](int timestamp, const GradientEntry& step) {
        if (timestamp > simulatedUntil) {
            segments.Add(SimulateMarketProduction(simulatedUntil, timestamp, startTimestamp));
            // One booster value, read at the segment's start, holds for all of it because the
            // boosters' turns cut the segments.
            const float boosters = _draftBoosterSystem->GetBoosterMultiplierAt(simulatedUntil);
            segments.Last().SetSegmentMultiplier(static_cast<float>(step.income_multiplier) * boosters,
                                                 static_cast<float>(step.star_multiplier));
            simulatedUntil = timestamp;
        }
    };
    const auto simulateUntil = [&](int timestamp, const GradientEntry& step) {
        for (const int turn : turns) {
            // Later turns are cut back to the step's end, so they cannot carry this step's
            // multipliers past it.
            simulateSegment(std::min(turn, timestamp), step);
        }
        simulateSegment(timestamp, step);
    };

    const List<GradientEntry>& steps = incomeGradient.offline_income_gradient;
    for (const GradientEntry& step : steps) {
        // The steps count from the start of the absence. With a start at 1000, an end at 5000, a
        // turn at 2000 and a single step of 3600, the segments are 1000 to 2000, 2000 to 4600 and,
        // from the call below, 4600 to 5000.
        simulateUntil(startTimestamp + std::min(step.time_offline, endTimestamp - startTimestamp), step);
    }
    // Time beyond the last step is still paid, at that step's multipliers.
    simulateUntil(endTimestamp, steps.IsEmpty() ? NoGradient : steps.Last());
    return segments;
}

MarketProductionSimulationModel MarketSystem::SimulateMarketProduction(int startTimestamp, int endTimestamp,
                                                                       int originalStartTimestamp) {
    if (startTimestamp >= endTimestamp) {
        return {};
    }
    const int managedTime = GeneralManagerTime();
    const int seconds = endTimestamp - startTimestamp;
    const bool isVideoRunning = _vipCampaignService->VideoPowerUpTimes().IsRunningAt(startTimestamp);
    const int videoEnd = isVideoRunning ? _vipCampaignService->FinishVideoPowerUpTimestamp() : startTimestamp;
    const int videoSeconds = Clamp(videoEnd - startTimestamp, 0, seconds);
    // The managed time runs from the start of the whole absence, not of this segment. With 7200
    // managed seconds, a segment that begins 6000 seconds in and lasts 3000 has 1200 managed
    // seconds and 1800 without a manager.
    const int managedSeconds = Clamp(managedTime - (startTimestamp - originalStartTimestamp), 0, seconds);
    const int managedVideoSeconds = std::min(videoSeconds, managedSeconds);

    const int clients = CountClientsThatCanEnter(managedSeconds);
    // Counts the visitors let in once, although SimulateStretches offers this number to each zone
    // separately.
    CurrentIslandModel()->customersServed += clients;
    MarketProductionSimulationModel segment =
        SimulateStretches(managedVideoSeconds, managedSeconds - managedVideoSeconds, clients);

    if (managedSeconds < seconds) {
        const bool videoOutlastsManager = videoSeconds == seconds || videoSeconds > managedTime;
        const int unmanagedVideoSeconds = videoOutlastsManager ? videoSeconds - managedVideoSeconds : 0;
        segment.MergeData(SimulateStretches(unmanagedVideoSeconds, seconds - managedSeconds - unmanagedVideoSeconds,
                                            UnmanagedClientsPerZone));
    }

    // Set after the merge, so that both multipliers cover the managed and the unmanaged part.
    segment.SetBonusMultiplier(_bonusesSystem->GetGlobalBonus(BonusesConstants::OFFLINE_BONUS_ID));
    segment.SetResearchMultiplier(_researchesSystem->GetResearchBonus(ResearchesConstants::BONUS_PAID_REST));
    return segment;
}

int MarketSystem::CountClientsThatCanEnter(int seconds) const {
    const double arriving = VisitorsPerCar * parkingController()->GetProduction();
    // The slower of checkouts and parking sets the pace. If 10 cars a minute bring 20 visitors and
    // the checkouts pass 15, then 600 seconds let in 150.
    const double perMinute = std::min<double>(_checkoutSystem->GetCheckoutsClientPerMin(), arriving);
    return FloorToInt(perMinute / TimeUtils::SECONDS_IN_MINUTE * seconds);
}

MarketProductionSimulationModel MarketSystem::SimulateStretches(int secondsWithVideo, int secondsWithoutVideo,
                                                                int clientsPerZone) {
    // One allowance serves both stretches: a zone with 50 visitors that uses 30 during the video
    // has 20 left afterwards.
    Map<std::string, int> clientsLeft;
    for (const auto& [zone, generator] : CurrentIslandModel()->zones) {
        clientsLeft.Add(zone, clientsPerZone);
    }

    MarketProductionSimulationModel production;
    // With no time at all there is still one pass of zero seconds. It completes no runs, so each
    // ride it handles is recorded with no visitors.
    if (secondsWithVideo > 0 || secondsWithoutVideo == 0) {
        production.MergeData(CalculateProduction(secondsWithVideo, clientsLeft, true));
    }
    if (secondsWithoutVideo > 0) {
        production.MergeData(CalculateProduction(secondsWithoutVideo, clientsLeft, false));
    }
    return production;
}

MarketProductionSimulationModel
MarketSystem::CalculateProduction(int timeToProduce, Map<std::string, int>& effectiveClientLeft, bool videoActive) {
    const float clientUsePortion = TestABUtils::AutomationPortion();
    MarketProductionSimulationModel production;
    for (const Ref<GeneratorModelBase>& ride : GetShopsBuilt()) {
        const Ref<GeneratorControllerBase> controller = FindController(ride->id);
        if (!controller) {
            continue;
        }
        const int runs = AdvanceRuns(*ride->attractionEmployees.First(), static_cast<float>(timeToProduce),
                                     controller->GetRideDuration(false));
        int& clientsLeft = effectiveClientLeft.GetOrAdd(ride->id);
        // Multiplied as doubles, so many runs of a large ride cannot overflow an int before the
        // cap applies. 12 runs of 4 places serve 48 visitors if 50 are left, and only 2 remain for
        // the next stretch.
        const int clients =
            ToInt(std::min<double>(static_cast<double>(runs) * ride->GetClientsCapacity(), clientsLeft));
        clientsLeft -= clients;

        // Each segment is paid with the boosters of its own time.
        const double ticket = ride->GetCurrentProduction(
            {.commonConfig = {.forceVideo = videoActive, .video = false}, .draftBoosters = false});
        const double money = ticket * clients;
        // Splits the takings: of 1000 with a portion of 0.75, 750 is ordinary income and 250 goes
        // to automation. While automation is locked, the 250 is not paid out at all.
        const double automation = _vaultUseCases->IsAutomationUnlocked(ride->id) ? money * (1 - clientUsePortion) : 0;
        production.AddRideProduction(ride->id, money * clientUsePortion, automation, CalculateOfflineStars(clients));
    }
    return production;
}

float MarketSystem::CalculateOfflineStars(int clients) const {
    if (!TestABUtils::Orders() || !_orderSystem->IsActive()) {
        return 0;
    }
    const Ref<IOrderSettingsStaticModel> settings = _orderSystem->GetDefaultSettings();
    const float increase = std::max(_bonusesSystem->GetGlobalBonus(BonusesConstants::STAR_ICREASE_BONUS), 1.0f);
    const float starsPerDrop = Round(increase * static_cast<float>(settings->ClientStarAmount()));
    // An average instead of a roll for each visitor, so the result may be a fraction: a chance of
    // 0.25, 200 visitors and 5 stars a drop give 250.
    return settings->ClientStarChance() * static_cast<float>(clients) * starsPerDrop;
}

} // namespace game
