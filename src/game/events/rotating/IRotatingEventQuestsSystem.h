#pragma once

#include "game/Game.h"

namespace game::events {

/// The quests of a rotating event.
class IRotatingEventQuestsSystem : public virtual Object {
public:
    virtual void RefreshQuestsProgress() = 0;
};

/// Binds the rotating event's quests.
struct RotatingEventQuestsModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game::events
