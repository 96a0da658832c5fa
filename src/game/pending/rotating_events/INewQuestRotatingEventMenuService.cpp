// Not built yet: the announcement of a new quest event.

#include "game/features/rotating_events/ui/INewQuestRotatingEventMenuService.h"

namespace game {

namespace {

class PendingNewQuestRotatingEventMenuService : public INewQuestRotatingEventMenuService {
public:
    bool TryShowMenu(const Action<>& onComplete) override { return false; }
};

} // namespace

void NewQuestRotatingEventMenuInstaller::InstallBindings(Container& container) {
    container.Bind<INewQuestRotatingEventMenuService>().To<PendingNewQuestRotatingEventMenuService>();
}

} // namespace game
