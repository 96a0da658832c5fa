/*
 * Supplies what a pack's card shows: its state, items, button and design tier. CreateAll makes the
 * models in the order of the sale's packs. Each model keeps just ids and asks the services at
 * every call, so a refresh after a purchase finds the new state without a new model.
 */
#include "game/features/offers/sales/ui/InAppOfferPreviewWidgetUIModel.h"

#include "game/base/data/store/InAppStaticModel.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(InAppOfferPreviewWidgetUIModel) {
    INJECT(_container, _staticModel, _clientSaleService, _inAppsUIService);
}

InAppOfferPreviewUIModels InAppOfferPreviewWidgetUIModel::CreateAll(Container& container, const std::string& saleId,
                                                                    const List<std::string>& inAppIds) {
    constexpr int LastTier = 3;
    InAppOfferPreviewUIModels models;
    for (const std::string& inAppId : inAppIds) {
        // The count is read before the model is added: the first pack gets 0 + 1, "Tier1", and the
        // fourth gets min(4, 3), "Tier3".
        const std::string tierId = fmt::format("Tier{}", std::min(models.Count() + 1, LastTier));
        models.Add(container.Create<InAppOfferPreviewWidgetUIModel>(saleId, inAppId, tierId));
    }
    return models;
}

InAppOfferPreviewWidgetUIModel::eState InAppOfferPreviewWidgetUIModel::State() const {
    return _clientSaleService->IsClientSaleInAppPurchased(_saleId, _inAppId) ? eState::PURCHASED
                                                                             : eState::NOT_PURCHASED;
}

GachaItemUIModels InAppOfferPreviewWidgetUIModel::GachaItemModels() const {
    const Ref<InAppStaticModel> inApp = _staticModel->GetInApp(_inAppId);
    // A pack without a record passes a null view on, so that its gacha is never read.
    return GachaItemWidgetUIModel::CreateAll(*_container, inApp ? _staticModel->GetGachaView(inApp->gacha) : nullptr);
}

Ref<IInAppOfferButtonUIModel> InAppOfferPreviewWidgetUIModel::OfferButtonModel() const {
    return InAppOfferButtonUIModel::Of(*_inAppsUIService, _inAppId);
}

} // namespace game
