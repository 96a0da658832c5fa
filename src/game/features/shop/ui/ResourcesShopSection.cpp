/*
 * Builds a shop section from the product tables: initialization makes one card for each matching
 * pack, and a refresh merely passes on to those cards. Nothing in the refresh adds or removes a
 * card.
 */
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/kernel/utils/Tools.h"
#include "game/features/shop/ui/ShopInAppWidget.h"
#include "game/features/shop/ui/ShopSectionWidget.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

/// The store's packs of one category, each a copy of the section's template.
class ResourcesShopSection : public SimpleShopSection {
public:
    static void Describe(Type<ResourcesShopSection>& type);

protected:
    void InitializeInternal() override {
        for (const Ref<InAppStaticModel>& inApp :
             ShopInAppWidget::PacksOfCategory(*_gameStaticModel, _inAppCategoryId)) {
            // SetInApp only stores the pack; the card gets its texts and picture when
            // RefreshInternal next runs.
            _shopWidgets.Add(Instantiate(_template, _widgetsParent, _container))->SetInApp(inApp);
        }
    }

    void RefreshInternal() override {
        for (const Ref<ShopInAppWidget>& widget : _shopWidgets) {
            widget->Refresh();
        }
    }

private:
    Inject<Container> _container;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Ref<Node> _widgetsParent;
    Ref<ShopInAppWidget> _template;
    // Zero equals ShopInAppWidget::GemsCategory, so a value left at the default selects the gem
    // packs.
    int _inAppCategoryId = 0;
    List<Ref<ShopInAppWidget>> _shopWidgets;
};

DESCRIBE(ResourcesShopSection) {
    INJECT(_container, _gameStaticModel);
    FIELDS(_widgetsParent, _template, _inAppCategoryId);
}

} // namespace game
