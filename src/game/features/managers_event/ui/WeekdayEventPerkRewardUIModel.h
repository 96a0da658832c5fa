/*
 * Shows a perk goal to widgets through an interface, so that they need neither the event nor its
 * static data, and declares the implementation that the event backs.
 */
#pragma once

#include "game/features/rotating_events/ui/QuestRotatingRewardWidget.h"

namespace game {

class IWeekdayEventController;
class IWeekdayEventRewardStaticModel;
class IWeekdayEventsSystem;

/// A goal at which the player chooses a perk.
class IWeekdayEventPerkRewardUIModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual eQuestRotatingRewardState State() const = 0;
    virtual double Points() const = 0;
    /// The highest of the perks that it offers.
    virtual int Tier() const = 0;
};

class WeekdayEventPerkRewardUIModel : public IWeekdayEventPerkRewardUIModel {
public:
    static void Describe(Type<WeekdayEventPerkRewardUIModel>& type);

    // Copies what it needs from `reward` and keeps no reference to it.
    WeekdayEventPerkRewardUIModel(std::string eventId, const IWeekdayEventRewardStaticModel& reward);
    void OnInject() override;

    std::string Id() const override { return _id; }
    eQuestRotatingRewardState State() const override;
    double Points() const override { return _points; }
    int Tier() const override { return _tier; }

private:
    Inject<IWeekdayEventsSystem> _weekdayEventsSystem;
    // Set in `OnInject`. `State` relies on it, so the id must belong to an existing event by then.
    Ref<IWeekdayEventController> _event;
    std::string _eventId;
    std::string _id;
    double _points;
    int _tier;
};

} // namespace game
