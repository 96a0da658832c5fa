/*
 * Runs the claw machine's screen: it draws the model, launches spins, plays the prize show and
 * sells two offers. A click locks the button and starts a spin through the menu service; the
 * outcome comes back from outside, through PlayMachineAnimation or ResetMachine. Meanwhile
 * _heldBackPrize tracks an amount added to the resources cache, which either StopShow releases or
 * the hide animation takes over. Showing, hiding and the back button all pass through
 * ResetMachine, so a show does not outlive the screen.
 */
#include "game/features/gachapon/ui/GachaponMenu.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/gachapon/ui/GachaponMenuModel.h"
#include "game/features/gachapon/ui/GachaponMenuService.h"
#include "game/features/gachapon/ui/GachaponOfferUIModel.h"
#include "game/features/gachapon/ui/GachaponPurchaseButton.h"
#include "game/features/gachapon/ui/GachaponTicketsVideoPopup.h"
#include "game/features/gachapon/ui/machine/GachaponMachineUIModel.h"
#include "game/features/gachapon/ui/machine/GachaponRewardUIModel.h"
#include "game/features/managers_event/IManagersEventsService.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/currencies/eResource.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/menus/MenuPages.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(GachaponMenu) {
    INJECT(_gachaponMenuService, _resourcesCache);
    FIELDS(_newTicketsAmountLabel, _timeLeftNewTicketsLabel);
    PARTS(_gachaponDoubleRewardWidget, _gachaponFastTicketWidget, _gachaponMachineWidget, _gachaponPurchaseButton);
}

Sequence GalvoraUISystem::ShowGachaponMenu() {
    // Without an active event the menu stays closed, and the caller gets an empty sequence in
    // place of the opening one.
    const bool isOpen = _container->Resolve<IManagersEventsService>()->HasActiveEvent();
    return isOpen ? ShowMenu(GetMenu<GachaponMenu>()) : NewSequence();
}

void GachaponMenu::SetData(const Ref<IGachaponMenuModel>& model) {
    _model = model;
    Refresh();
    // Comes after Refresh, so the machine widget has its new model before it is put in its initial
    // state.
    ResetMachine();
}

void GachaponMenu::Refresh() {
    // There is nothing to draw before the first SetData.
    if (!_model) {
        return;
    }
    ShowModel(*_gachaponDoubleRewardWidget, _model->GachaponDoubleRewardModel());
    ShowModel(*_gachaponFastTicketWidget, _model->GachaponFastTicketsModel());
    ShowModel(*_gachaponMachineWidget, _model->GachaponMachineModel());
    RefreshNewTickets();
    RefreshPurchaseButton();
}

Node& GachaponMenu::GachaponTicketsTarget() const {
    return _gachaponPurchaseButton->GetNode();
}

Sequence GachaponMenu::PlayMachineAnimation(const Ref<IGachaponRewardUIModel>& rewardModel) {
    // Ends any earlier show first, so that a prize still held back is released before
    // _heldBackPrize is overwritten.
    StopShow();
    if (rewardModel->Resource()) {
        // A prize of 50 adds 50 under its static id, and StopShow must release the same 50 under
        // the same id. A prize without a resource skips this and leaves nothing to release.
        _resourcesCache->AddCacheAmount(ResourceUtils::ToStaticId(*rewardModel->Resource()),
                                        rewardModel->RewardAmount());
        _heldBackPrize = rewardModel;
    }
    _machineSequence = NewSequence()
                           .SetLink(*this)
                           .Append(_gachaponMachineWidget->PlayCatchBallAnimation(rewardModel))
                           .AppendCallback({this, &GachaponMenu::OnPrizeShown});
    return _machineSequence;
}

void GachaponMenu::ResetMachine() {
    StopShow();
    _gachaponMachineWidget->SetInitState();
    // Frees the button that OnLaunchClicked locked. A spin that fails or brings no prize never
    // reaches OnPrizeShown, so this is its way out.
    _gachaponPurchaseButton->SetInteractable(true);
}

void GachaponMenu::OnOfferWidgetClicked(const std::string& offerId) {
    // On success a fresh model is drawn, which removes the card of an offer that is now owned.
    _gachaponMenuService->PurchaseGachaponOffer(offerId,
                                                {this, [this] { SetData(_gachaponMenuService->GetMenuModel()); }});
}

void GachaponMenu::OnMissingResourcesButtonClicked() {
    UiSystem->ShowShopMenu(eShopSection::RESOURCES_TEST_MANAGERS);
}

void GachaponMenu::OnAndroidBackButtonClicked() {
    // Runs before the base class acts on the press, so a held prize is already back with its
    // counter.
    ResetMachine();
    MarketMenu::OnAndroidBackButtonClicked();
}

void GachaponMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _gachaponDoubleRewardWidget->SetListener(this);
    _gachaponFastTicketWidget->SetListener(this);
    _gachaponMachineWidget->SetListener(this);
}

void GachaponMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_gachaponPurchaseButton->onClick, {this, &GachaponMenu::OnLaunchClicked});
}

void GachaponMenu::PreShow() {
    MarketMenu::PreShow();
    SetData(_gachaponMenuService->GetMenuModel());
}

void GachaponMenu::PreHide() {
    MarketMenu::PreHide();
    ResetMachine();
}

void GachaponMenu::TickInternal(float deltaTime) {
    MarketMenu::TickInternal(deltaTime);
    if (!_model) {
        return;
    }
    RefreshNewTickets();
    // The countdown is rewritten at each tick, but the button only when the count differs from the
    // one it last showed.
    if (_model->CurrentTickets() != _shownTickets) {
        RefreshPurchaseButton();
    }
}

void GachaponMenu::GainFocusInternal() {
    MarketMenu::GainFocusInternal();
    if (_model) {
        // Redraws even when the ticket count is unchanged, a case that the check in TickInternal
        // skips.
        RefreshPurchaseButton();
    }
}

void GachaponMenu::RefreshNewTickets() {
    const bool isFull = _model->CurrentTickets() >= _model->MaxTickets();
    _newTicketsAmountLabel->SetText(NumberUtils::ToReadableValueDelta(_model->NewTicketsAmount()));
    _timeLeftNewTicketsLabel->SetText(isFull ? Localization::Get("UI_MAX") : ToCountdown(_model->TimeLeftNewTickets()));
}

void GachaponMenu::RefreshPurchaseButton() {
    // TickInternal compares against this value; left stale, it would cause a redraw at every tick.
    _shownTickets = _model->CurrentTickets();
    _gachaponPurchaseButton->SetCost(eResource::GACHAPON_TICKETS, _model->CostTickets());
    _gachaponPurchaseButton->SetNoResourcesAction({this, &GachaponMenu::OnLaunchWithoutTickets});
}

void GachaponMenu::OnLaunchClicked() {
    // Locks before the request goes out, so a second click can't launch another spin while the
    // first is pending.
    _gachaponPurchaseButton->SetInteractable(false);
    _gachaponMenuService->LaunchSpin();
}

void GachaponMenu::OnLaunchWithoutTickets() {
    // The video popup has precedence while it is available. Otherwise the general popup opens with
    // this menu as its listener, which leads to OnMissingResourcesButtonClicked.
    if (UiSystem->GetMenu<GachaponTicketsVideoPopup>().IsAvailableToShow()) {
        UiSystem->Popups->ShowGachaponTicketsVideoPopup();
    } else {
        UiSystem->ShowMissingResourcesPopup(_gachaponPurchaseButton->Cost(), "UI_MISSING_RESOURCES_FORMAT", this);
    }
}

void GachaponMenu::OnPrizeShown() {
    // A new spin may start while the prize is still being hidden; its PlayMachineAnimation then
    // cuts the hiding short.
    _gachaponPurchaseButton->SetInteractable(true);
    _hideRewardSequence.Kill();
    // Once it starts, the hide animation has charge of the held amount, and clearing the field
    // keeps StopShow from releasing it a second time. If it is killed before it starts, the field
    // is still set and StopShow does the release.
    _hideRewardSequence = _gachaponMachineWidget->PlayHideRewardAnimation().SetLink(*this).OnStart(
        {this, [this] { _heldBackPrize = nullptr; }});
}

void GachaponMenu::StopShow() {
    _machineSequence.Kill();
    _hideRewardSequence.Kill();
    // The exchange empties the field, so a second call finds null and releases nothing.
    if (const Ref<IGachaponRewardUIModel> prize = std::exchange(_heldBackPrize, nullptr)) {
        _resourcesCache->ReleaseAmount(ResourceUtils::ToStaticId(*prize->Resource()), prize->RewardAmount());
    }
}

} // namespace game
