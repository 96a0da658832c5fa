/*
 * Turns a reward id or a sale item, with its amount, into the text and icons a widget shows. Items
 * are looked up once at injection, while resource settings are looked up at each call for an icon.
 */
#include "game/ui/widgets/resources/RewardInfoWidgetModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/resources/ResourcesUISettings.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(RewardInfoWidgetItemModel) {
    INJECT(_gameStaticModel, _assetProvider);
}

void RewardInfoWidgetItemModel::OnInject() {
    // The result may be null. Value then falls back to the plain amount and MiniIcon returns null.
    _item = _gameStaticModel->GetItem(_reward);
}

std::string RewardInfoWidgetItemModel::Value() const {
    // The type is compared without regard to case. A time warp with an amount of 3 shows its
    // timeAmount as a duration, and the 3 is not shown.
    const bool isTimeWarp = _item && EqualsIgnoreCase(_item->type, EnumName(SaleItemType::timewarp));
    return isTimeWarp ? ToShortReadableTime(_item->timeAmount) : NumberUtils::ToReadableValue(_amount);
}

Ref<Sprite> RewardInfoWidgetItemModel::MiniIcon() const {
    return _item ? _assetProvider->ProvideResourceByName(_item->iconName) : nullptr;
}

DESCRIBE(RewardInfoWidgetResourceModel) {
    INJECT(_resourcesUISettings);
}

std::string RewardInfoWidgetResourceModel::Value() const {
    return NumberUtils::ToReadableValue(_amount);
}

Ref<Sprite> RewardInfoWidgetResourceModel::MiniIcon() const {
    // A resource without settings gives a null icon rather than failing.
    return Look() ? Look()->defaultIcon : nullptr;
}

Ref<Sprite> RewardInfoWidgetResourceModel::BigIcon() const {
    return Look() ? Look()->groupIcon : nullptr;
}

Ref<ResourceUISettings> RewardInfoWidgetResourceModel::Look() const {
    return _resourcesUISettings->GetSettings(ResourceUtils::ToResource(_reward));
}

DESCRIBE(RewardInfoWidgetSaleItemModel) {
    INJECT(_assetProvider);
}

std::string RewardInfoWidgetSaleItemModel::Value() const {
    return NumberUtils::ToReadableValue(_amount);
}

Ref<Sprite> RewardInfoWidgetSaleItemModel::MiniIcon() const {
    return _assetProvider->ProvideResourceByName(_saleItem->icon);
}

} // namespace game
