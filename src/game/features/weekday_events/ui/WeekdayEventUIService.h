#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

class IRewardInfoWidgetModel;
class IWeekdayEventRewardStaticModel;
class MarketGameStaticModel;

/// Shows the rewards of weekday events.
class IWeekdayEventUIService : public virtual Object {
public:
    virtual Ref<Sprite> GetRewardIcon(const IWeekdayEventRewardStaticModel& reward) const = 0;
    virtual std::string GetRewardDescription(const IWeekdayEventRewardStaticModel& reward) const = 0;
    /// One for a resource or an item, and one for each thing in a gacha.
    virtual List<Ref<IRewardInfoWidgetModel>>
    GetRewardInfoModel(const IWeekdayEventRewardStaticModel& reward) const = 0;
};

class WeekdayEventUIService : public IWeekdayEventUIService {
public:
    static void Describe(Type<WeekdayEventUIService>& type);

    Ref<Sprite> GetRewardIcon(const IWeekdayEventRewardStaticModel& reward) const override;
    std::string GetRewardDescription(const IWeekdayEventRewardStaticModel& reward) const override;
    List<Ref<IRewardInfoWidgetModel>> GetRewardInfoModel(const IWeekdayEventRewardStaticModel& reward) const override;

private:
    List<Ref<IRewardInfoWidgetModel>> GetGachaInfoModels(const std::string& gachaId) const;

    Inject<Container> _container;
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
