/*
 * Hands the menu's pack and context to the purchase adapter, and answers a failure with a delayed
 * error popup.
 */
#include "game/features/store/ui/InAppMarketMenu.h"

#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

DESCRIBE(InAppMarketMenu) {
    INJECT(_inAppPurchaseAdapter);
}

void InAppMarketMenu::OnBuyButtonClick() {
    _inAppPurchaseAdapter->Purchase(inAppStaticModel, context, {this, &InAppMarketMenu::OnPurchaseError},
                                    {this, &InAppMarketMenu::OnPurchaseSuccess});
}

void InAppMarketMenu::OnPurchaseError() {
    // The first call only builds the action; the second pair of parentheses runs it.
    ShowPurchaseError (*UiSystem->Popups)();
}

// Nothing is scheduled until the returned action runs, so it can be passed along as an error
// callback.
Action<> ShowPurchaseError(PopupsSystem& popups, float delaySeconds) {
    return {&popups, [&popups, delaySeconds] {
                NewSequence()
                    .SetId(UIConstants::SequenceId)
                    .SetLink(popups)
                    .AppendInterval(delaySeconds)
                    .AppendCallback({&popups, [&popups] { popups.ShowErrorPopup(); }});
            }};
}

} // namespace game
