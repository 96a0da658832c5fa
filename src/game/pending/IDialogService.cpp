// Not built yet: the characters' dialogs. None is ever shown.

#include "game/quests/dialogs/IDialogService.h"

#include "game/quests/dialogs/DialogInstaller.h"

namespace game::quests {

namespace {

class PendingDialogService : public IDialogService {
public:
    void Initialize() override {}
    void Tick(float deltaTime) override {}
    void Dispose() override {}
};

} // namespace

void DialogInstaller::InstallBindings(Container& container) {
    container.Bind<IDialogService>().To<PendingDialogService>();
}

} // namespace game::quests
