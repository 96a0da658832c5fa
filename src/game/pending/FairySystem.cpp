// Not built yet: the fairies of the rotating events. None appears.

#include "game/events/rotating/FairySystem.h"

namespace game::events {

void FairySystem::Initialize() {}

void FairySystem::RefreshActiveFairies() {}

void FairySystem::Dispose() {}

void FairyInstaller::InstallBindings(Container& container) {
    container.Bind<FairySystem>();
}

} // namespace game::events
