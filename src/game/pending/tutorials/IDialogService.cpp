// Not built yet: the characters' dialogs. None is ever shown.

#include "game/features/tutorials/dialogs/IDialogService.h"

#include "game/features/tutorials/dialogs/DialogInstaller.h"

namespace game {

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

} // namespace game
