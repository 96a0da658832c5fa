/*
 * Passes season sale events to the UI system and remembers the id of the sale shown last, so a
 * late hide of an earlier sale does not close the present one.
 */
#include "game/features/offers/season_sales/GalvoraSeasonSaleEventListener.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/offers/season_sales/SeasonSaleModel.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(GalvoraSeasonSaleEventListener) {
    INJECT(_uiSystem);
}

void GalvoraSeasonSaleEventListener::OnSeasonSaleShow(const Ref<SeasonSaleModel>& sale) {
    Debug::Log("#SeasonSale# Showing sale: " + sale->id);
    _activeSaleId = sale->id;
    _uiSystem->ShowSeasonSale(sale);
}

void GalvoraSeasonSaleEventListener::OnSeasonSaleHide(const Ref<SeasonSaleModel>& sale) {
    Debug::Log("#SeasonSale# Hiding sale: " + sale->id);
    if (IsAnySaleActive() && _activeSaleId == sale->id) {
        // Cleared before the UI call, so IsAnySaleActive() is already false while the menus react.
        _activeSaleId.clear();
        _uiSystem->HideSeasonSale(sale);
    }
}

void GalvoraSeasonSaleEventListener::OnSeasonSaleRefresh(const Ref<SeasonSaleModel>& sale) {
    _uiSystem->RefreshSeasonSale(sale);
}

} // namespace game
