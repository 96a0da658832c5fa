#pragma once

#include "game/base/server/GachaPrizesModel.h"

namespace game {

class GalvoraUISystem;
class GemsProgressUseCases;
class IWeekdayEventRewardStaticModel;
class IWeekdayEventsSystem;
class LocalGachaPrizeModelService;
class WaitingService;

/// Takes the player through the claim of one reward.
class WeekdayEventsUseCases : public virtual Object {
public:
    static constexpr const char* Context = "WEEKDAY_EVENT";

    static void Describe(Type<WeekdayEventsUseCases>& type);

    /// Does nothing for a reward that cannot be claimed.
    void ClaimReward(const std::string& eventId, const std::string& rewardId);
    void ClaimPrizes(const IWeekdayEventRewardStaticModel& reward, const GachaPrizes& prizes,
                     const std::string& eventId);

private:
    Inject<IWeekdayEventsSystem> _weekdayEventsSystem;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<WaitingService> _waitingService;
    Inject<LocalGachaPrizeModelService> _localPrizes;
    Inject<GemsProgressUseCases> _gemsProgress;
};

} // namespace game
