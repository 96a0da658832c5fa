#pragma once

#include "game/Game.h"

namespace game {

/// Announces the new quests of a rotating event.
class INewQuestRotatingEventMenuService : public virtual Object {
public:
    virtual bool TryShowMenu(const Action<>& onComplete = {}) = 0;
};

/// Binds the announcement of a new quest event.
struct NewQuestRotatingEventMenuInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
