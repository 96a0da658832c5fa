#pragma once

#include "game/Game.h"

namespace game {

class MarketGameDynamicModel;
class WeekdayEventGameDynamicModel;

/// The server's record of one run of a weekday event.
class IWeekdayEventDynamicModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    /// When its countdown begins, when play begins and when it ends.
    virtual int CreationTimeStamp() const = 0;
    virtual int StartTimeStamp() const = 0;
    virtual int EndTimeStamp() const = 0;

    virtual List<std::string> RewardsClaimed() const = 0;
    virtual List<std::string> InAppsPurchased() const = 0;
    virtual std::string ScheduleId() const = 0;
    /// Also once another run has taken its place.
    virtual bool Closed() const = 0;
};

/// Keeps its id and times, since the schedule's record is overwritten by the next run.
class WeekdayEventDynamicModel : public IWeekdayEventDynamicModel {
public:
    static void Describe(Type<WeekdayEventDynamicModel>& type);

    WeekdayEventDynamicModel(std::string scheduleId, const WeekdayEventGameDynamicModel& record);

    std::string Id() const override { return _id; }
    int CreationTimeStamp() const override { return _creation; }
    int StartTimeStamp() const override { return _start; }
    int EndTimeStamp() const override { return _end; }

    List<std::string> RewardsClaimed() const override;
    List<std::string> InAppsPurchased() const override;
    std::string ScheduleId() const override { return _scheduleId; }
    bool Closed() const override;

private:
    Ref<WeekdayEventGameDynamicModel> CurrentRecord() const;

    Inject<MarketGameDynamicModel> _dynamicModel;
    std::string _scheduleId;
    std::string _id;
    int _creation;
    int _start;
    int _end;
};

} // namespace game
