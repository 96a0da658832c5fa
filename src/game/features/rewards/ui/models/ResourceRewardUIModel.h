#pragma once

#include "game/features/rewards/ui/models/RewardUIModel.h"

namespace game {

class IResourcesUIService;

/// An amount of a currency.
class ResourceRewardUIModel : public RewardUIModel {
public:
    static void Describe(engine::Type<ResourceRewardUIModel>& type);

    explicit ResourceRewardUIModel(const Ref<GachaPrizesModel>& prize) : RewardUIModel(prize, eRewardType::RESOURCE) {}

private:
    void OnInject() override;

    Inject<IResourcesUIService> _resourcesUIService;
};

/// The money for the spare tokens of a research or a manager.
class ExtraMoneyRewardUIModel : public RewardUIModel, public IExtraMoneyRewardUIModel {
public:
    explicit ExtraMoneyRewardUIModel(const Ref<GachaPrizesModel>& prize);

    std::string Description() const override;
};

/// The recycle points for the duplicates of a collectible.
class ExtraCollectibleRecyclePointsRewardUIModel : public RewardUIModel,
                                                   public IExtraCollectibleRecyclePointsRewardUIModel {
public:
    explicit ExtraCollectibleRecyclePointsRewardUIModel(const Ref<GachaPrizesModel>& prize);

    std::string Description() const override;
};

} // namespace game
