#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

class IAssetProvider;
class IRewardInfoWidgetModel;
class IWeekdayEventRewardStaticModel;
class MarketGameStaticModel;

/// Shows the rewards of weekday events.
class IWeekdayEventUIService : public virtual Object {
public:
    /// The picture at the head of the managers event's menu.
    virtual Ref<Sprite> GetHeaderSprite() const = 0;

    virtual Ref<Sprite> GetRewardIcon(const IWeekdayEventRewardStaticModel& reward) const = 0;
    virtual std::string GetRewardDescription(const IWeekdayEventRewardStaticModel& reward) const = 0;
    /// One for a resource or an item, and one for each thing in a gacha.
    virtual List<Ref<IRewardInfoWidgetModel>>
    GetRewardInfoModel(const IWeekdayEventRewardStaticModel& reward) const = 0;
};

class WeekdayEventUIService : public IWeekdayEventUIService {
public:
    static void Describe(Type<WeekdayEventUIService>& type);

    Ref<Sprite> GetHeaderSprite() const override;
    Ref<Sprite> GetRewardIcon(const IWeekdayEventRewardStaticModel& reward) const override;
    std::string GetRewardDescription(const IWeekdayEventRewardStaticModel& reward) const override;
    List<Ref<IRewardInfoWidgetModel>> GetRewardInfoModel(const IWeekdayEventRewardStaticModel& reward) const override;

private:
    List<Ref<IRewardInfoWidgetModel>> GetGachaInfoModels(const std::string& gachaId) const;

    Inject<Container> _container;
    Inject<IAssetProvider> _assetProvider;
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
