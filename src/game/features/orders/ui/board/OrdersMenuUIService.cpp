/*
 * Carries out what the player does on the board. Purchases first show a confirmation menu, and the
 * buying itself is passed along as an action for that menu. Once an action has succeeded, the
 * board is usually refreshed from here, with the new cards brought in one by one where a cooldown
 * was shortened or ended. The service holds no pointer to the board but reaches it through the UI
 * system, so a callback may arrive after the board has closed.
 */
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/orders/IOrderBoosterSystem.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/orders/OrderUseCases.h"
#include "game/features/orders/boosters/OrderBoostersUseCases.h"
#include "game/features/orders/ui/board/IOrdersMenuUIService.h"
#include "game/features/orders/ui/board/OrdersMenu.h"
#include "game/features/orders/ui/board/OrdersPurchaseConfirmationDataUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

class OrdersMenuUIService : public IOrdersMenuUIService {
public:
    static void Describe(Type<OrdersMenuUIService>& type);

    Ref<IOrdersMenuUIModel> GetMenuUIModel() const override { return _container->Create<OrdersMenuUIModel>(); }
    void RefreshOrders() override;
    void BuyCapacity() override;
    // Leaves the board as it is: the caller gets the system's result and decides what to redraw.
    bool TakeOrder(const std::string& orderId) override { return _orderSystem->StartOrderSlot(orderId); }
    void CompleteOrder(const std::string& orderId) override;
    void ClaimOrder(const std::string& orderId) override;
    void RefreshOrdersByVideo() override;
    void BuyNewOrders() override;
    void PurchaseBooster(const std::string& boosterId) override;

private:
    void PurchaseCapacity();
    PurchaseConfirmationData GetBoosterConfirmationData(const std::string& boosterId) const;
    void RefreshBoard() { OrdersMenu::RefreshIfOpen(*_uiSystem); }
    // For the ways out of a cooldown by video or gems. The plain RefreshBoard would show the same
    // orders without the staggered entrance.
    void BringInNewOrders() { OrdersMenu::RefreshIfOpen(*_uiSystem, /*fromCooldown=*/true); }

    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Inject<Container> _container;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<IOrderSystem> _orderSystem;
    Inject<OrderUseCases> _orderUseCases;
    Inject<OrderBoostersUseCases> _boostersUseCases;
    Inject<IOrdersPurchaseConfirmationDataUIService> _confirmations;
    Inject<WaitingService> _waitingService;
};

BIND_UI_SERVICE(IOrdersMenuUIService, OrdersMenuUIService);

DESCRIBE(OrdersMenuUIService) {
    INJECT(_premiumResearchSystem, _container, _uiSystem, _orderSystem, _orderUseCases, _boostersUseCases,
           _confirmations, _waitingService);
}

void OrdersMenuUIService::RefreshOrders() {
    // The offers are replaced and the cooldown started before the board is refreshed, because the
    // board's model reads the system afresh and would otherwise draw the old state.
    _orderSystem->RefreshOrderSlots(/*activateCooldown=*/true);
    RefreshBoard();
}

void OrdersMenuUIService::BuyCapacity() {
    // If the capacity can't grow any further, the tap does nothing: no menu opens and no error is
    // shown.
    if (_orderSystem->CanExpandStarCapacity()) {
        _uiSystem->ShowPurchaseConfirmationMenu(_confirmations->GetConfirmationDataImproveCapacity(),
                                                {this, &OrdersMenuUIService::PurchaseCapacity});
    }
}

void OrdersMenuUIService::PurchaseCapacity() {
    const auto onBought = [this] {
        // The researches are refreshed first, so that the board is drawn after they have taken in
        // the purchase.
        _premiumResearchSystem->RefreshAll();
        RefreshBoard();
    };
    const auto onFailed = [this] {
        Debug::LogError("Failed to purchase star capacity");
        _uiSystem->Popups->ShowErrorPopup();
    };
    // Runs inside the wait. Both outcomes are wrapped by the waiting, so it takes part in
    // whichever of them comes.
    const auto expand = [=, this](const Waiting& waiting) {
        _orderSystem->ExpandStarCapacity(waiting.Then<>({this, onBought}), waiting.Then<>({this, onFailed}));
    };
    // The same onFailed serves twice: here for the wait itself, and inside expand for a purchase
    // that is turned down. Either way the player sees the error popup.
    _waitingService->While({this, expand}, {this, onFailed});
}

void OrdersMenuUIService::CompleteOrder(const std::string& orderId) {
    // The id is captured by copy, because this runs only after the player confirms, when the
    // reference given to CompleteOrder may no longer be valid.
    const auto finish = [this, orderId] {
        _orderUseCases->FinishOrderWithGems(orderId, {this, &OrdersMenuUIService::RefreshBoard});
    };
    _uiSystem->ShowPurchaseConfirmationMenu(_confirmations->GetConfirmationDataCompleteOrder(orderId), {this, finish});
}

void OrdersMenuUIService::ClaimOrder(const std::string& orderId) {
    const auto onFailed = [this, orderId] {
        Debug::LogError("Failed to claim order " + orderId);
        // OrderModels gives no cards while a claim is under way, so a failed claim needs a refresh
        // too, to show the cards that the system now has. It comes before the popup, which is then
        // shown over an up-to-date board.
        RefreshBoard();
        _uiSystem->Popups->ShowErrorPopup();
    };
    _orderSystem->ClaimOrderSlotRewards(orderId, {this, &OrdersMenuUIService::RefreshBoard}, {this, onFailed});
}

void OrdersMenuUIService::RefreshOrdersByVideo() {
    // The second action is left empty, so this service does nothing of its own when that one is
    // called.
    _orderSystem->ReduceCooldownWithVideo({this, &OrdersMenuUIService::BringInNewOrders}, {});
}

void OrdersMenuUIService::BuyNewOrders() {
    const auto finish = [this] {
        _orderUseCases->FinishCooldownWithGems({this, &OrdersMenuUIService::BringInNewOrders});
    };
    // The amount is worked out before the menu is shown and serves its text alone;
    // FinishCooldownWithGems is not given it.
    const int gems = _orderUseCases->GetGemsToFinishCooldown();
    _uiSystem->ShowPurchaseConfirmationMenu(_confirmations->GetConfirmationDataSpeedUpTime(gems), {this, finish});
}

void OrdersMenuUIService::PurchaseBooster(const std::string& boosterId) {
    // As with CompleteOrder, the id is copied because the purchase waits for the player's answer.
    const auto purchase = [this, boosterId] {
        _boostersUseCases->PurchaseOrderBooster(boosterId, {this, &OrdersMenuUIService::RefreshBoard});
    };
    _uiSystem->ShowPurchaseConfirmationMenu(GetBoosterConfirmationData(boosterId), {this, purchase});
}

PurchaseConfirmationData OrdersMenuUIService::GetBoosterConfirmationData(const std::string& boosterId) const {
    if (boosterId == OrderBoosterConstants::SPEED_BOOSTER_ID) {
        return _confirmations->GetConfirmationDataBoosterOrderSpeed();
    }
    if (boosterId == OrderBoosterConstants::STAR_BOOSTER_ID) {
        return _confirmations->GetConfirmationDataBoosterStarGeneration();
    }
    // Every id other than the two above ends up here, so a new booster needs its own branch before
    // this line, or its menu would describe the filling of the vault.
    return _confirmations->GetConfirmationDataBoosterFillVault();
}

} // namespace game
