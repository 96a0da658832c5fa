#pragma once

#include "game/Game.h"

namespace game {

class IManagersEventsService;

/// Whether new visitors may be the special clients of a managers event.
class IManagerEventPeopleService : public virtual Object {
public:
    virtual bool IsManagerEventActive() const = 0;

    /// 0 without an event.
    virtual float GetSpecialClientProbability() const = 0;
};

/// Asks the managers events.
class ManagerEventPeopleService : public IManagerEventPeopleService {
public:
    static void Describe(Type<ManagerEventPeopleService>& type);

    bool IsManagerEventActive() const override;
    float GetSpecialClientProbability() const override;

private:
    Inject<IManagersEventsService> _managersEventsService;
};

} // namespace game
