/*
 * Draws the star bonus with its next level and price, or as finished at the maximum. Clicks go to
 * the listener, which decides what a purchase does.
 */
#include "game/features/prestige/ui/StellarBonusWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/widgets/prices/ButtonPriceReactive.h"

namespace game {

DESCRIBE(StellarBonusWidget) {
    FIELDS(_currentBonusTab, _maxTab, _arrow, _currentBonus, _nextBonus, _buyButton);
}

void StellarBonusWidget::SubscribeToEventsInternal() {
    Listen(_buyButton->button->onClick, {this, &StellarBonusWidget::OnBuyClicked});
}

void StellarBonusWidget::OnBuyClicked() {
    // The click stays subscribed at the maximum, so it is dropped here. Otherwise the listener
    // also hears of clicks that the player can't afford.
    if (!_model->IsAtMax()) {
        _listener->UpgradeBonus(_buyButton->CanBePurchased());
    }
}

void StellarBonusWidget::RefreshInternal() {
    const bool isAtMax = _model->IsAtMax();
    _currentBonus->SetText(_model->CurrentBonus());
    // At the maximum the model isn't asked for a next level, and both labels show the current
    // bonus.
    _nextBonus->SetText(isAtMax ? _model->CurrentBonus() : _model->NextBonus());
    _currentBonusTab->SetActive(!isAtMax);
    _arrow->SetActive(!isAtMax);
    _maxTab->SetActive(isAtMax);
    if (isAtMax) {
        _buyButton->ShowAsMaxReached();
    } else {
        _buyButton->SetRequiredPrice(_model->Price());
        _buyButton->ShowAsNormal();
    }
    _buyButton->Refresh();
}

} // namespace game
