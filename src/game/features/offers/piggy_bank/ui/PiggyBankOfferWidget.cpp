/*
 * Puts one of the piggy bank's in-apps on a button and runs the path from the click to the gems.
 * Initialize binds an index and subscribes to the button, a click starts the purchase, and its
 * success claims the bank. The granted amount then starts the gem flight and goes to the listener.
 * Dispose has to come before Initialize can bind another index.
 */
#include "game/features/offers/piggy_bank/ui/PiggyBankOfferWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/features/offers/piggy_bank/PiggyBankClaimService.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/features/store/ui/InAppMarketMenu.h"
#include "game/park/common/GlobalConstants.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

DESCRIBE(PiggyBankOfferWidget) {
    INJECT(_piggyBankSystem, _inAppsUIService, _inAppPurchaseAdapter, _claimService, _uiSystem);
    FIELDS(_mainButton, _buyLabel);
}

void PiggyBankOfferWidget::Initialize(int index, const Ref<IPiggyBankOfferWidgetEventsListener>& listener) {
    // Keeps the click handler from being added again. A different index or listener passed now is
    // ignored as well.
    if (_initialized) {
        return;
    }
    _index = index;
    _inAppStaticModel = _piggyBankSystem->GetInAppByIndex(index);
    _listener = listener;
    Refresh();
    _mainButton->onClick.Add({this, &PiggyBankOfferWidget::OnMainButtonClicked});
    _initialized = true;
}

void PiggyBankOfferWidget::Refresh() {
    _bankReadyToClaim = _piggyBankSystem->CanBeClaimed();
    SetButtons();
}

void PiggyBankOfferWidget::Dispose() {
    _inAppStaticModel = nullptr;
    _index = -1;
    _bankReadyToClaim = false;
    _mainButton->onClick.Remove({this, &PiggyBankOfferWidget::OnMainButtonClicked});
    _initialized = false;
}

void PiggyBankOfferWidget::SetButtons() {
    // Without an in-app the button is hidden; with one whose bank cannot be claimed yet, it is
    // visible but disabled.
    _mainButton->GetNode().SetActive(static_cast<bool>(_inAppStaticModel));
    _mainButton->SetInteractable(_inAppStaticModel && _bankReadyToClaim);
    if (_inAppStaticModel) {
        _buyLabel->SetText(_inAppsUIService->GetInAppPrice(_inAppStaticModel->id));
    }
}

void PiggyBankOfferWidget::OnMainButtonClicked() {
    // The system is asked again, since _bankReadyToClaim only holds the answer of the last
    // Refresh.
    if (_inAppStaticModel && _piggyBankSystem->CanBeClaimed()) {
        // The success callback keeps its own copy of the index, because Dispose sets _index to -1
        // and may run while the purchase is still pending.
        _inAppPurchaseAdapter->Purchase(_inAppStaticModel, {GlobalConstants::PIGGY_BANK_CONTEXT},
                                        ShowPurchaseError(*_uiSystem->Popups),
                                        {this, [this, index = _index] { ClaimBankIncome(index); }});
    }
}

void PiggyBankOfferWidget::ClaimBankIncome(int index) {
    const auto onGranted = [this, index](int gems) {
        _claimService->ShowFlyingGems(gems);
        // The listener is held weakly and may be gone by the time the claim is answered; the gems
        // fly all the same.
        if (_listener) {
            _listener->OnBankIncomeClaim();
            _listener->SendGemsAnalytics(std::to_string(index), gems);
        }
    };
    _claimService->Claim(index, {this, onGranted});
}

} // namespace game
