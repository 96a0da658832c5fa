/*
 * Draws one draft booster and routes a click by its price. A free booster goes straight to
 * DraftBoosterPurchase, one the player cannot afford leads to the token popup, and the rest open
 * the confirmation popup. After a free purchase a running tutorial is told through the message
 * bus.
 */
#include "game/features/boosters/ui/DraftBoosterDraftWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/user/UserController.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/features/boosters/ui/DraftBoosterPurchase.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

DESCRIBE(DraftBoosterDraftWidget) {
    INJECT(_purchase, _messageBus, _popups, _tutorialSystem, _userController);
    FIELDS(_titleLabel, _boosterIcon, _buyButton, _priceLabel, _purchaseSection, _freeSection);
}

void DraftBoosterDraftWidget::SubscribeToEventsInternal() {
    Listen(_buyButton->onClick, {this, &DraftBoosterDraftWidget::OnMainButtonClicked});
}

void DraftBoosterDraftWidget::RefreshInternal() {
    _titleLabel->SetText(_model->DurationText());
    _boosterIcon->SetSprite(Sprite::FindOrReport(_model->Icon()));
    _priceLabel->SetText(std::to_string(_model->IngamePrice()));
    // The two sections exclude each other: a price of 1 shows the purchase section, 0 the free
    // one.
    _purchaseSection->SetActive(_model->IngamePrice() > 0);
    _freeSection->SetActive(_model->IngamePrice() < 1);
}

void DraftBoosterDraftWidget::OnMainButtonClicked() {
    const int price = _model->IngamePrice();
    // Tested before the balance, so a free booster never leads to a popup about gems.
    if (price < 1) {
        _purchase->Buy(_model, {this, &DraftBoosterDraftWidget::OnInGamePurchasedSucceed});
    } else if (_userController->GetResourceAmount(CurrencyIds::Gems) < price) {
        _popups->ShowBuyTokensPopup(price);
    } else {
        _popups->ShowBuyDraftBoosterPopup(_model);
    }
}

void DraftBoosterDraftWidget::OnInGamePurchasedSucceed() {
    // The event is sent only while a tutorial runs; at other times a free purchase raises none
    // from here.
    if (_tutorialSystem->IsAnyTutorialRunning()) {
        _messageBus->Notify(FreeDraftClickedEvent{});
    }
}

} // namespace game
