/*
 * Fills the shop's card for a limited offer, reports its buy click and keeps its countdown moving.
 * A refresh decides whether the card is seen and writes all its parts; each tick after that
 * rewrites only the time, or hides the card once the offer is over.
 */
#include "game/features/season_pass/ui/shop/SeasonPassShopLimitedOfferWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(SeasonPassShopLimitedOfferWidget) {
    FIELDS(_premiumReward, _eliteReward, _pointsReward, _pointsLabel, _timeLimitLabel, _offerPriceLabel,
           _noDiscountPriceLabel, _discountPercentageLabel);
    PARTS(_buyButton);
}

void SeasonPassShopLimitedOfferWidget::SubscribeToEventsInternal() {
    // Passes the card itself, so one listener can serve several cards and read the in-app id from
    // the clicked one's model.
    Listen(_buyButton->onClick, {this, [this] { _listener->OnSeasonPassShopLimitedOfferWidgetClicked(*this); }});
}

void SeasonPassShopLimitedOfferWidget::RefreshInternal() {
    GetNode().SetActive(_model->IsOfferActive());
    if (!_model->IsOfferActive()) {
        return;
    }
    _premiumReward->SetActive(_model->GivesPremium());
    _eliteReward->SetActive(_model->GivesElite());
    _pointsReward->SetActive(_model->GivesPoints());
    _pointsLabel->SetText(_model->GetPointAmount());
    _timeLimitLabel->SetText(_model->GetTimeLimitText());
    _offerPriceLabel->SetText(_model->GetOfferPrice());
    _noDiscountPriceLabel->SetText(_model->GetNoDiscountPrice());
    _discountPercentageLabel->SetText(_model->GetDiscountPercentage());
}

void SeasonPassShopLimitedOfferWidget::TickInternal(float deltaTime) {
    if (_model->IsOfferActive()) {
        _timeLimitLabel->SetText(_model->GetTimeLimitText());
    } else {
        // A tick can hide the card but not bring it back; that takes a refresh.
        GetNode().SetActive(false);
    }
}

} // namespace game
