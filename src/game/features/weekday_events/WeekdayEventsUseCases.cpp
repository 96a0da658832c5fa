/*
 * Claims a reward in two stages: ClaimReward checks the event and sends the request inside a
 * waiting, and ClaimPrizes hands out and shows what the answer brought. If the answer has no
 * prizes, an error popup is shown and nothing is given.
 */
#include "game/features/weekday_events/WeekdayEventsUseCases.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/managers_event/ui/WeekdayEventMenu.h"
#include "game/features/rewards/spins/LocalGachaPrizeModelService.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/menus/MarketMenu.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

DESCRIBE(WeekdayEventsUseCases) {
    INJECT(_weekdayEventsSystem, _uiSystem, _waitingService, _localPrizes, _gemsProgress);
}

void WeekdayEventsUseCases::ClaimReward(const std::string& eventId, const std::string& rewardId) {
    const Ref<IWeekdayEventController> event = _weekdayEventsSystem->Find(eventId);
    // Find also gives null while the whole system is unavailable, so this covers more than a wrong
    // id.
    if (!event) {
        Debug::LogError("#WEEKDAY EVENTS# Cannot find event with id " + eventId);
        return;
    }
    if (!event->CanClaimReward(rewardId)) {
        return;
    }
    const auto reward = event->Model()->StaticModel()->FindReward(rewardId);
    // The reward and the id are captured by value, because the answer comes after the caller's
    // strings may be gone.
    const auto onAnswer = [this, reward, eventId](const std::optional<GachaPrizes>& prizes) {
        if (prizes) {
            _gemsProgress->CheckGemsEarnInGacha(*prizes, {Context});
            ClaimPrizes(*reward, *prizes, eventId);
        } else {
            _uiSystem->Popups->ShowErrorPopup();
        }
    };
    const auto ask = [this, event, rewardId, onAnswer](const Waiting& waiting) {
        // The answer is routed through waiting.Then, which ties it to the waiting that While
        // began.
        event->ClaimReward(rewardId, waiting.Then<const std::optional<GachaPrizes>&>({this, onAnswer}));
    };
    _waitingService->While({this, ask});
}

// Sends no request and does not check whether the reward can be claimed, so the prizes must
// already have been granted.
void WeekdayEventsUseCases::ClaimPrizes(const IWeekdayEventRewardStaticModel& reward, const GachaPrizes& prizes,
                                        const std::string& eventId) {
    _localPrizes->AddLocalPrizes(prizes, {Context, eventId, reward.Id()});
    _localPrizes->ShowPrize(reward.Type(), reward.Reward(), reward.Amount(), prizes);
    if (const Ref<WeekdayEventMenu> menu = _uiSystem->FindVisibleMenu<WeekdayEventMenu>()) {
        menu->Refresh();
    }
}

} // namespace game
