/*
 * Implements what a tap on the gem button leads to: a purchase, a message that gems are lacking,
 * or closing the popup. The behaviours refer to their popup weakly, so they do not keep it alive.
 */
#include "game/features/figures/ui/machines/GachaButtonBehaviour.h"

#include "game/features/figures/ui/machines/ShopGachaInfoPopup.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

GachaButtonBehaviour::GachaButtonBehaviour(ShopGachaInfoPopup& infoView) : InfoView(infoView) {}

void NormalGachaButtonBehaviour::OnClick() {
    InfoView->ProcessPurchase();
}

DESCRIBE(AnalyticsVBGachaButtonBehaviour) {
    INJECT(_uiSystem);
}

void AnalyticsVBGachaButtonBehaviour::OnClick() {
    const auto closeInfo = [this] { CloseOfferMenu(*_uiSystem, InfoView); };
    // The steps run in turn: the message hides first, and the popup beneath closes only when that
    // has completed. Declining has an empty callback, so the popup stays open.
    const auto close = [this, closeInfo] { _uiSystem->Popups->HideCurrentPopup().OnComplete({this, closeInfo}); };
    _uiSystem->Popups->ShowBinaryChoicePopup("", "UI_POPUP_NOT_ENOUGH_GEMS", {this, close}, {});
}

void AnalyticsVCGachaButtonBehaviour::OnClick() {
    InfoView->OnCloseButtonClicked();
}

// The answer does not depend on the popup passed in: each call makes a new behaviour that buys.
Ref<GachaButtonBehaviour> GachaBehaviourResolver::ResolveButtonBehaviour(ShopGachaInfoPopup& infoView) {
    return New<NormalGachaButtonBehaviour>(infoView);
}

} // namespace game
