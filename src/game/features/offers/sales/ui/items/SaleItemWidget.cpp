/*
 * Fills the tiles of a sale's items. Both SetData forms store the quantity and the icon's name,
 * one of them also the records, then call the virtual SetDataInternal. Each override here calls
 * the base first for the icon, then composes the texts for ShowTexts. Times() and ItemSeconds()
 * supply parts of those texts from the stored fields, so they are of use only after SetData.
 */
#include "game/features/offers/sales/ui/items/SaleItemWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/boosters/drafts/DraftBoosterStaticModel.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(SaleItemWidget) {
    INJECT(_assetProvider, _staticModel);
    FIELDS(_icon);
    OPTIONAL_FIELDS(_valueLabel, _nameLabel);
}

void SaleItemWidget::SetData(const Ref<SaleItemStaticModel>& item, int quantity, const Ref<InAppStaticModel>& inApp) {
    _saleItemStaticModel = item;
    _inAppStaticModel = inApp;
    _quantity = quantity;
    _iconName = item->icon;
    SetDataInternal();
}

void SaleItemWidget::SetData(const std::string& amount, const std::string& iconName) {
    // Text that is not a number counts as 0.
    _quantity = ParseInt(amount).value_or(0);
    _iconName = iconName;
    SetDataInternal();
}

// Drops the records; the quantity, icon and texts stay until the next SetData.
void SaleItemWidget::Flush() {
    _saleItemStaticModel = nullptr;
    _inAppStaticModel = nullptr;
}

void SaleItemWidget::SetDataInternal() {
    const Ref<Sprite> icon = _assetProvider->ProvideResourceByName(_iconName);
    // A name that finds nothing is tried again under the illustrations folder, so "tent" becomes
    // "Galvora/Illustrations/tent".
    _icon->SetSprite(icon ? icon : _assetProvider->ProvideResourceByName("Galvora/Illustrations/" + _iconName));
}

void SaleItemWidget::ShowTexts(const std::string& value, const std::string& name) {
    if (_valueLabel) {
        _valueLabel->SetText(value);
    }
    if (_nameLabel) {
        _nameLabel->SetText(name);
    }
}

std::string SaleItemWidget::Times() const {
    return fmt::format("x{}", _quantity);
}

int SaleItemWidget::ItemSeconds() const {
    const Ref<GalvoraItemStaticModel> item = _staticModel->GetItem(_saleItemStaticModel->id);
    // An id with no item counts as 0 seconds.
    return item ? item->timeAmount : 0;
}

// These types have no described fields of their own, so they need no field list.
REGISTER(MoneyItemWidget);
REGISTER(NoAdsItemWidget);
REGISTER(GemsItemWidget);
REGISTER(BoosterItemWidget);
REGISTER(TimeWarpItemWidget);
REGISTER(SaleItemNoAdsWidget);

void GemsItemWidget::SetDataInternal() {
    SaleItemWidget::SetDataInternal();
    ShowTexts(Times(), Localization::Get("gems", "RESOURCES"));
}

void BoosterItemWidget::SetDataInternal() {
    SaleItemWidget::SetDataInternal();
    // An id without a draft booster changes only the icon.
    if (const Ref<DraftBoosterStaticModel> booster =
            _staticModel->draftBoostersConfig.GetOr(_saleItemStaticModel->id)) {
        const std::string duration = ToShortReadableTime(ItemSeconds(), /*maxTimeUnits=*/1);
        ShowTexts(Times(), Localization::GetFormatted("UI_SALE_ITEM_BOOSTER", booster->booster_multiplier, duration));
    }
}

void TimeWarpItemWidget::SetDataInternal() {
    SaleItemWidget::SetDataInternal();
    const std::string duration = ToShortReadableTime(ItemSeconds(), /*maxTimeUnits=*/1);
    ShowTexts(Times(), Localization::Get("UI_SALE_ITEM_TIMEWARP") + " " + duration);
}

void SaleItemNoAdsWidget::SetDataInternal() {
    SaleItemWidget::SetDataInternal();
    ShowTexts(Times(), Localization::Get(DURATION_KEY) + " " + ToLongReadableTime(ItemSeconds()));
}

DESCRIBE(TitleAndDescSaleItemWidget) {
    FIELDS(_titleKey, _descKey);
}

void TitleAndDescSaleItemWidget::SetDataInternal() {
    SaleItemWidget::SetDataInternal();
    // The quantity gets grouped digits and no decimals before it goes into the title, so 1500 can
    // read "1,500".
    ShowTexts(Localization::GetFormatted(_titleKey, Format("{0:N0}", _quantity)), Localization::Get(_descKey));
}

} // namespace game
