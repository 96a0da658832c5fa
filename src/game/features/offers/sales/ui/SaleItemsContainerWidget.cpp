#include "game/features/offers/sales/ui/SaleItemsContainerWidget.h"

#include "engine/scene/Assets.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/features/offers/sales/ui/SaleItemWidgets.h"

namespace game {

DESCRIBE(SaleItemsContainerWidget) {
    INJECT(_container);
    FIELDS(_bigItemsContent, _smallItemsContent, _mustUseShopTemplates, _maxSpawnedItems);
}

void SaleItemsContainerWidget::SetData(const SaleItems& items, const Ref<InAppStaticModel>& inApp) {
    DespawnWidgets();
    for (const auto& [item, quantity] : items) {
        if (_itemWidgets.Count() < _maxSpawnedItems) {
            SpawnWidget(item, quantity, inApp);
        }
    }
    _smallItemsContent->SetActive(!_smallItemsContent->Children().IsEmpty());
}

void SaleItemsContainerWidget::DespawnWidgets() {
    for (const Ref<SaleItemWidget>& widget : std::exchange(_itemWidgets, {})) {
        widget->GetNode().SetActive(false);
        Destroy(widget->GetNode());
    }
}

void SaleItemsContainerWidget::SpawnWidget(const Ref<SaleItemStaticModel>& item, int quantity,
                                           const Ref<InAppStaticModel>& inApp) {
    const std::string& name = _mustUseShopTemplates ? item->prefab_shop : item->prefab;
    if (!Assets::HasPrefab(name)) {
        Debug::LogError("Couldnt find " + name + " on gameplay pool");
        return;
    }
    Node& parent = item->is_small ? *_smallItemsContent : *_bigItemsContent;
    SaleItemWidget& widget = *_itemWidgets.Add(Instantiate(Assets::Load<SaleItemWidget>(name), parent, _container));
    widget.Initialize();
    widget.SetData(item, quantity, inApp);
}

} // namespace game
