/*
 * Declares the one place where menus get the texts, pictures and models of collections by id, so
 * that they need to know neither the key patterns nor the collections system. The interface is
 * what callers see, and the implementation adds the injected sources and the two name parts from
 * which keys are built. Arguments are plain strings, rarities included, and results are values or
 * shared references.
 */
#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class CollectionsUISettings;
class IAssetProvider;
class ICollectionBannerUIModel;
class ICollectionsSystem;
class IFigureUIModel;

/// How the menus present the collections and their figures.
class ICollectionsUIService : public virtual Object {
public:
    // Takes the bare id, as the suffix is added inside.
    virtual std::string GetCollectionName(const std::string& collectionId) const = 0;
    virtual Ref<Sprite> GetCollectionIllustration(const std::string& collectionId) const = 0;
    virtual std::string GetCollectibleName(const std::string& collectibleId) const = 0;
    virtual Ref<Sprite> GetCollectibleIcon(const std::string& collectibleId) const = 0;
    virtual Ref<IFigureUIModel> GetCollectibleFigureUIModel(const std::string& collectibleId) const = 0;
    // The rarity is given as the text that completes the localization key, not as the enum.
    virtual std::string GetRarityName(const std::string& rarity) const = 0;
    /// The index is clamped to the rarity's colours.
    virtual Color GetRarityColor(const std::string& rarity, int colorIndex) const = 0;
    /// Empty for an unknown collection.
    virtual Ref<ICollectionBannerUIModel> GetCollectionBannerUIModel(const std::string& collectionId) const = 0;
};

class CollectionsUIService : public ICollectionsUIService {
public:
    static void Describe(Type<CollectionsUIService>& type);

    // Shared by collections and collectibles, whose names are in the same sheet. A collection and
    // a collectible with equal ids would therefore get the same name.
    static constexpr const char* NAME_SUFFIX = "_NAME";
    // Goes before the lower-case id, so a new collection needs an illustration named in this way.
    static constexpr const char* ILLUSTRATION_PREFIX = "banner_";

    std::string GetCollectionName(const std::string& collectionId) const override;
    Ref<Sprite> GetCollectionIllustration(const std::string& collectionId) const override;
    std::string GetCollectibleName(const std::string& collectibleId) const override;
    Ref<Sprite> GetCollectibleIcon(const std::string& collectibleId) const override;
    Ref<IFigureUIModel> GetCollectibleFigureUIModel(const std::string& collectibleId) const override;
    std::string GetRarityName(const std::string& rarity) const override;
    Color GetRarityColor(const std::string& rarity, int colorIndex) const override;
    Ref<ICollectionBannerUIModel> GetCollectionBannerUIModel(const std::string& collectionId) const override;

private:
    Inject<IAssetProvider> _assetProvider;
    Inject<ICollectionsSystem> _collectionsSystem;
    Inject<Container> _container;
    // Holds the colours by rarity.
    Inject<CollectionsUISettings> _settings;
};

} // namespace game
