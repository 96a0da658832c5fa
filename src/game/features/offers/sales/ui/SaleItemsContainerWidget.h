#pragma once

#include "game/features/offers/sales/SaleService.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

class SaleItemWidget;

/// The contents of a pack, each as the prefab that its record names. Small items follow the big ones.
class SaleItemsContainerWidget : public BaseWidget {
public:
    static void Describe(Type<SaleItemsContainerWidget>& type);

    /// Replaces what it showed.
    void SetData(const SaleItems& items, const Ref<InAppStaticModel>& inApp);
    void DespawnWidgets();

private:
    void SpawnWidget(const Ref<SaleItemStaticModel>& item, int quantity, const Ref<InAppStaticModel>& inApp);

    Inject<Container> _container;
    Ref<Node> _bigItemsContent;
    Ref<Node> _smallItemsContent;
    bool _mustUseShopTemplates = false;
    int _maxSpawnedItems = 4;
    List<Ref<SaleItemWidget>> _itemWidgets;
};

} // namespace game
