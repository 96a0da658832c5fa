/*
 * Declares what the popup of a collection reads and the service that provides it. The popup asks
 * the service for a model by id, reads figures and rewards from it, and later sends the same id
 * back to claim. The models are thin views: they hold a controller or a static item and get the
 * rest from injected services.
 */
#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class IAssetProvider;
class ICollectibleUIModel;
class ICollectionController;
class ICollectionsSystem;
class ICollectionsUIService;
class MarketGameStaticModel;
class PopupsSystem;
class SaleItemStaticModel;
class SalesRepository;

/// One part of a collection's reward.
class ICollectibleRewardInfoUIModel : public virtual Object {
public:
    virtual Ref<Sprite> Icon() const = 0;
    virtual std::string Amount() const = 0;
};

class CollectibleRewardInfoUIModel : public ICollectibleRewardInfoUIModel {
public:
    static void Describe(Type<CollectibleRewardInfoUIModel>& type);

    // The item may be null, which leaves the reward without an icon. The amount is text that has
    // already been formatted for display.
    CollectibleRewardInfoUIModel(Ref<SaleItemStaticModel> itemStaticModel, std::string amount)
        : _itemStaticModel(std::move(itemStaticModel)), _amount(std::move(amount)) {}

    Ref<Sprite> Icon() const override;
    std::string Amount() const override;

private:
    Inject<IAssetProvider> _assetProvider;
    Ref<SaleItemStaticModel> _itemStaticModel;
    std::string _amount;
};

/// A collection's figures and its reward.
class ICollectionInfoPopupUIModel : public virtual Object {
public:
    virtual std::string CollectionId() const = 0;
    virtual std::string CollectionName() const = 0;
    virtual bool CanClaimReward() const = 0;
    // Tells apart the two reasons for having nothing to claim: the reward was taken, or the
    // collection is not complete. The popup reads it for its alert.
    virtual bool IsClaimed() const = 0;
    // The list and its models are built anew at each call, so keep the result when it is needed
    // more than once.
    virtual List<Ref<ICollectibleUIModel>> Collectibles() const = 0;
    /// Absent when the tables lack its spin.
    virtual std::optional<List<Ref<ICollectibleRewardInfoUIModel>>> Rewards() const = 0;
};

class CollectionInfoPopupUIModel : public ICollectionInfoPopupUIModel {
public:
    static void Describe(Type<CollectionInfoPopupUIModel>& type);

    explicit CollectionInfoPopupUIModel(Ref<ICollectionController> collection) : _collection(std::move(collection)) {}

    std::string CollectionId() const override;
    std::string CollectionName() const override;
    bool CanClaimReward() const override;
    bool IsClaimed() const override;
    List<Ref<ICollectibleUIModel>> Collectibles() const override;
    // Also absent when the spin exists but its gacha has no view. A view with no items gives an
    // empty list instead, so a caller can tell the two apart.
    std::optional<List<Ref<ICollectibleRewardInfoUIModel>>> Rewards() const override;

private:
    // Creates the models of figures and rewards, which have injected fields of their own.
    Inject<Container> _container;
    Inject<ICollectionsUIService> _collectionsUIService;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<SalesRepository> _salesRepository;
    // Asked again at each call, not copied, so a refresh with the same model picks up a reward
    // that has become claimable or been claimed since. It must not be null, as the methods use it
    // unchecked.
    Ref<ICollectionController> _collection;
};

/// Serves the popup of one collection.
class ICollectionInfoPopupService : public virtual Object {
public:
    // Makes a new model at each call, and the id must be that of an existing collection.
    virtual Ref<ICollectionInfoPopupUIModel> GetPopupModel(const std::string& collectionId) const = 0;
    /// Closes the popup first.
    virtual void ClaimReward(const std::string& collectionId) = 0;
};

class CollectionInfoPopupService : public ICollectionInfoPopupService {
public:
    static void Describe(Type<CollectionInfoPopupService>& type);

    Ref<ICollectionInfoPopupUIModel> GetPopupModel(const std::string& collectionId) const override;
    void ClaimReward(const std::string& collectionId) override;

private:
    Inject<Container> _container;
    // Used to close the popup before a claim is passed to the system below.
    Inject<PopupsSystem> _popupsSystem;
    Inject<ICollectionsSystem> _collectionsSystem;
};

} // namespace game
