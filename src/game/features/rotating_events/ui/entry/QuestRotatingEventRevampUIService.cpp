/*
 * Decides what the event popup shows and where its buttons lead. GetPopupModel picks the ended or
 * the current event, and the button handlers pass control on to the event services or to the
 * scoreboard. The functions at the end choose between this popup and the older ones by the
 * CarnivalRevamp test, so that callers need not know which variant the player has.
 */
#include "game/features/rotating_events/ui/entry/QuestRotatingEventRevampUIService.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/features/rotating_events/ui/RotatingEventsUIService.h"
#include "game/features/rotating_events/ui/entry/QuestRotatingEventRevampPopup.h"
#include "game/features/rotating_events/ui/entry/QuestRotatingEventRevampPopupModel.h"
#include "game/features/rotating_events/ui/older/QuestRotatingEventEndPopup.h"
#include "game/features/rotating_events/ui/older/QuestRotatingEventEntryPopup.h"
#include "game/park/common/ParkEvents.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/menus/InsistOnMenu.h"

namespace game {

DESCRIBE(QuestRotatingEventRevampUIService) {
    INJECT(_diContainer, _rotatingEventsService, _messageBus, _eventUIService, _rotatingEventsUIService, _uiSystem);
}

Ref<IQuestRotatingEventRevampPopupModel> QuestRotatingEventRevampUIService::GetPopupModel() const {
    // An ended event that is still unclaimed comes before the current one. If one event has ended
    // unclaimed and the next is already running, the popup shows the first as concluded, and the
    // second has to wait until the first is settled.
    if (const auto ended = _rotatingEventsService->UnclaimedEventData()) {
        // The saved data names the event, while the model wants its ride, hence the lookup.
        return _diContainer->Create<FinishedQuestRotatingEventRevampPopupModel>(
            _eventUIService->GetRideOfEvent(ended->EventStaticID));
    }
    if (_rotatingEventsService->hasEvent()) {
        return _diContainer->Create<QuestRotatingEventRevampPopupModel>();
    }
    Debug::LogError("#RotatingEvents# Should not be showing Rotating Event Popup in these circumstamces: There's no "
                    "current event active and there's no saved finished event data in the persistent model!.");
    return nullptr;
}

// The popup calls this on each Refresh of a running event, so it can come more than once for the
// same event.
void QuestRotatingEventRevampUIService::OnEventShown() {
    _rotatingEventsUIService->SetIntroduced();
}

void QuestRotatingEventRevampUIService::OnClaimPrizesButtonClicked() {
    // The scoreboard opens under the popup, so that the park is never idle in between.
    _uiSystem->Popups->HideCurrentPopup();
    _rotatingEventsUIService->ShowScoreboard();
}

// The name is that of the clicked button's node. It goes out on the bus before the event service
// acts on the click.
void QuestRotatingEventRevampUIService::OnEnterEventButtonClicked(const std::string& buttonName) {
    _messageBus->Notify(ButtonClickedEvent{buttonName});
    _eventUIService->OnEnterButtonClicked();
}

BIND_UI_SERVICE(IQuestRotatingEventRevampUIService, QuestRotatingEventRevampUIService);

void PopupsSystem::ShowQuestRotatingEventEntryPopup() {
    if (TestABUtils::CarnivalRevamp()) {
        ShowPopup(_uiSystem->GetMenu<QuestRotatingEventRevampPopup>());
    } else {
        ShowPopup(_uiSystem->GetMenu<QuestRotatingEventEntryPopup>());
    }
}

// Both variants go through InsistOnMenu here, whereas the entry popup is shown with a plain
// ShowPopup. In the revamp the same popup serves for entry and end, and its model decides which of
// the two it looks like.
void PopupsSystem::ShowQuestRotatingEventEndPopup() {
    if (TestABUtils::CarnivalRevamp()) {
        InsistOnMenu(*_uiSystem, _uiSystem->GetMenu<QuestRotatingEventRevampPopup>());
    } else {
        InsistOnMenu(*_uiSystem, _uiSystem->GetMenu<QuestRotatingEventEndPopup>());
    }
}

void GalvoraUISystem::ShowQuestRotatingEventEndPopup() {
    Popups->ShowQuestRotatingEventEndPopup();
}

} // namespace game
