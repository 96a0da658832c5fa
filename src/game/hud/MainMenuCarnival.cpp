/*
 * Shows and hides what the HUD has for a rotating event: a countdown that invites the player from
 * a regular island, and the board, ranking, progress and exit widgets on the event island. The
 * full pass settles both groups and announces the event, while a lighter pass corrects the
 * countdown alone. Both first make sure that an event can be entered, since they go on to read its
 * controller. The revamp test decides which set of widgets is used on the island.
 */
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/bus/MessageBus.h"
#include "game/features/prestige/ui/IStellarPrestigeUIService.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventEvents.h"
#include "game/hud/IMainMenuUIService.h"
#include "game/hud/MainMenu.h"
#include "game/park/market/MarketSystem.h"

namespace game {

void MainMenu::ShowRotatingEventCountDown() {
    if (!HasEnterableEvent()) {
        return;
    }
    // The countdown is for quest events seen from a regular island. A player already on the event
    // island does not need the invitation, so a widget left over from before the trip is hidden
    // here.
    if (_marketSystem->IsCurrentIslandEventIsland() || !_rotatingEventsService->IsQuestEvent()) {
        HideRotatingEventCountDown();
        return;
    }
    // The model goes in before Show, so the widget does not appear with old content.
    ShowModel(*_questRotatingEventAccessWidget, _questRelatedRotatingEventUIService->GetAccessUIModel());
    _questRotatingEventAccessWidget->Show();
}

void MainMenu::HideRotatingEventCountDown() {
    _questRotatingEventAccessWidget->Hide();
}

void MainMenu::RefreshQuestRotatingEventBoard() {
    // A board that is not on screen is skipped; ShowRotatingEventWidgets gives it a fresh model
    // when it appears.
    if (TestABUtils::CarnivalRevamp() && _questRotatingEventBoardWidget->GetNode().IsActiveInHierarchy()) {
        _questRotatingEventBoardWidget->Refresh();
    }
}

void MainMenu::RefreshRotatingEventProgress() {
    if (!_rotatingEventsService->IsQuestEvent()) {
        return;
    }
    if (!TestABUtils::CarnivalRevamp()) {
        _questRotatingEventMainMenuWidget->Refresh();
    }
    _stellarPrestigeMarker->SetActive(_stellarPrestigeUIService->ShouldShowPrestigeAlert());
}

void MainMenu::RefreshQuestRotatingEventOfferWidget() {
    // The model is set even when the button has just been hidden, so the service must be able to
    // supply one in that case too.
    _questRotatingEventOfferWidget->GetNode().SetActive(
        _mainMenuUIService->ShouldShowQuestRotatingEventVipOfferButton());
    ShowModel(*_questRotatingEventOfferWidget, _mainMenuUIService->GetRotatingEventOfferModel());
}

bool MainMenu::HasEnterableEvent() const {
    // The order matters: CanEnter is asked only once there is known to be an event.
    return _rotatingEventsService->hasEvent() && _rotatingEventsService->CanEnter();
}

void MainMenu::RefreshRotatingEventNotifications() {
    // Both groups are hidden before returning, so nothing of an event that has ended stays on the
    // HUD.
    if (!HasEnterableEvent()) {
        HideRotatingEventCountDown();
        HideRotatingEventWidgets();
        return;
    }
    if (_rotatingEventsService->eventController()->shouldShowCountdown()) {
        ShowRotatingEventCountDown();
    } else {
        HideRotatingEventCountDown();
    }
    if (_marketSystem->IsCurrentIslandEventIsland()) {
        ShowRotatingEventWidgets();
    } else {
        HideRotatingEventWidgets();
    }
    // Sent on every full pass with an enterable event, even if the countdown is hidden, so
    // listeners must cope with repeats.
    MessageBus->Notify(RotatingEventShown{});
}

void MainMenu::RefreshEventCountdownWidget() {
    if (!HasEnterableEvent()) {
        return;
    }
    // For a quest event with its countdown due, a regular island gives true and the event island
    // gives false. A hidden widget is then announced and shown on the first, and a visible one is
    // hidden on the second. When wanted and visible agree, neither branch runs.
    const bool isWanted = _rotatingEventsService->eventController()->shouldShowCountdown() &&
                          !(_rotatingEventsService->IsQuestEvent() && _marketSystem->IsCurrentIslandEventIsland());
    if (isWanted && !_questRotatingEventAccessWidget->IsVisible()) {
        MessageBus->Notify(NewRotatingEventAvailableEvent{});
        ShowRotatingEventCountDown();
    } else if (!isWanted && _questRotatingEventAccessWidget->IsVisible()) {
        HideRotatingEventCountDown();
    }
}

void MainMenu::ShowRotatingEventWidgets() {
    if (!_rotatingEventsService->IsQuestEvent()) {
        return;
    }
    const bool isRevamped = TestABUtils::CarnivalRevamp();
    // Both variants are set on each call, so a widget of the other variant cannot linger beside
    // the right one.
    _questRotatingEventBoardWidget->GetNode().SetActive(isRevamped);
    _rankingButtonWidget->GetNode().SetActive(isRevamped);
    isRevamped ? _questRotatingEventMainMenuWidget->Hide() : _questRotatingEventMainMenuWidget->Show();
    _exitButtonContent->SetActive(true);
    if (isRevamped) {
        ShowModel(*_questRotatingEventBoardWidget, _questRelatedRotatingEventUIService->GetEventBoardUIModel());
        ShowModel(*_rankingButtonWidget, _questRelatedRotatingEventUIService->GetRankingButtonUIModel());
    }
}

void MainMenu::HideRotatingEventWidgets() {
    // Switches the nodes themselves off, which also makes RefreshQuestRotatingEventBoard skip the
    // board until it is shown again.
    _questRotatingEventBoardWidget->GetNode().SetActive(false);
    _rankingButtonWidget->GetNode().SetActive(false);
    _questRotatingEventMainMenuWidget->GetNode().SetActive(false);
    _exitButtonContent->SetActive(false);
}

} // namespace game
