#include "game/ui/widgets/resources/RewardInfoWidgetModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/kernel/format/TimeExtensionsUtil.h"
#include "game/modules/offers/sales/SaleItemStaticModel.h"
#include "game/modules/shared/resources/ResourceUtils.h"
#include "game/modules/shared/tables/GalvoraItemStaticModel.h"
#include "game/modules/shared/ui_settings/ResourcesUISettings.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/services/assets/IAssetProvider.h"
#include "game/ui/core/utils/NumberUtils.h"

namespace game::ui {

DESCRIBE(RewardInfoWidgetItemModel) {
    INJECT(_gameStaticModel, _assetProvider);
}

void RewardInfoWidgetItemModel::OnInject() {
    _item = _gameStaticModel->GetItem(_reward);
}

std::string RewardInfoWidgetItemModel::Value() const {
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

} // namespace game::ui
