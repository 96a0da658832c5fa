#pragma once

#include "game/Game.h"

namespace game::modules {

/// The events in which managers compete.
class IManagersEventsService : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
};

struct ManagersEventsModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game::modules
