/*
 * Shows a pack's contents as tiles borrowed from an object pool. SetData stores the items, returns
 * the old tiles and spawns new ones, sorted into a row for big items and one for small. The list
 * of live tiles is both the record of what must go back and the count checked against the limit.
 */
#include "game/features/offers/sales/ui/SaleItemsContainerWidget.h"

#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/features/offers/sales/ui/items/SaleItemWidget.h"

namespace game {

DESCRIBE(SaleItemsContainerWidget) {
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    FIELDS(_bigItemsContent, _smallItemsContent, _mustUseShopTemplates, _maxSpawnedItems);
}

void SaleItemsContainerWidget::SetData(const SaleItems& items, const Ref<InAppStaticModel>& inApp) {
    _saleItemStaticModelsQuantity = items;
    _inAppStaticModel = inApp;
    DespawnWidgets();
    SpawnWidgets();
}

void SaleItemsContainerWidget::DespawnWidgets() {
    // The exchange empties the member list first, so a second call finds nothing to return twice.
    for (const Ref<SaleItemWidget>& widget : std::exchange(_itemWidgets, {})) {
        widget->Flush();
        _gameplayPool->unloadObject(widget->GetNode());
    }
}

void SaleItemsContainerWidget::SpawnWidgets() {
    for (const auto& [item, quantity] : _saleItemStaticModelsQuantity) {
        // Only tiles that did spawn count. With a limit of 4 and five items, one of them without a
        // prefab, the other four all appear.
        if (_itemWidgets.Count() < _maxSpawnedItems) {
            SpawnWidget(item, quantity);
        }
    }
    // An empty row would push the other off the centre.
    _smallItemsContent->SetActive(!_smallItemsContent->Children().IsEmpty());
    for (const Ref<SaleItemWidget>& widget : _itemWidgets) {
        widget->OnContentsShown();
    }
}

void SaleItemsContainerWidget::SpawnWidget(const Ref<SaleItemStaticModel>& item, int quantity) {
    const std::string& name = _mustUseShopTemplates ? item->prefab_shop : item->prefab;
    const Ref<SaleItemWidget> widget = _gameplayPool->Provide<SaleItemWidget>(name);
    if (!widget) {
        Debug::LogError("Couldnt find " + name + " on gameplay pool");
        return;
    }
    Node& node = widget->GetNode();
    node.SetParent(GetParent(*item), Keep::Local);
    // A pooled node may carry the scale and position of its last use, so both are reset under the
    // new parent.
    node.SetLocalScale(Vec3(1));
    node.SetLocalPosition({});
    // Comes before SetData, because a tile may have to prepare its inner views before they are
    // filled.
    widget->Initialize();
    widget->SetData(item, quantity, _inAppStaticModel);
    _itemWidgets.Add(widget);
}

Node& SaleItemsContainerWidget::GetParent(const SaleItemStaticModel& item) const {
    return item.is_small ? *_smallItemsContent : *_bigItemsContent;
}

} // namespace game
