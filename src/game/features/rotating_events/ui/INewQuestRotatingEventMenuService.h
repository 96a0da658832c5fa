#pragma once

#include "game/Game.h"

namespace game {

class INewQuestRotatingEventMenuUIModel;

/// Introduces each event once, while it runs and the player is at leisure on another island.
class INewQuestRotatingEventMenuService : public virtual Object {
public:
    /// False, and `onComplete` is not called, when this is not the time. Otherwise it leads on to the entry popup.
    virtual bool TryShowMenu(const Action<>& onComplete = {}) = 0;
    virtual Ref<INewQuestRotatingEventMenuUIModel> GetNewQuestRotatingEventMenuModel() const = 0;
};

/// Binds the introduction.
struct NewQuestRotatingEventMenuInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
