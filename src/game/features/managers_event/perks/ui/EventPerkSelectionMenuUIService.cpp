/*
 * Stands between the selection menu and the systems behind it. It builds the menu's model from the
 * perks on offer, and it passes a claim to the event's controller, granting the perk only when the
 * answer brings prizes. A re-roll follows the same pattern, with a video in place of the server.
 * Both answers can come late, so their callbacks carry the values they need.
 */
#include "game/features/managers_event/perks/ui/EventPerkSelectionMenuUIService.h"

#include "game/base/server/GachaPrizesModel.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/managers_event/PerkRewards.h"
#include "game/features/managers_event/perks/PerkSelectionService.h"
#include "game/features/managers_event/perks/ui/EventPerkSelectionMenuUIModel.h"
#include "game/features/managers_event/perks/ui/PerkCardWidgetModel.h"
#include "game/features/managers_event/ui/WeekdayEventMenu.h"
#include "game/features/videos/IVideoService.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/features/weekday_events/WeekdayEventModel.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"

namespace game {

DESCRIBE(EventPerkSelectionMenuUIService) {
    INJECT(_container, _weekdayEventsSystem, _perkSelection, _videoService, _saveSystem, _uiSystem);
}

Ref<IEventPerkSelectionMenuUIModel>
EventPerkSelectionMenuUIService::GetMenuModel(const std::string& eventId, const std::string& eventRewardId) const {
    if (!_perkSelection->HasPerksToSelect()) {
        return nullptr;
    }
    const auto cards = _perkSelection->PerksToSelect().Select([this](const std::string& perkId) {
        return Ref<IPerkCardWidgetModel>(_container->Create<PerkCardSelectionWidgetModel>(perkId));
    });
    // RewardOf does not check its lookups, so both ids must name an existing event and reward.
    const int goal = RewardOf(eventId, eventRewardId).Goal();
    return _container->Create<EventPerkSelectionMenuUIModel>(eventId, eventRewardId, goal, cards);
}

void EventPerkSelectionMenuUIService::ClaimPerk(const std::string& eventId, const std::string& eventRewardId,
                                                const std::string& perkId) {
    IWeekdayEventController& event = *_weekdayEventsSystem->Find(eventId);
    // A reward that cannot be claimed ends it here, with no request, no popup and the flag
    // untouched.
    if (!event.CanClaimReward(eventRewardId)) {
        return;
    }
    // The perk id is copied into the callback, because the menu clears its own when it is prepared
    // again.
    const auto onAnswer = [this, perkId](const std::optional<GachaPrizes>& prizes) {
        _isClaimingPerk = false;
        if (prizes) {
            GrantPerk(perkId);
        } else {
            StartRoutine(*this, ShowFailure());
        }
    };
    // Raised before the request. If the answer came within the call, raising it afterwards would
    // leave it up for good.
    _isClaimingPerk = true;
    event.ClaimReward(eventRewardId, {this, onAnswer});
}

void EventPerkSelectionMenuUIService::ShowDeck() {
    _uiSystem->ShowPerksCollectionMenu();
}

void EventPerkSelectionMenuUIService::VideoReRoll(const std::string& eventId, const std::string& eventRewardId,
                                                  const Action<>& onSuccess) {
    // Worked out before the video, so the new perks keep to the tier limit of the reward for which
    // the menu was opened.
    const int maxTier = PerkRewards::MaxTier(RewardOf(eventId, eventRewardId));
    const auto onShown = [this, maxTier, onSuccess](bool isEarned) {
        // A video that was not earned leaves the offer alone, and the caller hears nothing.
        if (isEarned) {
            _perkSelection->ReRoll(maxTier);
            // Comes after ReRoll, since the menu answers by reading the new offer.
            onSuccess();
        }
    };
    _videoService->ShowVideo("PerkReRoll", {this, onShown});
}

const IWeekdayEventRewardStaticModel& EventPerkSelectionMenuUIService::RewardOf(const std::string& eventId,
                                                                                const std::string& rewardId) const {
    return *_weekdayEventsSystem->Find(eventId)->Model()->StaticModel()->FindReward(rewardId);
}

void EventPerkSelectionMenuUIService::GrantPerk(const std::string& perkId) {
    _perkSelection->SelectPerk(perkId);
    // Saved after SelectPerk, so that the save includes the new perk.
    _saveSystem->Save();
    if (const Ref<WeekdayEventMenu> eventMenu = _uiSystem->FindVisibleMenu<WeekdayEventMenu>()) {
        eventMenu->Refresh();
    }
}

Routine EventPerkSelectionMenuUIService::ShowFailure() {
    // The selection menu starts to hide right after the claim, so a quick failure could arrive
    // during that transition. The popup waits for it to end.
    co_await Until([this] { return !_uiSystem->IsMenuTransitioning(); });
    _uiSystem->Popups->ShowErrorPopup();
}

BIND_UI_SERVICE(IEventPerkSelectionMenuUIService, EventPerkSelectionMenuUIService);

} // namespace game
