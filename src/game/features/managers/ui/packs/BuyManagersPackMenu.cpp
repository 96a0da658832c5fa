/*
 * Lists packs of managers in one of two pools, regular or event, by a flag set before the menu is
 * shown. Buying leads to a confirmation popup, while a pack for a video is claimed through the
 * shop service, whose callback records the opening and refreshes the cards.
 */
#include "game/features/managers/ui/packs/BuyManagersPackMenu.h"

#include "engine/scene/Node.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIComponent.h"

namespace game {

DESCRIBE(BuyManagersPackMenu) {
    INJECT(_shopUIService, _biGameEventUseCases);
    PARTS(_widgetsPool, _widgetsPoolEvent);
}

void BuyManagersPackMenu::OnBuyButtonClicked(const std::string& spinId) {
    UiSystem->Popups->ShowManagersPackConfirmationPopup(spinId);
}

void BuyManagersPackMenu::OnVideoButtonClicked(const std::string& spinId) {
    // The lambda copies the id, because the callback may run after the caller's string is gone.
    _shopUIService->ClaimFreeCounterSpin(spinId, {this, [this, spinId] { OnGachaPurchaseSuccess(spinId); }});
}

SpinShopWidgetsPool& BuyManagersPackMenu::ShownPool() const {
    return _showEvent ? *_widgetsPoolEvent : *_widgetsPool;
}

void BuyManagersPackMenu::PreShow() {
    MarketMenu::PreShow();
    for (const auto& pool : {_widgetsPool, _widgetsPoolEvent}) {
        pool->SetListener(this);
        // The addresses are compared, so exactly one of the two pools is active, and the other's
        // cards stay out of sight.
        pool->GetNode().SetActive(&*pool == &ShownPool());
    }
    ShownPool().ShowWidgets(_shopUIService->GetGeneratorManagersPacksUIModels(_showEvent));
}

void BuyManagersPackMenu::OnGachaPurchaseSuccess(const std::string& spinId) {
    _biGameEventUseCases->EnqueueUniqueObjectiveEvent("open_manager_pack", {}, {spinId});
    // Redraws the cards already there; the pack models are fetched only in PreShow.
    ShownPool().RefreshWidgets();
}

Sequence GalvoraUISystem::ShowBuyManagersPackMenu(bool showEvent) {
    BuyManagersPackMenu& menu = GetMenu<BuyManagersPackMenu>();
    // Must come before ShowMenu, since PreShow reads the flag to choose the pool and the packs.
    menu.SetData(showEvent);
    return ShowMenu(menu);
}

} // namespace game
