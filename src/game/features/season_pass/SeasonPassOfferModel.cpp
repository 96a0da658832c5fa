/*
 * Keeps the times of one offer as three timestamps, which ActivateOffer sets together and the
 * queries compare with the time they are given.
 */
#include "game/features/season_pass/SeasonPassOfferModel.h"

namespace game {

void SeasonPassOfferModel::ActivateOffer(int start) {
    _startTimestamp = start;
    // With start 1000, duration 600 and cooldown 300, it is open from 1000 to 1600 and rests until
    // 1900. At 1600 both queries are true.
    _endTimestamp = start + _staticModel.duration;
    _cooldownTimestamp = _endTimestamp + _staticModel.cooldown;
}

bool SeasonPassOfferModel::IsActive(int timestamp) const {
    return timestamp >= _startTimestamp && timestamp <= _endTimestamp;
}

bool SeasonPassOfferModel::IsInCooldown(int timestamp) const {
    return timestamp >= _endTimestamp && timestamp <= _cooldownTimestamp;
}

void SeasonPassOfferModel::FillPersistentData(SeasonPassOfferPersistentData& record) const {
    record = {_startTimestamp, _endTimestamp, _cooldownTimestamp};
}

void SeasonPassOfferModel::LoadPersistentData(const SeasonPassOfferPersistentData& record) {
    _startTimestamp = record.start;
    _endTimestamp = record.end;
    _cooldownTimestamp = record.cooldown;
}

} // namespace game
