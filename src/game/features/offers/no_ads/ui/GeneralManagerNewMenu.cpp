/*
 * Chooses the menu for a general manager by the kind of island, and fills the one for regular
 * islands. PreShow takes the portrait and name from the island's static data and a model from the
 * UI service, which the buy button and the hours label then use. A click on that button goes back
 * to the same service.
 */
#include "game/features/offers/no_ads/ui/GeneralManagerNewMenu.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/offers/no_ads/ui/GeneralManagerMenu.h"
#include "game/features/offers/no_ads/ui/GeneralManagerUIService.h"
#include "game/features/offers/ui/OfferButton.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

void GalvoraUISystem::ShowGeneralManagerMenu() {
    if (_marketSystem->IsCurrentIslandEventIsland()) {
        ShowMenu(GetMenu<GeneralManagerMenu>());
    } else {
        ShowMenu(GetMenu<GeneralManagerNewMenu>());
    }
}

DESCRIBE(GeneralManagerNewMenu) {
    INJECT(_uiService, _marketSystem, _assetProvider);
    FIELDS(_picture, _nameLabel, _hoursLabel);
    PARTS(_buyButton);
}

void GeneralManagerNewMenu::Refresh() {
    // Needs a model, so SetData must have come first.
    _hoursLabel->SetText(_model->DurationFormatted());
}

void GeneralManagerNewMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, [this] { _uiService->PurchaseGeneralManager(); }});
}

void GeneralManagerNewMenu::PreShow() {
    MarketMenu::PreShow();
    const IslandStaticModel& island = *_marketSystem->CurrentIslandModel()->staticModel;
    _picture->SetSprite(_assetProvider->ProvideResourceByName(island.manager_icon));
    _nameLabel->SetText(Localization::Get(island.manager_localization_key));
    // Comes before SetOffer and Refresh, since both use `_model`.
    SetData(_uiService->GetGeneralManagerMenuModel());
    _buyButton->SetOffer(_model);
    Refresh();
}

} // namespace game
