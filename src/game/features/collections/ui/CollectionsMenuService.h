/*
 * Splits the collections' menu into a service that hands out a menu model and a model that lists
 * the banners. Callers hold just the interfaces, while the concrete classes take what they need by
 * injection. Both read methods are const and return by value, so a caller may change its list
 * freely.
 */
#pragma once

#include "game/Game.h"

namespace game {

class ICollectionBannerUIModel;
class ICollectionsSystem;

/// The list of the collections.
class ICollectionsMenuUIModel : public virtual Object {
public:
    virtual List<Ref<ICollectionBannerUIModel>> CollectionBanners() const = 0;
};

class CollectionsMenuUIModel : public ICollectionsMenuUIModel {
public:
    static void Describe(Type<CollectionsMenuUIModel>& type);

    List<Ref<ICollectionBannerUIModel>> CollectionBanners() const override;

private:
    Inject<ICollectionsSystem> _collectionsSystem;
    // Kept to create the banner models, which are made in CollectionBanners and not stored here.
    Inject<Container> _container;
};

/// Serves the collections' menu.
class ICollectionsMenuService : public virtual Object {
public:
    virtual Ref<ICollectionsMenuUIModel> GetMenuModel() const = 0;
};

class CollectionsMenuService : public ICollectionsMenuService {
public:
    static void Describe(Type<CollectionsMenuService>& type);

    Ref<ICollectionsMenuUIModel> GetMenuModel() const override;

private:
    Inject<Container> _container;
};

} // namespace game
