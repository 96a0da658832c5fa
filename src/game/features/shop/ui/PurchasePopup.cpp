/*
 * Runs the confirmation before a purchase: it shows an icon and a price, and on acceptance closes
 * the popup and then calls the derived class's Buy.
 */
#include "game/features/shop/ui/PurchasePopup.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "game/features/shop/ui/ShopAnalytics.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/menus/PopupMenu.h"
#include "game/ui/widgets/prices/ButtonPriceReactive.h"

namespace game {

DESCRIBE(PurchasePopup) {
    INJECT(_shopAnalytics);
    FIELDS(_mainIcon, _acceptButton);
}

void PurchasePopup::SubscribeToEventsInternal() {
    PopupMenu::SubscribeToEventsInternal();
    Listen(_acceptButton->button->onClick, {this, [this] { StartLastingRoutine(Accept()); }});
}

void PurchasePopup::ShowOffer(const std::string& icon, int price) {
    _mainIcon->SetSprite(Sprite::FindOrReport(icon));
    _acceptButton->SetRequiredPrice(price);
}

Routine PurchasePopup::Accept() {
    UnSubscribeToEvents(); // A second tap must not buy again.
    // Buy waits for the closing to finish, so whatever it opens does not meet this popup still on
    // screen.
    co_await UiSystem->CloseMenu(this);
    Buy();
}

} // namespace game
