// Not built yet: the arcade's minigames.

#include "game/features/minigames/IMinigamesSystem.h"

namespace game {

namespace {

// Holds no state of its own, so passing frames change nothing and UpdatePersistentData() has
// nothing to write.
class PendingMinigamesSystem : public IMinigamesSystem {
public:
    void Initialize() override {}
    void Tick(float deltaTime) override {}
    void Dispose() override {}
    void UpdatePersistentData() override {}
};

} // namespace

void MinigamesModuleInstaller::InstallBindings(Container& container) {
    // Users ask for the interface, so another implementation can be bound here without touching
    // them.
    container.Bind<IMinigamesSystem>().To<PendingMinigamesSystem>();
}

} // namespace game
