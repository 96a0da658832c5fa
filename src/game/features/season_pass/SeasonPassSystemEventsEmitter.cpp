/*
 * Reports what happens in a season pass to analytics, to the game event queue and to the open
 * menus. Points and claimed rewards become analytics events and objective events, the final reward
 * becomes an objective event alone, and a replaced quest refreshes its menu and saves the game.
 * All objective events go through SendObjective, which ties them to the season by its start time.
 * The handlers read the pass as it is when they are called, so they have to run after the change
 * that they report.
 */
#include "engine/core/calendar/DateTime.h"
#include "game/base/kernel/time/TimeUtils.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/base/services/analytics/AnalyticsEvents.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/season_pass/ISeasonPassEventsEmitter.h"
#include "game/features/season_pass/SeasonPassConstants.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassMenu.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

namespace {

class SeasonPassSystemEventsEmitter : public ISeasonPassEventsEmitter {
public:
    static void Describe(Type<SeasonPassSystemEventsEmitter>& type) {
        INJECT(_uiSystem, _saveSystem, _gameEvents, _analytics, _serverTime);
    }

    void OnPointsAdded(ISeasonPassEventController& controller, int pointsAdded, const std::string& sourceId) override {
        const SeasonPassEventModel& pass = *controller.Model();
        const std::string seasonId = pass.DynamicModel()->id;
        // Whole days since the start, counted from 0: 200000 seconds are about 2.3 days, which
        // gives "2".
        const std::string day = std::to_string(FloorToInt(TimeUtils::SecondsToDays(SecondsIntoSeason(pass))));
        const int total = pass.SeasonPassPoints;
        _analytics->SendEvent(DesignEvent(seasonId, {}, {"Season", "Tickets"}, static_cast<float>(pointsAdded)));
        _analytics->SendEvent(DesignEvent(seasonId, {}, {"Season", "TicketsTotal", day}, static_cast<float>(total)));
        // The second value is the total before this gain, which is right only if the points are
        // already in the pass. With 120 points after a gain of 20, it sends 20 and 100.
        SendObjective(pass, SeasonPassConstants::SEASON_PASS_EARN_POINTS, {pointsAdded, total - pointsAdded}, sourceId);

        const Ref<NewSeasonPassMenu> menu = _uiSystem->FindVisibleMenu<NewSeasonPassMenu>();
        // The points matter to the prizes' tab, so a menu that shows another tab is left alone.
        if (menu && menu->IsOnPrizesTab()) {
            menu->Refresh();
        }
    }

    void OnClaimRewardSuccess(ISeasonPassEventController& controller, IRewardController& reward) override {
        const SeasonPassEventModel& pass = *controller.Model();
        _analytics->SendEvent(DesignEvent(reward.Id(), {}, {"Season", "RewardTier", "Claimed", SeasonDayTag(pass)},
                                          SecondsIntoSeason(pass)));
        // The level counts from 1 among the rewards with the same IsPremium value, in the order of
        // the pass. The third of them is level 3.
        const int level = RewardsByTrack(pass, reward.IsPremium()).IndexOf(Ref<IRewardController>(reward)) + 1;
        SendObjective(pass, ProgressObjective(reward), {level}, reward.Model()->StaticModel->internalId);
    }

    void OnClaimFinalRewardSuccess(ISeasonPassEventController& controller) override {
        const SeasonPassEventModel& pass = *controller.Model();
        // The final reward counts as one step beyond the premium rewards: after 30 of them it is
        // level 31.
        SendObjective(pass, SeasonPassConstants::SEASON_PASS_EVENT_COMPLETED, {RewardsByTrack(pass, true).Count() + 1},
                      pass.StaticModel()->finalRewardSpin);
    }

    void OnQuestReplaced(int slotIndex) override {
        if (const Ref<MarketMenu> menu = _uiSystem->FindVisibleMenu("SeasonPassMenu")) {
            menu->Refresh();
        }
        // Saves whether or not the menu is open.
        _saveSystem->Save();
    }

private:
    static List<Ref<IRewardController>> RewardsByTrack(const SeasonPassEventModel& pass, bool isPremium) {
        return pass.RewardControllers().Where([&](const auto& reward) { return reward->IsPremium() == isPremium; });
    }

    static const char* ProgressObjective(const IRewardController& reward) {
        // Elite is tested first, so a reward with both flags is reported as elite.
        if (reward.IsElite()) {
            return SeasonPassConstants::SEASON_PASS_PRICE_PROGRESS_ELITE;
        }
        return reward.IsPremium() ? SeasonPassConstants::SEASON_PASS_PRICE_PROGRESS_PREMIUM
                                  : SeasonPassConstants::SEASON_PASS_PRICE_PROGRESS_FREE;
    }

    float SecondsIntoSeason(const SeasonPassEventModel& pass) const {
        // The subtraction is done in whole seconds before the cast. A float cannot hold
        // present-day timestamps to the second, but it holds the much smaller difference exactly
        // up to about 194 days.
        return static_cast<float>(_serverTime->GetServerTimestamp() - pass.StartTimestamp);
    }

    /// The pass, and the device's midnight of the server's date.
    std::string SeasonDayTag(const SeasonPassEventModel& pass) const {
        const DateTime date = DateTime::FromUnixSeconds(_serverTime->GetServerTimestamp()).Date();
        return fmt::format("{}_{}", pass.Id(), date.ToUniversalTime().ToUnixSeconds());
    }

    void SendObjective(const SeasonPassEventModel& pass, const char* name, const List<int>& values,
                       const std::string& subject) {
        _gameEvents->EnqueueUniqueObjectiveEvent(
            name, values.Select([](int value) { return static_cast<double>(value); }),
            {SeasonPassConstants::OBJECTIVE_SEASON_PREFIX + std::to_string(pass.StartTimestamp), subject});
    }

    Inject<GalvoraUISystem> _uiSystem;
    Inject<SaveSystem> _saveSystem;
    Inject<BiGameEventUseCases> _gameEvents;
    Inject<IAnalyticsProvider> _analytics;
    Inject<ServerTimeController> _serverTime;
};

} // namespace

REGISTER(SeasonPassSystemEventsEmitter);

// Defined here because the class is in an unnamed namespace, and so can only be named in this
// place.
void ISeasonPassEventsEmitter::InstallBindings(Container& container) {
    container.Bind<ISeasonPassEventsEmitter>().To<SeasonPassSystemEventsEmitter>();
}

} // namespace game
