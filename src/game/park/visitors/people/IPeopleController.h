#pragma once

#include "game/Game.h"

namespace game::park {

class PeopleModel;

/// One visitor, as the rest of the park directs it.
class IPeopleController : public virtual Object {
public:
    virtual int GetId() const = 0;
    virtual Ref<PeopleModel> GetModel() const = 0;
    virtual int GetZonesVisited() const = 0;
    virtual bool HasVisited(int zoneId) const = 0;
    virtual void EnterParking() = 0;
    virtual void TeleportToWaitZone() = 0;
};

} // namespace game::park
