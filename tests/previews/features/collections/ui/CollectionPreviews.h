/*
 * Provides stand-alone models for the collections menu and its banners. Each getter returns a
 * public field unchanged, so a preview fills in the fields and passes the model where the real one
 * is expected. The menu model holds its banners as interface references, so any banner
 * implementation can be put in the list.
 */
#pragma once

#include "game/features/collections/ui/CollectionBannerUIModel.h"
#include "game/features/collections/ui/CollectionsMenuService.h"

// Models that show these menus and widgets without a park.

namespace game {

class TestCollectionBannerUIModel : public ICollectionBannerUIModel {
public:
    std::string CollectionId() const override { return collectionId; }
    std::string CollectionName() const override { return collectionName; }
    eCollectionBannerState State() const override { return state; }
    Ref<Sprite> BannerIcon() const override { return bannerIcon; }
    int CurrentCollectiblesReady() const override { return currentCollectiblesReady; }
    int TotalCollectibles() const override { return totalCollectibles; }
    bool CanClaimReward() const override { return canClaimReward; }
    Ref<IProgressBarLabelModel> ProgressBarModel() const override { return progressBarModel; }

    std::string collectionId;
    std::string collectionName;
    // Value-initialised to the enum's zero value, so that a preview which sets no state still has
    // a defined one.
    eCollectionBannerState state{};
    Ref<Sprite> bannerIcon;
    int currentCollectiblesReady = 0;
    int totalCollectibles = 0;
    // Set by hand and not derived from the counts: with 3 of 3 collectibles ready it stays false
    // until the preview sets it.
    bool canClaimReward = false;
    Ref<IProgressBarLabelModel> progressBarModel;
};

class TestCollectionsMenuUIModel : public ICollectionsMenuUIModel {
public:
    List<Ref<ICollectionBannerUIModel>> CollectionBanners() const override { return collectionBanners; }

    List<Ref<ICollectionBannerUIModel>> collectionBanners;
};

} // namespace game
