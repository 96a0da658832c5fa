#pragma once

#include "game/features/rotating_events/RotatingEventRewardType.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class IAssetProvider;
class IGeneratorManagersUIService;
class IResourcesUIService;
class MarketGameStaticModel;
class RotatingEventRewardStaticModel;
class RotatingEventsService;

/// The icons of rewards, for the rotating events and for all whose tables name rewards in the same way.
class RotatingEventsRewardsUIService : public virtual Object {
public:
    static void Describe(Type<RotatingEventsRewardsUIService>& type);

    /// Nothing for an item or a gacha that the tables lack.
    Ref<Sprite> GetRewardSprite(RotatingEventRewardType rewardType, const std::string& id) const;
    Ref<Sprite> GetRewardSprite(const RotatingEventRewardStaticModel& reward) const;

    /// The type may be written in any case.
    Ref<Sprite> GetRewardSprite(const std::string& rewardType, const std::string& id) const;

    /// In seconds.
    int GetItemTimeAmount(const std::string& itemId) const;
    Ref<Sprite> GetItemSecondarySprite(const std::string& itemId) const;

private:
    Ref<Sprite> GetGachaSprite(const std::string& gachaId) const;
    Ref<Sprite> GetItemSprite(const std::string& itemId) const;

    Inject<IAssetProvider> _assetProvider;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<IResourcesUIService> _resourcesUIService;
    Inject<IGeneratorManagersUIService> _managersUIService;
};

} // namespace game
