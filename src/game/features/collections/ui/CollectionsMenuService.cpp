/*
 * Builds the menu's view of the collections on request. GetMenuModel creates a menu model, and
 * that model turns each controller held by the collections system into a banner model when its
 * banners are asked for. Neither step keeps what it has made.
 */
#include "game/features/collections/ui/CollectionsMenuService.h"

#include "game/features/collections/ICollectionsSystem.h"
#include "game/features/collections/ui/CollectionBannerUIModel.h"
#include "game/ui/UIServices.h"

namespace game {

DESCRIBE(CollectionsMenuUIModel) {
    INJECT(_collectionsSystem, _container);
}

List<Ref<ICollectionBannerUIModel>> CollectionsMenuUIModel::CollectionBanners() const {
    List<Ref<ICollectionBannerUIModel>> banners;
    for (const Ref<ICollectionController>& collection : _collectionsSystem->Collections()) {
        // The container makes the banner and is handed the controller it shows. A second call
        // makes new banners, so two lists never share models through this code.
        banners.Add(_container->Create<CollectionBannerUIModel>(collection));
    }
    return banners;
}

DESCRIBE(CollectionsMenuService) {
    INJECT(_container);
}

Ref<ICollectionsMenuUIModel> CollectionsMenuService::GetMenuModel() const {
    return _container->Create<CollectionsMenuUIModel>();
}

BIND_UI_SERVICE(ICollectionsMenuService, CollectionsMenuService);

} // namespace game
