// Not built yet: the announcement of a new quest event.

#include "game/features/rotating_events/ui/INewQuestRotatingEventMenuService.h"

namespace game {

namespace {

class PendingNewQuestRotatingEventMenuService : public INewQuestRotatingEventMenuService {
public:
    void TryShowMenu() override {}
};

} // namespace

void NewQuestRotatingEventMenuInstaller::InstallBindings(Container& container) {
    container.Bind<INewQuestRotatingEventMenuService>().To<PendingNewQuestRotatingEventMenuService>();
}

} // namespace game
