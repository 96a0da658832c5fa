/*
 * Lists the sales of the warehouse as pooled buttons and buys the one that is clicked. A button
 * starts the purchase, shows the outcome by its sprite and sends SaleCompletedEvent over the
 * message bus; the menu listens for that and adds buttons again. Initialize has to run before the
 * list is used, and Clean ends the subscription.
 */
#include "game/features/offers/sales/ui/SalesMenu.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/controls/Button.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/pools/ObjectPool.h"
#include "game/features/offers/sales/GalvoraSalesSystem.h"
#include "game/features/offers/sales/SaleService.h"

namespace game {

namespace basic {

DESCRIBE(SaleButton) {
    INJECT(_salesSystem, _messageBus, _saleService);
    FIELDS(_label, _background, _normalSprite, _successSprite, _errorSprite);
    METHODS(OnClick);
}

void SaleButton::AssociateWith(const std::string& saleId) {
    _saleId = saleId;
    _label->SetText(saleId);
    GetComponent<Button>()->SetIsInteractable(true);
}

void SaleButton::OnClick() {
    // A button that was never given a sale has an empty id and does nothing.
    if (_saleId.empty()) {
        return;
    }
    // The id is copied into the callback, since the button may be given another sale before the
    // purchase ends. The analytics then still name the sale that was bought.
    const auto onBought = [this, saleId = _saleId](const OfferTakingResult& result) {
        ShowResult(_successSprite);
        _saleService->SendGemsAnalytics(saleId, result.prizes);
    };
    _salesSystem->Purchase(_saleId, {this, onBought}, {this, [this] { ShowResult(_errorSprite); }});
}

// Undoes what ShowResult did to the button. The sale id stays until AssociateWith replaces it.
void SaleButton::Clean() {
    GetComponent<Button>()->SetIsInteractable(true);
    _background->SetSprite(_normalSprite);
}

// Success and failure both end here, so a button takes no further clicks after either until Clean
// or AssociateWith enables it again.
void SaleButton::ShowResult(const Ref<Sprite>& sprite) {
    GetComponent<Button>()->SetIsInteractable(false);
    _background->SetSprite(sprite);
    _messageBus->Notify(SaleCompletedEvent{});
}

} // namespace basic

DESCRIBE(SalesMenu) {
    INJECT(_salesWarehouse, _messageBus);
    FIELDS(_buttonsContainer, _buttonsPool);
}

void SalesMenu::Initialize() {
    _buttonsPool->Initialize();
    _messageBus->Subscribe<SaleCompletedEvent>({this, &SalesMenu::OnSalePurchased});
    RefreshSalesButtons(true);
}

void SalesMenu::RefreshSalesButtons(bool removePrevious) {
    if (removePrevious) {
        // The exchange empties the list before the loop, so it afterwards holds only the buttons
        // added below. Each button is cleaned before it goes back, or the pool would later hand it
        // out with an old result sprite.
        for (const Ref<basic::SaleButton>& button : std::exchange(_buttons, {})) {
            button->Clean();
            _buttonsPool->Free(button->GetNode());
        }
    }
    for (const Ref<ISale>& sale : _salesWarehouse->All()) {
        if (const Ref<basic::SaleButton> button = _buttonsPool->Provide()->GetComponent<basic::SaleButton>()) {
            button->GetNode().SetParent(_buttonsContainer, Keep::Local);
            // Sets the scale afresh, whatever the node had in the pool.
            button->GetNode().SetLocalScale(Vec3(1));
            button->AssociateWith(sale->Id());
            _buttons.Add(button);
        }
    }
}

void SalesMenu::Clean() {
    _messageBus->UnSubscribeAll(this);
}

} // namespace game
