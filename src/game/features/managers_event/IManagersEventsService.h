#pragma once

#include "game/Game.h"

namespace game {

class IManagersEventStaticModel;
class IWeekdayEventController;

/// The points that one special client has earned, and how they came about.
struct ManagerEventPointsData {
    /// Points to which no perk has added.
    static ManagerEventPointsData Plain(float points, int visitorId = 0) {
        return {.SpecialClientId = visitorId, .FinalPoints = points, .BasePoints = points};
    }

    int SpecialClientId = 0;
    float FinalPoints = 0;
    float BasePoints = 0;
    float BasePerkPoints = 0;
    List<float> Multipliers; ///< Those above 1, the joined one first.
    float ExtraPoints = 0;
};

/// The weekday event in which some visitors are special clients, who earn points at the rides that have a manager.
class IManagersEventsService : public virtual Object {
public:
    /// The scoring and the offers of the current event.
    virtual Ref<IManagersEventStaticModel> StaticModel() const = 0;
    /// Also before it has started and after it has finished. Empty while the service is not available.
    virtual Ref<IWeekdayEventController> CurrentEvent() const = 0;
    virtual bool HasActiveEvent() const = 0;
    virtual bool IsServiceAvailable() const = 0;

    // Only while an event is active.
    virtual float GetSpecialClientProbability() const = 0;
    virtual ManagerEventPointsData GetPointsGenerated(int visitorId, const std::string& zoneId) const = 0;

    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
};

/// Binds the managers events.
struct ManagersEventsModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
