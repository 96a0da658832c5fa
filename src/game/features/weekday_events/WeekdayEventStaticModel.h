#pragma once

#include "game/Game.h"

namespace game {

class WeekdayEventGameStaticModel;
class WeekdayEventRewardGameStaticModel;

struct WeekdayEventsConstants {
    static constexpr const char* MANAGERS_EVENT_TYPE = "GENERATOR_MANAGERS";
    static constexpr const char* MINIGAMES_EVENT_TYPE = "MINIGAMES";
    static constexpr const char* MANAGERS_EVENTS_COUNT = "MANAGERS_EVENTS_COUNT"; ///< A statistic of the park.
};

/// What reaching one goal of an event pays.
class IWeekdayEventRewardStaticModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual bool IsPremium() const = 0;
    virtual std::string Type() const = 0;
    virtual int Goal() const = 0;
    virtual std::string Reward() const = 0;
    virtual int Amount() const = 0;
};

/// A kind of weekday event, and its rewards in the table's order.
class IWeekdayEventStaticModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual std::string Type() const = 0;
    virtual std::string PremiumPassInApp() const = 0;
    virtual const List<Ref<IWeekdayEventRewardStaticModel>>& Rewards() const = 0;
    /// The template of its minigame, if it has one.
    virtual std::string Minigame() const = 0;

    /// Empty for an id that is none of its rewards.
    Ref<IWeekdayEventRewardStaticModel> FindReward(const std::string& rewardId) const;
    /// Each once, in the order of the rewards.
    List<int> Goals() const;
};

class WeekdayEventRewardStaticModel : public IWeekdayEventRewardStaticModel {
public:
    explicit WeekdayEventRewardStaticModel(Ref<WeekdayEventRewardGameStaticModel> record);

    std::string Id() const override;
    bool IsPremium() const override;
    std::string Type() const override;
    int Goal() const override;
    std::string Reward() const override;
    int Amount() const override;

private:
    Ref<WeekdayEventRewardGameStaticModel> _record;
};

class WeekdayEventStaticModel : public IWeekdayEventStaticModel {
public:
    WeekdayEventStaticModel(Ref<WeekdayEventGameStaticModel> record, List<Ref<IWeekdayEventRewardStaticModel>> rewards);

    std::string Id() const override;
    std::string Type() const override;
    std::string PremiumPassInApp() const override;
    const List<Ref<IWeekdayEventRewardStaticModel>>& Rewards() const override;
    std::string Minigame() const override;

private:
    Ref<WeekdayEventGameStaticModel> _record;
    List<Ref<IWeekdayEventRewardStaticModel>> _rewards;
};

} // namespace game
