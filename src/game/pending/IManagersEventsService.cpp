/*
 * Binds a managers' events service that starts and stops without doing anything, so those who ask
 * the container for the interface still get an object.
 */
#include "game/modules/progression/managers_events/IManagersEventsService.h"

namespace game::modules {

namespace {

class PendingManagersEventsService : public IManagersEventsService {
public:
    void Initialize() override {}
    void Dispose() override {}
};

} // namespace

void ManagersEventsModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IManagersEventsService>().To<PendingManagersEventsService>();
}

} // namespace game::modules
