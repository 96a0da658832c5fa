/*
 * Shows a booster from a sale with its icon, its quantity and title, and its bonus. The base class
 * sets up the common part first; the booster record is then looked up by the sale item's id. The
 * bonus parts are optional, and each is filled independently of the others.
 */
#include "game/features/offers/sales/ui/items/GalvoraBoosterItemWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/boosters/BoosterStaticModel.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(GalvoraBoosterItemWidget) {
    OPTIONAL_FIELDS(_bonusIcon, _bonusLabel, _extendedBonusLabel);
}

void GalvoraBoosterItemWidget::SetDataInternal() {
    SaleItemWidget::SetDataInternal();
    // An id without a booster record leaves what the base class has shown.
    if (const Ref<BoosterStaticModel> booster = _staticModel->boosters.GetOr(_saleItemStaticModel->id)) {
        _icon->SetSprite(_assetProvider->ProvideResourceByName(booster->icon));
        ShowTexts(Times(), Localization::Get(booster->title_key));
        ShowBonus(*booster);
    }
}

/// A bus says how many visitors it brings.
void GalvoraBoosterItemWidget::ShowBonus(const BoosterStaticModel& booster) {
    const bool isBus = booster.type == BoosterType::Visitors;
    // A min_value of 5 and a max_value of 10 give "5~10". It is built for every booster but used
    // only for those of type Visitors.
    const std::string range = Format(QUANTITY_FORMAT_BUS_TEMPLATES, booster.min_value, booster.max_value);
    if (_bonusIcon) {
        _bonusIcon->SetSprite(_assetProvider->ProvideResourceByName(booster.bonus_icon));
    }
    if (_bonusLabel) {
        _bonusLabel->SetText(isBus ? range : Localization::Get(booster.title_key));
    }
    if (_extendedBonusLabel) {
        // For a bus the description is a format that takes the range; other boosters have a
        // finished text, looked up without arguments.
        _extendedBonusLabel->SetText(isBus ? Localization::GetFormatted(booster.bonus_description_key, range)
                                           : Localization::Get(booster.bonus_description_key));
    }
}

} // namespace game
