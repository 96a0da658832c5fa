/*
 * Presents one run of a weekday event, known by its schedule id and creation time together. Its id
 * and times are taken when it is built, while claims, purchases and the closed flag are read
 * through CurrentRecord on each call. Once that lookup finds nothing, both lists come back empty
 * and the run counts as closed.
 */
#include "game/features/weekday_events/WeekdayEventDynamicModel.h"

#include "game/features/weekday_events/WeekdayEventGameDynamicModel.h"
#include "game/park/tables/MarketGameDynamicModel.h"

namespace game {

DESCRIBE(WeekdayEventDynamicModel) {
    INJECT(_dynamicModel);
}

// The record's startTimestamp is the creation here; play starts at its countdownEndTimestamp.
WeekdayEventDynamicModel::WeekdayEventDynamicModel(std::string scheduleId, const WeekdayEventGameDynamicModel& record)
    : _scheduleId(std::move(scheduleId)),
      _id(record.id),
      _creation(record.startTimestamp),
      _start(record.countdownEndTimestamp),
      _end(record.endTimestamp) {}

List<std::string> WeekdayEventDynamicModel::RewardsClaimed() const {
    const Ref<WeekdayEventGameDynamicModel> record = CurrentRecord();
    return record ? record->claimedRewards : Array<std::string>();
}

List<std::string> WeekdayEventDynamicModel::InAppsPurchased() const {
    const Ref<WeekdayEventGameDynamicModel> record = CurrentRecord();
    return record ? record->premiums : Array<std::string>();
}

bool WeekdayEventDynamicModel::Closed() const {
    const Ref<WeekdayEventGameDynamicModel> record = CurrentRecord();
    return !record || record->closed;
}

Ref<WeekdayEventGameDynamicModel> WeekdayEventDynamicModel::CurrentRecord() const {
    // For a run created at 1000, a record that now says 2000 belongs to another run, so the result
    // is null.
    const Ref<WeekdayEventGameDynamicModel> record = _dynamicModel->weekdayEvents.GetOr(_scheduleId);
    return record && record->startTimestamp == _creation ? record : nullptr;
}

} // namespace game
