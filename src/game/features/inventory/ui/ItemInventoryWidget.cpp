/*
 * Does the work common to all item cards: fills the labels and icons, listens to the button and
 * limits it to one tap. Initialising arms the button, and the base tap handler disarms it until
 * the card is initialised again.
 */
#include "game/features/inventory/ui/ItemInventoryWidget.h"

#include "engine/core/locale/Format.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

DESCRIBE(ItemInventoryWidget) {
    INJECT(_container, _assetProvider, _uiSystem);
    FIELDS(_background, _titleLabel, _recentlyAdquiredIcon, _itemIcon, _quantityLabel, _mainButton);
}

void ItemInventoryWidget::InitializeInternal() {
    SubscribeToEvents();
    _mainButton->SetInteractable(true);
}

void ItemInventoryWidget::SubscribeToEventsInternal() {
    Listen(_mainButton->onClick, {this, &ItemInventoryWidget::OnMainButtonClicked});
}

void ItemInventoryWidget::SetBackground(const std::string& backgroundImageName) {
    _background->SetSprite(_assetProvider->ProvideResourceByName(backgroundImageName));
}

void ItemInventoryWidget::OnMainButtonClicked() {
    _mainButton->SetInteractable(false);
}

void ItemInventoryWidget::ShowItem(const std::string& title, const std::string& icon, bool isRecent) {
    _titleLabel->SetText(title);
    _itemIcon->SetSprite(Sprite::FindOrReport(icon));
    // Quantity belongs to the derived card, which must have its data before it calls ShowItem.
    // With 3 held the label reads x3.
    _quantityLabel->SetText(Format("x{0}", Quantity()));
    // A card's layout may leave this icon out; the other parts are used untested and must be
    // there.
    if (_recentlyAdquiredIcon) {
        _recentlyAdquiredIcon->SetActive(isRecent);
    }
}

} // namespace game
