/*
 * Finds the active managers event, builds its menu model and carries out what the menu asks for.
 * An ordinary reward goes straight to the use cases, while a perk reward leads to the choice of
 * perks, whichever of the two claim methods was called.
 */
#include "game/features/managers_event/ui/WeekdayEventMenuService.h"

#include "game/features/managers_event/PerkRewards.h"
#include "game/features/managers_event/perks/PerkSelectionService.h"
#include "game/features/managers_event/perks/ui/EventPerkSelectionMenuUIService.h"
#include "game/features/managers_event/ui/WeekdayEventMenuModel.h"
#include "game/features/managers_event/ui/WeekdayEventMilestonesProgressBarUIModel.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/features/weekday_events/WeekdayEventDynamicModel.h"
#include "game/features/weekday_events/WeekdayEventModel.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"
#include "game/features/weekday_events/WeekdayEventsUseCases.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

DESCRIBE(WeekdayEventMenuService) {
    INJECT(_container, _weekdayEventsSystem, _useCases, _perkSelection, _perkMenuService, _uiSystem);
}

std::string WeekdayEventMenuService::GetActiveEventId() const {
    // Events of other types may be active as well, hence the check of the type. If several match,
    // the first is used.
    const auto events = _weekdayEventsSystem->Find([](const IWeekdayEventController& event) {
        return event.IsActive() && event.Model()->StaticModel()->Type() == WeekdayEventsConstants::MANAGERS_EVENT_TYPE;
    });
    return events.IsEmpty() ? "" : events.First()->Model()->Id();
}

Ref<IWeekdayEventMenuModel> WeekdayEventMenuService::GetMenuModel(const std::string& eventId) const {
    // An empty id is GetActiveEventId's answer for no event, so it must not reach the models,
    // which look up their event by it.
    if (eventId.empty()) {
        return nullptr;
    }
    const auto progressBar = _container->Create<WeekdayEventMilestonesProgressBarUIModel>(eventId);
    return _container->Create<WeekdayEventMenuModel>(eventId, progressBar);
}

void WeekdayEventMenuService::ClaimReward(const std::string& eventId, const std::string& rewardId) {
    // A premium perk sits in a reward row and not on the bar, so its click arrives here and has to
    // be sent on to the choice.
    if (PerkRewards::IsPerk(RewardOf(eventId, rewardId))) {
        ClaimPerk(eventId, rewardId);
    } else {
        _useCases->ClaimReward(eventId, rewardId);
    }
}

void WeekdayEventMenuService::ClaimPerk(const std::string& eventId, const std::string& perkRewardId) {
    if (_perkMenuService->IsClaimingPerk()) {
        return;
    }
    // Perks that still wait to be chosen are offered again and not replaced by new ones. The
    // reward's highest tier therefore matters only when a selection is generated.
    if (!_perkSelection->HasPerksToSelect()) {
        _perkSelection->GenerateSelection(PerkRewards::MaxTier(RewardOf(eventId, perkRewardId)));
    }
    _uiSystem->ShowEventPerkSelectionMenu(eventId, perkRewardId);
}

void WeekdayEventMenuService::ShowPerksDeckMenu() {
    _uiSystem->ShowPerksCollectionMenu();
}

void WeekdayEventMenuService::ShowInfoMenu() {
    _uiSystem->ShowManagerEventsInfoMenu();
}

const IWeekdayEventRewardStaticModel& WeekdayEventMenuService::RewardOf(const std::string& eventId,
                                                                        const std::string& rewardId) const {
    // Both ids must exist, as each result is used at once. The reference points into the event's
    // static model.
    return *_weekdayEventsSystem->Find(eventId)->Model()->StaticModel()->FindReward(rewardId);
}

BIND_UI_SERVICE(IWeekdayEventMenuService, WeekdayEventMenuService);

} // namespace game
