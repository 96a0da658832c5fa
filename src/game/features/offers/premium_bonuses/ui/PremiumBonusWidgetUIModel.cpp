/*
 * Works out the stat text, the gem cost and whether the bonus can be bought, using the resource
 * and bonus services for the last two.
 */
#include "game/features/offers/premium_bonuses/ui/PremiumBonusWidgetUIModel.h"

#include "engine/core/locale/Format.h"
#include "game/features/offers/premium_bonuses/IPremiumBonusesSystem.h"
#include "game/park/currencies/eResource.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

DESCRIBE(PremiumBonusWidgetUIModel) {
    INJECT(_resources, _bonusesUIService);
}

std::string PremiumBonusWidgetUIModel::StatTextValue() const {
    // The value is a fraction, which the percent format multiplies by 100: 0.25 becomes "+25%".
    return Format("+{0:0%}", _record->BonusValue());
}

Ref<IResourceUIModel> PremiumBonusWidgetUIModel::Cost() const {
    return _resources->GetResourceUIModel(eResource::GEMS, _record->Price());
}

bool PremiumBonusWidgetUIModel::CanBuy() const {
    return _bonusesUIService->CanBuyPremiumBonus(Id());
}

} // namespace game
