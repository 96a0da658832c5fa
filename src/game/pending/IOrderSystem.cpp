/*
 * Binds an order system that is never active and has no default settings. Callers of
 * GetDefaultSettings must be ready for null.
 */
#include "game/modules/progression/orders/IOrderSystem.h"

namespace game::modules {

namespace {

class PendingOrderSystem : public IOrderSystem {
public:
    bool IsActive() const override { return false; }
    Ref<IOrderSettingsStaticModel> GetDefaultSettings() const override { return nullptr; }
};

} // namespace

void OrderModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IOrderSystem>().To<PendingOrderSystem>();
}

} // namespace game::modules
