#pragma once

#include "game/Game.h"

namespace game {

class IWeekdayEventController;

/// The points that one special client has earned, and how they came about.
struct ManagerEventPointsData {
    int SpecialClientId = 0;
    float FinalPoints = 0;
    float BasePoints = 0;
    float BasePerkPoints = 0;
    List<float> Multipliers;
    float ExtraPoints = 0;
};

/// The events in which managers compete.
class IManagersEventsService : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;

    virtual bool HasActiveEvent() const = 0;
    virtual Ref<IWeekdayEventController> CurrentEvent() const = 0;
    virtual float GetSpecialClientProbability() const = 0;
    virtual ManagerEventPointsData GetPointsGenerated(int visitorId, const std::string& generatorId) const = 0;
    virtual bool IsServiceAvailable() const = 0;
};

/// Binds the managers' events.
struct ManagersEventsModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
