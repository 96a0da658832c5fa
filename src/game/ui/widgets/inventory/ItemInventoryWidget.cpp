/*
 * Prepares an inventory item's view and guards its main button against repeated presses.
 * InitializeInternal subscribes to events and enables the button, and SetBackground fetches a
 * sprite by name from the asset provider.
 */
#include "game/ui/widgets/inventory/ItemInventoryWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/park/market/MarketSystem.h"
#include "game/services/assets/IAssetProvider.h"
#include "game/ui/core/GalvoraUISystem.h"
#include "game/ui/core/buttons/MarketButton.h"

namespace game::ui {

DESCRIBE(ItemInventoryWidget) {
    INJECT(_container, _assetProvider, _uiSystem, _marketSystem);
    FIELDS(_background, _titleLabel, _recentlyAdquiredIcon, _itemIcon, _quantityLabel, _mainButton);
}

void ItemInventoryWidget::InitializeInternal() {
    SubscribeToEvents();
    _mainButton->SetInteractable(true);
}

void ItemInventoryWidget::SetBackground(const std::string& backgroundImageName) {
    _background->SetSprite(_assetProvider->ProvideResourceByName(backgroundImageName));
}

void ItemInventoryWidget::OnMainButtonClicked() {
    // The button stays off until it is enabled again, as InitializeInternal does.
    _mainButton->SetInteractable(false);
}

} // namespace game::ui
