/*
 * Shows how many tickets the player has and when more will come. The model reads the amount and
 * icon from the resources service and everything about generation from the tickets service. A
 * refresh updates all parts, while the widget's own tick renews the countdown alone; the cards and
 * the arcade entry that hold a tracker refresh it at each of their ticks to keep the count
 * current.
 */
#include "game/features/weekday_events/arcade/TicketsTrackerWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/minigames/tickets/IMinigamesTicketsService.h"
#include "game/park/currencies/eResource.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(TicketsTrackerWidgetUIModel) {
    INJECT(_resourcesUIService, _ticketsService);
}

Ref<Sprite> TicketsTrackerWidgetUIModel::TicketIcon() const {
    return _resourcesUIService->GetResourceDefaultIcon(eResource::MINIGAMES_TICKETS);
}

double TicketsTrackerWidgetUIModel::CurrentTickets() const {
    // Drops the fraction so that a part of a ticket isn't shown as a whole one: 2.9 gives 2, and
    // 0.6 gives 0, which also picks the colour for not enough tickets.
    return std::trunc(_resourcesUIService->GetResourceAmountSynchedWithCache(eResource::MINIGAMES_TICKETS));
}

double TicketsTrackerWidgetUIModel::MaxTickets() const {
    return _ticketsService->GeneralTicketsMaxAmount();
}

int TicketsTrackerWidgetUIModel::TimeLeftNewTickets() const {
    return _ticketsService->GetRealNextTicketTime();
}

double TicketsTrackerWidgetUIModel::NewTicketsAmount() const {
    return _ticketsService->GenerationAmount();
}

bool TicketsTrackerWidgetUIModel::HasMaxTickets() const {
    return _ticketsService->HasMaxTickets();
}

bool TicketsTrackerWidgetUIModel::HasGeneratedMax() const {
    return _ticketsService->HasGeneratedMax();
}

DESCRIBE(TicketsTrackerWidget) {
    FIELDS(_ticketImage, _currentTicketsLabel, _enoughTicketsColor, _notEnoughTicketsColor);
    // These parts may be absent from a layout, which is why RefreshInternal and RefreshTimeLeft
    // check each of them before use. The fields above are used unchecked.
    OPTIONAL_FIELDS(_maxTicketsLabel, _newTicketsAmountLabel, _timeLeftNewTicketsLabel, _newTicketsPanel,
                    _maxGeneratedPanel);
}

Node& TicketsTrackerWidget::TicketIcon() const {
    return _ticketImage->GetNode();
}

void TicketsTrackerWidget::RefreshInternal() {
    const double tickets = _model->CurrentTickets();
    _ticketImage->SetSprite(_model->TicketIcon());
    _currentTicketsLabel->SetText(NumberUtils::ToReadableValue(tickets));
    _currentTicketsLabel->SetColor(tickets > 0 ? _enoughTicketsColor : _notEnoughTicketsColor);
    if (_maxTicketsLabel) {
        _maxTicketsLabel->SetText(NumberUtils::ToReadableValue(_model->MaxTickets()));
    }
    if (_newTicketsAmountLabel) {
        _newTicketsAmountLabel->SetText(NumberUtils::ToReadableValueDelta(_model->NewTicketsAmount()));
    }
    if (_newTicketsPanel) {
        // Hidden in one case: the tickets are at their maximum and HasGeneratedMax is false. When
        // HasGeneratedMax is true, this panel and the one below are both shown.
        _newTicketsPanel->SetActive(_model->HasGeneratedMax() || !_model->HasMaxTickets());
    }
    if (_maxGeneratedPanel) {
        _maxGeneratedPanel->SetActive(_model->HasGeneratedMax());
    }
    RefreshTimeLeft();
}

void TicketsTrackerWidget::TickInternal(float deltaTime) {
    RefreshTimeLeft();
}

void TicketsTrackerWidget::RefreshTimeLeft() {
    // Checked here rather than by the callers, as both the refresh and the tick come through this
    // method.
    if (_timeLeftNewTicketsLabel) {
        _timeLeftNewTicketsLabel->SetText(ToCountdown(_model->TimeLeftNewTickets()));
    }
}

} // namespace game
