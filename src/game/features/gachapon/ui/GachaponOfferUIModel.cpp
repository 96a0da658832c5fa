/*
 * Describes an offer from two ids: one gives its texts and price, the other tells whether it is
 * owned. Each answer is looked up when asked for, so a purchase shows at the next query.
 */
#include "game/features/gachapon/ui/GachaponOfferUIModel.h"

#include "engine/core/locale/Format.h"
#include "engine/core/locale/Localization.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/shop/IShopUIService.h"

namespace game {

DESCRIBE(GachaponOfferUIModel) {
    INJECT(_premiumResearchSystem, _shopUIService);
}

GachaponOfferUIModel::GachaponOfferUIModel(std::string offerId, std::string premiumResearchId)
    : _offerId(std::move(offerId)), _premiumResearchId(std::move(premiumResearchId)) {}

std::string GachaponOfferUIModel::Title() const {
    // An offer id of "offer_a" gives the key UI_OFFER_A_TITLE.
    return Localization::Get(Format("UI_{0}_TITLE", ToUpper(_offerId)));
}

std::string GachaponOfferUIModel::Desc() const {
    return Localization::Get(Format("UI_{0}_DESC", ToUpper(_offerId)));
}

bool GachaponOfferUIModel::HasPurchased() const {
    return _premiumResearchSystem->HasPremiumResearch(_premiumResearchId);
}

std::string GachaponOfferUIModel::Price() const {
    // The offer id must be one that the shop service can resolve.
    return _shopUIService->GetInAppUIModel(_offerId)->Price();
}

} // namespace game
