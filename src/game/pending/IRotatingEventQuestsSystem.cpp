/*
 * Binds a quests system for rotating events whose refresh does nothing, so it may be called at any
 * time.
 */
#include "game/events/rotating/IRotatingEventQuestsSystem.h"

namespace game::events {

namespace {

class PendingRotatingEventQuestsSystem : public IRotatingEventQuestsSystem {
public:
    void RefreshQuestsProgress() override {}
};

} // namespace

void RotatingEventQuestsModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IRotatingEventQuestsSystem>().To<PendingRotatingEventQuestsSystem>();
}

} // namespace game::events
