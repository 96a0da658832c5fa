/*
 * Turns the item quantities of a gacha view into models for the widgets of a pack. `CreateAll`
 * looks up each listed id among the sale items and builds a model that joins the item with its
 * quantity. The model then works out its icons and texts each time it is asked.
 */
#include "game/features/rewards/spins/ui/GachaItemWidgetUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/offers/sales/SalesRepository.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(GachaItemWidgetUIModel) {
    INJECT(_assetProvider, _staticModel, _resourcesUIService);
}

GachaItemUIModels GachaItemWidgetUIModel::CreateAll(Container& container, const Ref<GachaViewStaticModel>& gachaView) {
    if (!gachaView) {
        return {};
    }
    GachaItemUIModels models;
    for (const std::string& itemId : gachaView->ItemsQuantity().Keys()) {
        // Ids that the sales repository does not know are left out, so there can be fewer models
        // than entries: with quantities for "a" and "b" and only "a" known, one model results.
        if (const Ref<SaleItemStaticModel> item = container.Resolve<SalesRepository>()->FindSaleItem(itemId)) {
            models.Add(container.Create<GachaItemWidgetUIModel>(*gachaView, item));
        }
    }
    return models;
}

GachaItemWidgetUIModel::GachaItemWidgetUIModel(const GachaViewStaticModel& gachaView,
                                               const Ref<SaleItemStaticModel>& item)
    : _itemStaticModel(item), _quantity(gachaView.ItemsQuantity().GetOr(item->id)) {}

List<Ref<Sprite>> GachaItemWidgetUIModel::PreviewIcons() const {
    return {_assetProvider->ProvideResourceByName(_itemStaticModel->icon)};
}

Ref<Sprite> GachaItemWidgetUIModel::TitleIcon() const {
    // The item's own small icon wins. Without one, a resource falls back to its default icon and
    // anything else has none. The check for a resource has to come before `ToResource`, which
    // turns the item's type into a resource.
    if (!_itemStaticModel->icon_mini.empty()) {
        return _assetProvider->ProvideResourceByName(_itemStaticModel->icon_mini);
    }
    if (!_itemStaticModel->IsResource()) {
        return nullptr;
    }
    return _resourcesUIService->GetResourceDefaultIcon(ResourceUtils::ToResource(_itemStaticModel->type));
}

std::string GachaItemWidgetUIModel::Title() const {
    return NumberUtils::ToReadableValue(_quantity);
}

std::string GachaItemWidgetUIModel::Info() const {
    if (ItemType() != SaleItemType::timewarp) {
        return "not defined";
    }
    // The length of a time warp is not in the sale item, so it is read from the park's item with
    // the same id.
    return ToShortReadableTime(_staticModel->GetItem(_itemStaticModel->id)->timeAmount);
}

} // namespace game
