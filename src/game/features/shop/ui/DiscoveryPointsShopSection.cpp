/*
 * Fills a shop section with one widget for each pack in the gem category. The packs are read from
 * the static model while the section initializes, and each widget is taken from the gameplay pool,
 * placed under the parent node and given its pack. Later refreshes redraw the widgets already
 * taken and do not read the pack list again.
 */
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/features/shop/ui/ShopInAppWidget.h"
#include "game/features/shop/ui/ShopSectionWidget.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/menus/MenuPages.h"
#include "game/ui/widgets/pools/PooledWidgets.h"

namespace game {

/// The gem packs under the discovery points' rule, with widgets from the park's pool.
class DiscoveryPointsShopSection : public ShopSectionWidget {
public:
    static void Describe(Type<DiscoveryPointsShopSection>& type);

    eShopSection ShopSection() const override { return eShopSection::DISCOVERY_POINTS; }

protected:
    void InitializeInternal() override {
        for (const Ref<InAppStaticModel>& inApp :
             ShopInAppWidget::PacksOfCategory(*_gameStaticModel, ShopInAppWidget::GemsCategory)) {
            _shopWidgets.Take(*_gameplayPool, "ShopInApp", *_widgetsParent).SetInApp(inApp);
        }
    }

    void RefreshInternal() override {
        for (const Ref<ShopInAppWidget>& widget : _shopWidgets.All()) {
            widget->Refresh();
        }
    }

private:
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<SceneObjectPool> _gameplayPool;
    Ref<Node> _widgetsParent;
    PooledWidgets<ShopInAppWidget> _shopWidgets;
};

DESCRIBE(DiscoveryPointsShopSection) {
    INJECT(_gameStaticModel);
    // The pool is requested by id, so the section gets the one bound as the gameplay pool.
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    FIELDS(_widgetsParent);
}

} // namespace game
