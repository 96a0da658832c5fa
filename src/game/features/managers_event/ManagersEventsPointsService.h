#pragma once

#include "game/features/managers_event/IManagersEventsService.h"

namespace game {

class IManagersEventStaticModel;
class IPerkContextData;
class IPerksSystem;
class MarketSystem;
class PeopleSystem;

/// Scores a special client who has paid at a ride.
class IManagersEventsPointsService : public virtual Object {
public:
    /// No points at a ride without a hired manager.
    virtual ManagerEventPointsData GetPointsGenerated(int visitorId, const std::string& zoneId,
                                                      const IManagersEventStaticModel& event) const = 0;
};

class ManagersEventsPointsService : public IManagersEventsPointsService {
public:
    static void Describe(Type<ManagersEventsPointsService>& type);

    ManagerEventPointsData GetPointsGenerated(int visitorId, const std::string& zoneId,
                                              const IManagersEventStaticModel& event) const override;

private:
    void ApplyPerks(ManagerEventPointsData& points, const IPerkContextData& context) const;

    Inject<MarketSystem> _marketSystem;
    Inject<PeopleSystem> _peopleSystem;
    Inject<IPerksSystem> _perksSystem;
};

} // namespace game
