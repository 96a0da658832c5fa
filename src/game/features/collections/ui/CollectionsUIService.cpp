/*
 * Turns the ids of collections, collectibles and rarities into what a menu can show: names,
 * sprites, colours and models. Names come from localization keys built out of the id, and the
 * illustration from a resource name built the same way. Figures and banners go through the
 * collections system first, and the container then wraps what was found in a UI model. Nothing is
 * cached here, so each call does its lookup again.
 */
#include "game/features/collections/ui/CollectionsUIService.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/collections/ICollectionsSystem.h"
#include "game/features/collections/ui/CollectibleUIModel.h"
#include "game/features/collections/ui/CollectionBannerUIModel.h"
#include "game/features/collections/ui/CollectionsUISettings.h"
#include "game/park/common/LanguageConstants.h"
#include "game/ui/UIServices.h"
#include "game/ui/effects/FigureWidget.h"

namespace game {

BIND_UI_SERVICE(ICollectionsUIService, CollectionsUIService);

DESCRIBE(CollectionsUIService) {
    INJECT(_assetProvider, _collectionsSystem, _container, _settings);
}

std::string CollectionsUIService::GetCollectionName(const std::string& collectionId) const {
    // The id FOREST is looked up under the key FOREST_NAME.
    return Localization::Get(collectionId + NAME_SUFFIX, LanguageConstants::SHEET_COLLECTIONS);
}

Ref<Sprite> CollectionsUIService::GetCollectionIllustration(const std::string& collectionId) const {
    // The id is put in lower case before the prefix is added, so FOREST asks for banner_forest.
    // Resources must be named to match.
    return _assetProvider->ProvideResourceByName(ILLUSTRATION_PREFIX + ToLower(collectionId));
}

std::string CollectionsUIService::GetCollectibleName(const std::string& collectibleId) const {
    return Localization::Get(collectibleId + NAME_SUFFIX, LanguageConstants::SHEET_COLLECTIONS);
}

Ref<Sprite> CollectionsUIService::GetCollectibleIcon(const std::string& collectibleId) const {
    // The icon is taken from a figure model made just for this call, so the icon and the figure
    // come from the same source.
    return GetCollectibleFigureUIModel(collectibleId)->FigureIcon();
}

Ref<IFigureUIModel> CollectionsUIService::GetCollectibleFigureUIModel(const std::string& collectibleId) const {
    return _container->Create<FigureCollectibleUIModel>(_collectionsSystem->FindCollectible(collectibleId));
}

std::string CollectionsUIService::GetRarityName(const std::string& rarity) const {
    // RARE becomes UI_RARITY_RARE. No sheet is passed here, unlike for the names of collections
    // and collectibles.
    return Localization::Get("UI_RARITY_" + rarity);
}

Color CollectionsUIService::GetRarityColor(const std::string& rarity, int colorIndex) const {
    return ArrayUtils::SafeGet(_settings->FindRaritySettings(rarity)->rarityColors, colorIndex);
}

Ref<ICollectionBannerUIModel> CollectionsUIService::GetCollectionBannerUIModel(const std::string& collectionId) const {
    const Ref<ICollectionController> collection = _collectionsSystem->Find(collectionId);
    // The lookup is checked first, so no banner model is created without a controller behind it.
    return collection ? _container->Create<CollectionBannerUIModel>(collection) : nullptr;
}

} // namespace game
