/*
 * Shows every pack of a season sale, reading all its content through a UI model. SetSale creates
 * that model and has to run before the menu is shown, because Refresh and the tick use it
 * unchecked.
 */
#include "game/features/offers/season_sales/ui/SeasonalSaleOfferMenu.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/offers/season_sales/ui/SeasonalSaleOfferMenuUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/utils/CustomIdentifier.h"

namespace game {

void GalvoraUISystem::ShowSeasonalSaleOfferMenu(const Ref<SeasonSaleModel>& saleModel) {
    SeasonalSaleOfferMenu& menu = GetMenu<SeasonalSaleOfferMenu>();
    menu.SetSale(saleModel);
    ShowMenu(menu);
}

DESCRIBE(SeasonalSaleOfferMenu) {
    INJECT(_menuService);
    FIELDS(_backgrounds, _titleLabel, _timeLeftLabel);
}

void SeasonalSaleOfferMenu::SetSale(const Ref<SeasonSaleModel>& saleModel) {
    _model = _menuService->GetMenuUIModel(saleModel);
}

void SeasonalSaleOfferMenu::PreShow() {
    SalePacksMenu::PreShow();
    // Refresh hands the packs over before UnfoldPacks runs on them.
    Refresh();
    UnfoldPacks();
}

void SeasonalSaleOfferMenu::Refresh() {
    for (const Ref<CustomIdentifier>& background : _backgrounds) {
        // The identifier must equal the visual_id exactly, including case, while the title key
        // below is upper-cased.
        background->GetNode().SetActive(background->Id() == _model->SeasonSaleVisualId());
    }
    _titleLabel->SetText(Localization::Get("SEASON_SALE_TITLE_" + ToUpper(_model->SeasonSaleVisualId())));
    _timeLeftLabel->SetText(_model->TimeLeftText());
    ShowPacks(_model->InAppOfferPreviewModels());
}

void SeasonalSaleOfferMenu::TickInternal(float deltaTime) {
    // Only the time changes between refreshes, so the packs are not rebuilt on each tick.
    _timeLeftLabel->SetText(_model->TimeLeftText());
}

void SeasonalSaleOfferMenu::OnPurchaseInAppButtonClicked(const std::string& inAppId) {
    _menuService->PurchaseOffer(_model->SeasonSaleId(), inAppId);
}

} // namespace game
