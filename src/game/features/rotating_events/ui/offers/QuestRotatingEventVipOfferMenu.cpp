/*
 * Offers the event's premium pass for as long as time remains. Before each showing the menu
 * fetches a model and draws it all; after that, ticks update just the countdown and the buy
 * button. A purchase goes through the menu service, whose callback puts the rewards in this menu's
 * place.
 */
#include "game/features/rotating_events/ui/offers/QuestRotatingEventVipOfferMenu.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/rotating_events/ui/RotatingEventsUIService.h"
#include "game/features/rotating_events/ui/offers/QuestRotatingEventVipOfferMenuService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/Parallax.h"

namespace game {

DESCRIBE(QuestRotatingEventVipOfferMenu) {
    INJECT(_menuService, _rotatingEventsUIService);
    FIELDS(_rideImage, _specialRideInfoImage, _rideDioramaImage, _priceLabel, _timeLeftLabel);
    PARTS(_buyButton, _patterns);
}

void QuestRotatingEventVipOfferMenu::SetData(const Ref<IQuestRotatingEventVipOfferMenuModel>& model) {
    _model = model;
    Refresh();
}

void QuestRotatingEventVipOfferMenu::Refresh() {
    _rideImage->SetSprite(_model->RideIcon());
    _specialRideInfoImage->SetSprite(_model->SpecialRideInfoIcon());
    _rideDioramaImage->SetSprite(_model->DioramaIcon());
    _priceLabel->SetText(_model->Price());
    RefreshTimeLeft();
}

void QuestRotatingEventVipOfferMenu::PurchasePremiumPass() {
    // The rewards wait for the callback, so this menu stays until the service reports back.
    _menuService->PurchasePremiumPass({this, [this] { _rotatingEventsUIService->ShowInAppRewardsInPlaceOf(*this); }});
}

void QuestRotatingEventVipOfferMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, &QuestRotatingEventVipOfferMenu::PurchasePremiumPass});
}

void QuestRotatingEventVipOfferMenu::PreShow() {
    MarketMenu::PreShow();
    // Must come before the first tick, since RefreshTimeLeft() reads the model without a check.
    SetData(_menuService->GetMenuModel());
}

void QuestRotatingEventVipOfferMenu::TickInternal(float deltaTime) {
    MarketMenu::TickInternal(deltaTime);
    RefreshTimeLeft();
}

void QuestRotatingEventVipOfferMenu::RefreshTimeLeft() {
    // The clamped value serves both the label and the button, so they agree: -3 gives a countdown
    // of 0 and no button.
    const int seconds = std::max(_model->TimeLeft(), 0);
    _timeLeftLabel->SetText(ToCountdown(seconds));
    // At 1 second the button is still there, and at 0 it goes, even if the menu stays open past
    // the end.
    _buyButton->GetNode().SetActive(seconds > 0);
}

// This member of the UI system is defined beside the menu, where the menu's full type is known.
void GalvoraUISystem::ShowQuestRotatingEventVipOfferMenu() {
    ShowMenu(GetMenu<QuestRotatingEventVipOfferMenu>());
}

} // namespace game
