/*
 * Runs the offer of the pass from showing to purchase. `PreShow` takes a fresh model from the
 * service and draws its price, and `PostHide` drops that model. A tap on the button starts the
 * purchase, whose success closes this menu and redraws the event's menu if that is visible.
 */
#include "game/features/managers_event/ui/WeekdayEventVipOfferMenu.h"

#include "engine/tween/Tween.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/managers_event/ui/WeekdayEventMenu.h"
#include "game/features/managers_event/ui/WeekdayEventVipOfferMenuService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/Parallax.h"

namespace game {

DESCRIBE(WeekdayEventVipOfferMenu) {
    INJECT(_menuService);
    FIELDS(_priceLabel);
    PARTS(_buyButton, _patterns);
}

Sequence GalvoraUISystem::ShowWeekdayEventVipOfferMenu() {
    return ShowMenu(GetMenu<WeekdayEventVipOfferMenu>());
}

void WeekdayEventVipOfferMenu::SetData(const Ref<IWeekdayEventVipOfferMenuModel>& model) {
    _model = model;
    Refresh();
}

void WeekdayEventVipOfferMenu::Refresh() {
    _priceLabel->SetText(_model->Price());
}

void WeekdayEventVipOfferMenu::PurchasePremiumPass() {
    _menuService->PurchasePremiumPass({this, &WeekdayEventVipOfferMenu::OnPassBought});
}

void WeekdayEventVipOfferMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, &WeekdayEventVipOfferMenu::PurchasePremiumPass});
}

void WeekdayEventVipOfferMenu::PreShow() {
    MarketMenu::PreShow();
    SetData(_menuService->GetMenuModel());
}

void WeekdayEventVipOfferMenu::PostHide() {
    MarketMenu::PostHide();
    _model = nullptr;
}

void WeekdayEventVipOfferMenu::OnPassBought() {
    // The UI system runs the closing routine, not the menu that is being closed.
    game::StartRoutine(*UiSystem, UiSystem->CloseMenu(this));
    // The pass changes the state of premium rewards, so an event menu that is on screen has to
    // redraw.
    if (const Ref<WeekdayEventMenu> eventMenu = UiSystem->FindVisibleMenu<WeekdayEventMenu>()) {
        eventMenu->Refresh();
    }
}

} // namespace game
