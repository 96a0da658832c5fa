/*
 * Declares the reward model of a collectible and the progress bar shown with it. The start and end
 * of the bar both come from BarAt, fed with the owned amount before and after the reward.
 */
#pragma once

#include "game/features/rewards/ui/models/RewardUIModel.h"

namespace game {

class ICollectibleModel;
class ICollectionController;
class ICollectionsSystem;
class ICollectionsUIService;
class MarketSystem;

/// How far a collection has come.
class CollectibleRewardProgressBarUIModel : public ProgressBarUIModel {
public:
    using ProgressBarUIModel::ProgressBarUIModel;
};

/// A figure for a collection. It has no icon: its widget shows the figure.
class CollectibleRewardUIModel : public RewardUIModel, public ICollectibleRewardUIModel {
public:
    static void Describe(engine::Type<CollectibleRewardUIModel>& type);

    explicit CollectibleRewardUIModel(const Ref<GachaPrizesModel>& prize)
        : RewardUIModel(prize, eRewardType::COLLECTIBLE) {}

    // The id of the prize itself, under which the collectible, its collection and its statistic
    // are looked up.
    std::string CollectibleId() const { return _id; }
    std::string Name() const override;
    Ref<IFigureUIModel> FigureModel() const override;
    Ref<IProgressBarLabelModel> ProgressBarStartingModel() const override;
    List<Ref<IProgressBarLabelModel>> ProgressBarLevelingModels() const override;
    std::string CollectionName() const override;
    bool IsNew() const override;

private:
    // Must run before the collection name, the bars or the amount are asked for, as it fills the
    // two references they read.
    void OnInject() override;
    // Zero when the collectible was not found.
    int OwnedAmount() const;
    Ref<IProgressBarLabelModel> BarAt(double amount) const;

    Inject<ICollectionsSystem> _collectionsSystem;
    Inject<ICollectionsUIService> _collectionsUIService;
    Inject<MarketSystem> _marketSystem;
    Ref<ICollectibleModel> _collectible;
    // May be empty, so its users check it first.
    Ref<ICollectionController> _collection;
};

} // namespace game
