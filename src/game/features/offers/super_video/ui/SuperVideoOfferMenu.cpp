/*
 * Runs the menu where the player gets the super video's spin. PreShow takes a model from the
 * service and draws everything, and after that each tick redraws only what changes with time. Taps
 * go to the service, which earns and launches the spin and refreshes the menu once the prizes have
 * been shown.
 */
#include "game/features/offers/super_video/ui/SuperVideoOfferMenu.h"

#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/offers/super_video/ui/SuperVideoOfferMenuUIService.h"
#include "game/features/rewards/spins/ui/GachaItemWidget.h"
#include "game/features/videos/ui/VideoButton.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/buttons/GemOffer.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/widgets/bars/ProgressBarWidget.h"

namespace game {
namespace {

// Up to this many prizes the row stands still; a fourth makes it scroll.
constexpr int ItemsThatFit = 3;

} // namespace

void GalvoraUISystem::ShowSuperVideoOfferMenu() {
    ShowMenu(GetMenu<SuperVideoOfferMenu>());
}

DESCRIBE(SuperVideoOfferMenu) {
    INJECT(_menuService);
    FIELDS(_offerVisualClaimable, _offerVisualCooldown, _claimableButtons, _cooldownButtons, _scrollRect,
           _availableAttemptsLabels, _maxAttemptsLabels);
    PARTS(_gachaItemWidgetPool, _cooldownProgressBarWidget, _buyButton, _superVideoWidget, _owedSpinButton);
}

void SuperVideoOfferMenu::Refresh() {
    RefreshState();
    // Must come before the line below, which counts the widgets that this one has laid out.
    _gachaItemWidgetPool->ShowWidgets(_model->GachaModels());
    _scrollRect->SetIsHorizontal(_gachaItemWidgetPool->Widgets().Count() > ItemsThatFit);
    RefreshAttempts();
}

void SuperVideoOfferMenu::RefreshAttempts() {
    for (const Ref<Label>& label : _availableAttemptsLabels) {
        label->SetText(NumberUtils::ToReadableValue(_model->AvailableAttempts()));
    }
    for (const Ref<Label>& label : _maxAttemptsLabels) {
        label->SetText(NumberUtils::ToReadableValue(_model->MaxAttempts()));
    }
}

void SuperVideoOfferMenu::RefreshState() {
    const bool isWaiting = _model->IsInCooldown();
    _offerVisualClaimable->SetActive(!isWaiting);
    _offerVisualCooldown->SetActive(isWaiting);
    // An owed spin is never in cooldown, so the claimable visual is up, but with the owed spin's
    // button in place of those that earn a new one.
    _claimableButtons->SetActive(!isWaiting && !_model->IsSpinOwed());
    _owedSpinButton->GetNode().SetActive(_model->IsSpinOwed());
    _cooldownButtons->SetActive(isWaiting);

    _cooldownProgressBarWidget->Refresh();
    _buyButton->SetCost(_model->Cost());
    _superVideoWidget->Refresh();
}

void SuperVideoOfferMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, [this] { _menuService->BuyOffer(); }});
    Listen(_superVideoWidget->onClick(), {this, [this] { _menuService->WatchVideo(); }});
    // The same call as for the video: the service launches an owed spin without showing one.
    Listen(_owedSpinButton->onClick, {this, [this] { _menuService->WatchVideo(); }});
    OfferGemsWhenShort(*_buyButton, *UiSystem);
}

void SuperVideoOfferMenu::PreShow() {
    MarketMenu::PreShow();
    // The model comes first, then the bar's data, since Refresh reads the one and redraws the
    // other.
    _model = _menuService->GetMenuUIModel();
    _cooldownProgressBarWidget->SetData(_model->CooldownBarModel());
    Refresh();
}

} // namespace game
