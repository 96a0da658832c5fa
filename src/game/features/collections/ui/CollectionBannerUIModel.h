/*
 * Presents one collection to its banner. The banner's widgets read it through an abstract
 * interface, and the concrete model holds the collection's controller and an injected UI service
 * to answer with. The state picks the face the banner wears, while the claim flag drives the glow
 * of the unlocked face.
 */
#pragma once

#include "game/ui/widgets/bars/ProgressBarUIModel.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class ICollectionController;
class ICollectionsUIService;

/// A collection is locked until the player owns one of its figures.
enum class eCollectionBannerState { LOCKED, UNLOCKED };
ENUM_NAMES(eCollectionBannerState, LOCKED, UNLOCKED);

class CollectionBannerProgressBarUIModel : public ProgressBarUIModel {
public:
    CollectionBannerProgressBarUIModel(int ready, int total);
};

/// A collection as its banner shows it.
class ICollectionBannerUIModel : public virtual Object {
public:
    virtual std::string CollectionId() const = 0;
    virtual std::string CollectionName() const = 0;
    // The banner hands this to SetState on each refresh, so a change of state swaps the face at
    // the next one.
    virtual eCollectionBannerState State() const = 0;
    virtual Ref<Sprite> BannerIcon() const = 0;
    virtual int CurrentCollectiblesReady() const = 0;
    virtual int TotalCollectibles() const = 0;
    // Read in two places: by the unlocked face for its glow, and by the pool when it looks for a
    // reward below the viewport.
    virtual bool CanClaimReward() const = 0;
    virtual Ref<IProgressBarLabelModel> ProgressBarModel() const = 0;
};

class CollectionBannerUIModel : public ICollectionBannerUIModel {
public:
    static void Describe(Type<CollectionBannerUIModel>& type);

    explicit CollectionBannerUIModel(Ref<ICollectionController> collection) : _collection(std::move(collection)) {}

    std::string CollectionId() const override;
    std::string CollectionName() const override;
    eCollectionBannerState State() const override;
    Ref<Sprite> BannerIcon() const override;
    int CurrentCollectiblesReady() const override;
    int TotalCollectibles() const override;
    bool CanClaimReward() const override;
    Ref<IProgressBarLabelModel> ProgressBarModel() const override;

private:
    Inject<ICollectionsUIService> _collectionsUIService;
    Ref<ICollectionController> _collection;
};

} // namespace game
