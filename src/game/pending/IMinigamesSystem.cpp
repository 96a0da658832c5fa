// Not built yet: the arcade's minigames.

#include "game/minigames/core/IMinigamesSystem.h"

namespace game::minigames {

namespace {

// Holds no state: starting, ticking, disposing and updating the saved data do nothing, so the
// order of these calls does not matter.
class PendingMinigamesSystem : public IMinigamesSystem {
public:
    void Initialize() override {}
    void Tick(float deltaTime) override {}
    void Dispose() override {}
    void UpdatePersistentData() override {}
};

} // namespace

void MinigamesModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IMinigamesSystem>().To<PendingMinigamesSystem>();
}

} // namespace game::minigames
