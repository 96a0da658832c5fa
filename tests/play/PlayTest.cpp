/*
 * Marks the products of the client sales as bought before a test plays on, so that those sales are
 * not offered in the middle of it.
 */
#include "support/PlayTest.h"

#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace support {

void PlayTest::PassOverSales() {
    for (const auto& [id, sale] : Service<game::MarketGameStaticModel>()->clientSales) {
        // Sales with a negative duration are left alone; a duration of 0 is still marked.
        if (sale->duration < 0) {
            continue;
        }
        for (const std::string& inAppId : sale->in_apps) {
            Service<game::ClientSaleService>()->MarkClientSaleAsBought(id, inAppId);
        }
    }
}

} // namespace support
