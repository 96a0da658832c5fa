#pragma once

#include "game/features/offers/sales/SaleService.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

class InAppStaticModel;
class SaleItemStaticModel;
class SaleItemWidget;
class SceneObjectPool;

/// The contents of a pack, each as the tile of the park's pool that its record names. Small items follow the big ones.
class SaleItemsContainerWidget : public BaseWidget {
public:
    static void Describe(Type<SaleItemsContainerWidget>& type);

    /// Replaces what it showed.
    void SetData(const SaleItems& items, const Ref<InAppStaticModel>& inApp);
    void DespawnWidgets();

private:
    void SpawnWidgets();
    void SpawnWidget(const Ref<SaleItemStaticModel>& item, int quantity);
    Node& GetParent(const SaleItemStaticModel& item) const;

    Inject<SceneObjectPool> _gameplayPool;
    Ref<Node> _bigItemsContent;
    Ref<Node> _smallItemsContent;
    bool _mustUseShopTemplates = false;
    int _maxSpawnedItems = 4;

    Ref<InAppStaticModel> _inAppStaticModel;
    SaleItems _saleItemStaticModelsQuantity;
    List<Ref<SaleItemWidget>> _itemWidgets;
};

} // namespace game
