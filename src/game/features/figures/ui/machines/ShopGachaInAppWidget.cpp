/*
 * Shows the store price of a spin, or the text for a spin already paid for, and tells its owner
 * which pack sells that spin. SetGacha has to come first, since the pack and the credit are both
 * derived from the spin it stores.
 */
#include "game/features/figures/ui/machines/ShopGachaInAppWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/gacha/GachaSpinStaticModel.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/features/store/GalvoraInAppStaticModel.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(ShopGachaInAppWidget) {
    INJECT(_gameStaticModel, _marketSystem, _inAppsUIService);
    FIELDS(_priceLabel);
}

void ShopGachaInAppWidget::SetGacha(const Ref<GachaSpinStaticModel>& spin) {
    _gachaSpin = spin;
    // A null spin clears the pack as well, and Refresh then leaves the label as it was.
    _inAppStaticModel = spin ? _gameStaticModel->GetInAppByGacha(spin->gacha) : nullptr;
    Refresh();
}

void ShopGachaInAppWidget::Refresh() {
    if (_inAppStaticModel) {
        _priceLabel->SetText(HasCredit() ? Localization::Get("UI_GACHA_SPIN_PAID")
                                         : _inAppsUIService->GetInAppPrice(_inAppStaticModel->id));
    }
}

bool ShopGachaInAppWidget::HasCredit() const {
    // Needs a spin to be set. The spin "EPIC_GACHA_SPIN" is looked up as
    // "SPIN_CREDITS_EPIC_GACHA_SPIN".
    return _marketSystem->GetStatistic("SPIN_CREDITS_" + _gachaSpin->id) > 0;
}

} // namespace game
