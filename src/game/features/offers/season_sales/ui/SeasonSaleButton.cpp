/*
 * Turns a sale model into the look of the button. SetUpSale picks the background, icon, effect and
 * discount label once, while RefreshTimer rereads the remaining time from the same model for the
 * countdown. _saleModel links the two: while it is null, RefreshTimer hides the button.
 */
#include "game/features/offers/season_sales/ui/SeasonSaleButton.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/offers/season_sales/SeasonSaleModel.h"
#include "game/features/offers/season_sales/SeasonSaleStaticModel.h"
#include "game/features/offers/season_sales/eSeasonSale.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/utils/CustomIdentifier.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(SeasonSaleButton) {
    INJECT(_assetProvider, _staticModel);
    FIELDS(_backgrounds, _iconDefault, _timeLeftLabel, _particlesDefault);
    OPTIONAL_FIELDS(_offerLabel);
}

void SeasonSaleButton::SetUpSale(const Ref<SeasonSaleModel>& sale) {
    if (!sale->isActive) {
        HideButton();
        return;
    }
    // A sale of an unknown theme only clears _saleModel here. The node stays as it was until the
    // next RefreshTimer finds no sale and hides it.
    const bool hasTheme = SeasonOf(sale->visual_id) != eSeasonSale::NONE;
    _saleModel = hasTheme ? sale : nullptr;
    if (hasTheme) {
        SetData();
    }
}

void SeasonSaleButton::HideButton() {
    _saleModel = nullptr;
    // No index equals -1, so this switches every effect off.
    ShowOnlyEffect(-1);
    GetNode().SetActive(false);
}

void SeasonSaleButton::RefreshTimer() {
    if (!_saleModel || _saleModel->remainingTime < 1) {
        HideButton();
        return;
    }
    _timeLeftLabel->SetText(ToCountdown(_saleModel->remainingTime));
}

void SeasonSaleButton::SetData() {
    const GalvoraSeasonSaleStaticModel& record = *_staticModel->GetSeasonSale(_saleModel->id);
    for (const Ref<CustomIdentifier>& background : _backgrounds) {
        background->GetNode().SetActive(background->Id() == _saleModel->visual_id);
    }
    _iconDefault->SetSprite(_assetProvider->ProvideResourceByName(ICON_PREFIX + _saleModel->visual_id));
    ShowOnlyEffect(record.particle_index);
    if (_offerLabel) {
        _offerLabel->GetNode().SetActive(record.show_discount_on_main_menu_button);
        _offerLabel->SetText(ToPercentage(record.discount));
    }
    // The node is activated before RefreshTimer, which hides it again if less than a second is
    // left. The other way round, an expired sale would stay on screen.
    GetNode().SetActive(true);
    RefreshTimer();
}

void SeasonSaleButton::ShowOnlyEffect(int shownIndex) {
    for (int index = 0; index < _particlesDefault.Count(); ++index) {
        _particlesDefault[index]->SetActive(index == shownIndex);
    }
}

} // namespace game
