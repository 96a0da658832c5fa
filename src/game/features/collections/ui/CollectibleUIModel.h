/*
 * Declares what the widgets see of a figure, apart from the game's own model. Both classes wrap a
 * collectible model given to the constructor and receive their services by injection, so they have
 * to be created in a way that fills the injected members.
 */
#pragma once

#include "game/ui/effects/FigureWidget.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class IAssetProvider;
class ICollectibleModel;
class ICollectionsUIService;

// Each value has a state widget of its own in CollectibleWidget.h, so a new one needs a new widget
// there.
enum class eCollectibleState { LOCKED, UNLOCKED };
ENUM_NAMES(eCollectibleState, LOCKED, UNLOCKED);

/// One figure of a collection, and how many of it the player has.
class ICollectibleUIModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual std::string Name() const = 0;
    virtual eCollectibleState State() const = 0;
    virtual int CurrentAmount() const = 0;
    virtual Ref<IFigureUIModel> FigureUIModel() const = 0;
    virtual Ref<Sprite> Icon() const = 0;
};

// Keeps no copy of the amount or the state; both come from the wrapped model when asked.
class CollectibleUIModel : public ICollectibleUIModel {
public:
    static void Describe(Type<CollectibleUIModel>& type);

    explicit CollectibleUIModel(Ref<ICollectibleModel> collectibleModel)
        : _collectibleModel(std::move(collectibleModel)) {}

    std::string Id() const override;
    std::string Name() const override;
    eCollectibleState State() const override;
    int CurrentAmount() const override;
    Ref<IFigureUIModel> FigureUIModel() const override;
    Ref<Sprite> Icon() const override;

private:
    Inject<ICollectionsUIService> _collectionsUIService;
    // Must be set: the methods use it without a test, unlike the collectible of
    // FigureCollectibleUIModel.
    Ref<ICollectibleModel> _collectibleModel;
};

/// A collectible on its pedestal. Of an unknown one there is only the pedestal.
class FigureCollectibleUIModel : public IFigureUIModel {
public:
    static void Describe(Type<FigureCollectibleUIModel>& type);

    explicit FigureCollectibleUIModel(Ref<ICollectibleModel> collectible) : _collectible(std::move(collectible)) {}

    Ref<Sprite> BaseIcon() const override;
    Ref<Sprite> FigureIcon() const override;

private:
    Inject<IAssetProvider> _assetProvider;
    // May be empty, which leaves FigureIcon without a sprite.
    Ref<ICollectibleModel> _collectible;
};

} // namespace game
