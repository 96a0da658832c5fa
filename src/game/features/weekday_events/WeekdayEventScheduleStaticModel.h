/*
 * Declares the read-only view of a weekday event schedule and the class that backs it with a table
 * row. Callers work with the interface, so they need not know the row's type.
 */
#pragma once

#include "game/Game.h"

namespace game {

class WeekdayEventScheduleGameStaticModel;

/// When weekday events run. See `ScheduleRule` for the forms of its texts.
class IWeekdayEventScheduleStaticModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual std::string Start() const = 0;
    virtual std::string StartTime() const = 0;
    virtual std::string Repeat() const = 0;
    virtual int CountdownHours() const = 0;
    virtual int DurationHours() const = 0;
    virtual int Offset() const = 0;
    // Order matters: WeekdayEventsComingService judges a schedule by the first id alone.
    virtual const List<std::string>& Events() const = 0;
};

class WeekdayEventScheduleStaticModel : public IWeekdayEventScheduleStaticModel {
public:
    explicit WeekdayEventScheduleStaticModel(Ref<WeekdayEventScheduleGameStaticModel> record);

    std::string Id() const override;
    std::string Start() const override;
    std::string StartTime() const override;
    std::string Repeat() const override;
    int CountdownHours() const override;
    int DurationHours() const override;
    int Offset() const override;
    const List<std::string>& Events() const override;

private:
    // Every getter reads from this record, which is why the forward declaration above is enough
    // for this header.
    Ref<WeekdayEventScheduleGameStaticModel> _record;
};

} // namespace game
