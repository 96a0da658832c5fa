/*
 * Opens the menu that sells missing resources and manager fragments for gems. The UI system's
 * method prepares the amounts, `SetData` gets a model from the service and fills the price and
 * both rows from it, and a click on the buy button hands that same model back to the service with
 * the caller's callback. The data must be set before anything can be bought, as the model comes
 * from there.
 */
#include "game/features/store/ui/PurchaseResourcesMenu.h"

#include "game/features/managers/ui/ManagerTokensInfoWidget.h"
#include "game/features/store/ui/PurchaseResourcesMenuService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/widgets/resources/ResourceWidget.h"

namespace game {

DESCRIBE(PurchaseResourcesMenu) {
    INJECT(_uiService);
    FIELDS(_leavesWithEvent);
    PARTS(_buyButton);
    PARTS(_resourceWidgetsPool, _managerTokensInfoWidgetsPool);
}

Sequence GalvoraUISystem::ShowPurchasesResourcesMenu(const Map<std::string, int>& managerTokens,
                                                     const Map<eResource, double>& resources,
                                                     bool showParticlesOnPurchase, const Action<>& onPurchaseSucceed) {
    // The menu works with fractional amounts, so the whole counts are widened first: 3 becomes
    // 3.0.
    Map<std::string, double> fragments;
    for (const auto& [managerId, amount] : managerTokens) {
        fragments.Set(managerId, amount);
    }
    auto& menu = GetMenu<PurchaseResourcesMenu>();
    menu.SetData(fragments, resources, showParticlesOnPurchase, onPurchaseSucceed);
    return ShowMenu(menu);
}

void PurchaseResourcesMenu::SetData(const Map<std::string, double>& managerTokens,
                                    const Map<eResource, double>& resources, bool showParticlesOnPurchase,
                                    const Action<>& onPurchaseSucceed) {
    // Kept for the click, so that what is paid for is what was priced and listed here.
    _model = _uiService->GetMenuModel(managerTokens, resources, showParticlesOnPurchase);
    _onPurchaseSucceed = onPurchaseSucceed;
    _buyButton->SetCost(eResource::GEMS, _model->PurchasePrize());
    _resourceWidgetsPool->ShowWidgets(_model->Resources());
    _managerTokensInfoWidgetsPool->ShowWidgets(_model->ManagerTokens());
    // Each new set of data hides the warning again, so an earlier call of `WarnOfEventEnd` would
    // be lost.
    _leavesWithEvent->SetActive(false);

    // An empty row would push the other off the centre.
    _resourceWidgetsPool->GetNode().SetActive(!resources.IsEmpty());
    _managerTokensInfoWidgetsPool->GetNode().SetActive(!managerTokens.IsEmpty());
}

void PurchaseResourcesMenu::WarnOfEventEnd() {
    _leavesWithEvent->SetActive(true);
}

void PurchaseResourcesMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    // The button's no-resources action leads to the same handler as a plain click, so the service
    // gets the purchase either way.
    _buyButton->SetNoResourcesAction({this, &PurchaseResourcesMenu::OnBuyButtonClicked});
}

void PurchaseResourcesMenu::DisposeInternal() {
    MarketMenu::DisposeInternal();
    // Lets go of the caller's callback, and of whatever it captured.
    _onPurchaseSucceed = {};
}

void PurchaseResourcesMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, &PurchaseResourcesMenu::OnBuyButtonClicked});
}

void PurchaseResourcesMenu::OnBuyButtonClicked() {
    _uiService->OnBuyButtonCliced(_model, _onPurchaseSucceed);
}

} // namespace game
