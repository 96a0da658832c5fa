/*
 * Passes a request for the FAQs on to the popups system. That system is injected through the
 * type's description, and without it ShowFAQS would have nothing to call.
 */
#include "game/services/help/IHelpSystem.h"

#include "game/ui/core/PopupsSystem.h"
#include "game/ui/core/installers/UIServices.h"

namespace game::services {
namespace {

class PendingHelpSystem : public IHelpSystem {
public:
    static void Describe(Type<PendingHelpSystem>& type);

    void ShowFAQS() override { _popups->ShowFAQPopup(); }

private:
    Inject<PopupsSystem> _popups;
};

DESCRIBE(PendingHelpSystem) {
    INJECT(_popups);
}

BIND_UI_SERVICE(IHelpSystem, PendingHelpSystem);

} // namespace
} // namespace game::services
