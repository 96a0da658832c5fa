/*
 * Shows the way into the arcade with the icon of the running minigame that has the least time
 * left, or a fixed inactive icon when none runs. The model finds the running events anew at each
 * question and keeps no list. The widget reads it in a refresh, while ticks update the ticket
 * counter alone, so a minigame that starts or ends changes the icon at the next refresh.
 */
#include "game/features/weekday_events/arcade/ArcadeAccessWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "game/features/minigames/ui/MinigamesUIService.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/WeekdayEventMinigameUseCases.h"
#include "game/features/weekday_events/arcade/TicketsTrackerWidget.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(ArcadeAccessWidgetUIModel) {
    INJECT(_diContainer, _minigamesUIService, _weekdayEventsSystem);
}

DESCRIBE(ArcadeAccessWidget) {
    FIELDS(_activeMinigameImage, _inactiveMinigameIcon);
    PARTS(_accessButton, _ticketsTrackerWidget);
}

bool ArcadeAccessWidgetUIModel::HasOnGoingEvent() const {
    return !OnGoingEvents().IsEmpty();
}

Ref<Sprite> ArcadeAccessWidgetUIModel::MinigameIcon() const {
    List<Ref<IWeekdayEventController>> events = OnGoingEvents();
    // Sorting by time left puts the event that ends first at the front: of events with 600 and 90
    // left, the one with 90 gives the icon.
    events.SortBy([](const Ref<IWeekdayEventController>& event) { return event->TimeLeft(); });
    const std::string minigameId = events.IsEmpty() ? "" : events.First()->Model()->StaticModel()->Minigame();
    // With no running event, or one that names no minigame, the result is null and the service
    // isn't asked.
    return minigameId.empty() ? nullptr : _minigamesUIService->GetMinigameAccessIcon(minigameId);
}

Ref<TicketsTrackerWidgetUIModel> ArcadeAccessWidgetUIModel::TicketsTracker() const {
    return _diContainer->Create<TicketsTrackerWidgetUIModel>();
}

List<Ref<IWeekdayEventController>> ArcadeAccessWidgetUIModel::OnGoingEvents() const {
    return _weekdayEventsSystem->Find([](const IWeekdayEventController& event) {
        // Being active isn't enough: an active event that has not started yet is left out, as on
        // the cards of the arcade.
        return WeekdayEventMinigameUseCases::IsMinigameEvent(&event) && event.IsActive() && event.Model()->HasStarted();
    });
}

// Gives other code the node of the ticket icon, which stays owned by the tracker.
Node& ArcadeAccessWidget::TicketsTarget() const {
    return _ticketsTrackerWidget->TicketIcon();
}

GalvoraButton& ArcadeAccessWidget::AccessButton() const {
    return *_accessButton;
}

void ArcadeAccessWidget::OnAccessButtonClicked() {
    _listener->OnArcadeAccessButtonClicked();
}

void ArcadeAccessWidget::TickInternal(float deltaTime) {
    _ticketsTrackerWidget->Refresh();
}

void ArcadeAccessWidget::RefreshInternal() {
    const bool hasEvent = _model->HasOnGoingEvent();
    _activeMinigameImage->GetNode().SetActive(hasEvent);
    _inactiveMinigameIcon->SetActive(!hasEvent);
    // Without an event the image is hidden and keeps its old sprite, so a null icon is not set on
    // it here.
    if (hasEvent) {
        _activeMinigameImage->SetSprite(_model->MinigameIcon());
    }
    ShowModel(*_ticketsTrackerWidget, _model->TicketsTracker());
}

} // namespace game
