/*
 * Draws a bonus card with one face for the locked state and one for the unlocked. The card picks
 * the face from the model's state and plays the change. Both faces share the filling of icons and
 * texts, and the locked one adds the price, an alert and the buy clicks, which go to the listener.
 */
#include "game/features/offers/premium_bonuses/ui/PremiumBonusWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/widgets/base/PlayStateChange.h"

namespace game {

REGISTER(PremiumBonusStateAnimationData);
REGISTER(PremiumBonusWidgetPool);
REGISTER(PremiumBonusUnlockedState);

DESCRIBE(PremiumBonusWidget) {
    FIELDS(_stateAnimationData);
}

void PremiumBonusWidget::SetListenerInternal(const Ref<IPremiumBonusWidgetEventsListener>& listener) {
    // Inactive faces are included because the card may switch to one of them later, and it must
    // have the listener by then.
    for (const auto& state : GetNode().GetComponentsInChildren<PremiumBonusBaseState>(Inactive::Include)) {
        state->SetListener(listener);
    }
}

void PremiumBonusWidget::OnStateChanged() {
    PlayStateChange(*_stateAnimationData, _prevState, *_currentState);
}

DESCRIBE(PremiumBonusBaseState) {
    FIELDS(_bonusImage, _statImage, _nameLabel, _statValueLabel);
}

void PremiumBonusBaseState::Refresh() {
    _bonusImage->SetSprite(_model->BonusIcon());
    _statImage->SetSprite(_model->StatIcon());
    _nameLabel->SetText(_model->Name());
    _statValueLabel->SetText(_model->StatTextValue());
}

DESCRIBE(PremiumBonusLockedState) {
    FIELDS(_canBuyAlert);
    PARTS(_buyButton);
}

void PremiumBonusLockedState::Refresh() {
    PremiumBonusBaseState::Refresh();
    _buyButton->SetCost(_model->Cost());
    // The alert follows the purchase rule itself: locked, for sale and enough gems.
    _canBuyAlert->SetActive(_model->CanBuy());
}

void PremiumBonusLockedState::SubscribeToEventsInternal() {
    // The id is read from _model at the click, so a card that has been given another bonus reports
    // the current one.
    Listen(_buyButton->onClick, {this, [this] { _listener->OnBuyPremiumBonusButtonClicked(_model->Id()); }});
    // Hands over the full price, not the shortfall: at a price of 50 with 20 gems in hand, the
    // listener gets 50.
    _buyButton->SetNoResourcesAction(
        {this, [this] { _listener->OnBuyPremiumBonusNoResources(ToInt(_model->Cost()->Amount())); }});
}

} // namespace game
