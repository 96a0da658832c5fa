// Not built yet: the fairies of the rotating events. None appears.

#include "game/features/rotating_events/FairySystem.h"

namespace game {

void FairySystem::Initialize() {}

void FairySystem::RefreshActiveFairies() {}

void FairySystem::Dispose() {}

void FairyInstaller::InstallBindings(Container& container) {
    container.Bind<FairySystem>();
}

} // namespace game
