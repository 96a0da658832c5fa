// Not built yet: the announcement of a new quest event.

#include "game/ui/events/rotating/INewQuestRotatingEventMenuService.h"

namespace game::ui {

namespace {

class PendingNewQuestRotatingEventMenuService : public INewQuestRotatingEventMenuService {
public:
    void TryShowMenu() override {}
};

} // namespace

void NewQuestRotatingEventMenuInstaller::InstallBindings(Container& container) {
    container.Bind<INewQuestRotatingEventMenuService>().To<PendingNewQuestRotatingEventMenuService>();
}

} // namespace game::ui
