/*
 * Binds the menus' help interface to a class that forwards to the support provider, so the menus
 * depend on no particular service.
 */
#include "game/base/services/support/HelpshiftCoreInstaller.h"

#include "game/base/services/support/HelpshiftProvider.h"

namespace game {

/// Passes the menus' requests for help to the provider.
class HelpshiftSystem : public IHelpSystem {
public:
    static void Describe(Type<HelpshiftSystem>& type);

    void ShowConversation() override { _provider->ShowConversation(); }
    void ShowFAQS() override { _provider->ShowFAQS(); }

private:
    Inject<IHelpProviderService> _provider;
};

DESCRIBE(HelpshiftSystem) {
    INJECT(_provider);
}

void HelpshiftCoreInstaller::InstallBindings(Container& container) {
    // The provider subscribes to push tokens and messages in its OnInject, which should not wait
    // for the first request for help.
    container.Bind<IHelpProviderService>().To<HelpshiftProvider>().Eager();
    container.Bind<IHelpSystem>().To<HelpshiftSystem>();
}

} // namespace game
