/*
 * Draws the run's points, round, map and withdraw button from one model, and reports clicks to the
 * listener. A full refresh runs the separate refreshes in turn, and each can also be called alone
 * to update one part.
 */
#include "game/features/minigames/pirates/ui/WithdrawWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/minigames/pirates/ui/MapWidget.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(WithdrawWidget) {
    FIELDS(_riskPointsIcon, _riskPointsLabel, _safePointsIcon, _safePointsLabel, _roundLabel);
    PARTS(_withdrawButton, _mapWidget);
}

void WithdrawWidget::RefreshPoints() {
    _riskPointsLabel->SetText(NumberUtils::ToReadableValue(_model->RiskPoints()));
    _safePointsLabel->SetText(NumberUtils::ToReadableValue(_model->SafePoints()));
}

void WithdrawWidget::RefreshRound() {
    _roundLabel->SetText(NumberUtils::ToReadableValue(_model->Round()));
}

void WithdrawWidget::RefreshWithdrawButton() {
    // The model is tested here, so this may be called before one is set; the button is then
    // disabled.
    _withdrawButton->SetInteractable(_model && _model->CanWithdraw());
}

void WithdrawWidget::RefreshMap() {
    ShowModel(*_mapWidget, _model->MapModel());
}

void WithdrawWidget::LoseRiskPoint() {
    // Writes zero without asking the model, so the next RefreshPoints brings back the model's own
    // figure.
    _riskPointsLabel->SetText(NumberUtils::ToReadableValue(0));
}

Node& WithdrawWidget::RiskPointsTarget() const {
    return *_riskPointsIcon;
}

Node& WithdrawWidget::SafePointsTarget() const {
    return *_safePointsIcon;
}

void WithdrawWidget::SubscribeToEventsInternal() {
    // The listener is read at the click and not here, so it may be set after subscribing but must
    // be there by the first click.
    Listen(_withdrawButton->onClick, {this, [this] { _listener->OnWithdrawButtonClicked(); }});
}

void WithdrawWidget::RefreshInternal() {
    RefreshPoints();
    RefreshRound();
    RefreshWithdrawButton();
    RefreshMap();
}

} // namespace game
