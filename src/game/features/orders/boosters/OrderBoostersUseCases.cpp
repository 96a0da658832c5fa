/*
 * Decides whether an order booster may be bought, takes the gems and starts it. A purchase first
 * passes CanPurchaseOrderBooster, which joins the table, the player's gems, the boosters in play
 * and the state of the orders; then the spending service reports back through one of two
 * callbacks. Only the paid callback leads to StartBooster.
 */
#include "game/features/orders/boosters/OrderBoostersUseCases.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/orders/IOrderBoosterSystem.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/ui/waiting/GemSpendingService.h"

namespace game {

namespace {

/// The speed booster's threshold is given in sixtieths of a second.
constexpr float BlockUnitsPerSecond = 60;

} // namespace

DESCRIBE(OrderBoostersUseCases) {
    INJECT(_boosterSystem, _orderSystem, _currenciesSystem, _gemSpending);
}

// The id must be in the table, as the model is used without a null check; CanPurchaseOrderBooster
// makes sure of that before it calls this.
bool OrderBoostersUseCases::IsBlocked(const std::string& id) const {
    const Ref<IOrderBoosterStaticModel> booster = _boosterSystem->FindOrderBoosterStaticModel(id);
    const std::string type = booster->Type();
    if (type == OrderBoosterConstants::SPEED_BOOSTER_ID) {
        const Ref<IOrderSlotController> slot = _orderSystem->GetOrderInProgressController();
        // With 10 seconds left the product is 600, so a block value of 600 blocks the booster and
        // 599 does not. Having no order in progress blocks it too.
        return !slot || BlockUnitsPerSecond * slot->GetFinishRemainingTime() <= booster->BlockValue();
    }
    if (type == OrderBoosterConstants::STAR_BOOSTER_ID || type == OrderBoosterConstants::FULL_STARS_BOOSTER_ID) {
        return _orderSystem->GetStarFillRate() >= booster->BlockValue();
    }
    return false;
}

bool OrderBoostersUseCases::IsOrderBoosterActive(const std::string& id) const {
    return static_cast<bool>(_boosterSystem->FindOrderBoosterController(id));
}

bool OrderBoostersUseCases::CanPurchaseOrderBooster(const std::string& id) const {
    const Ref<IOrderBoosterStaticModel> booster = _boosterSystem->FindOrderBoosterStaticModel(id);
    // The null check must stay first, since both Cost and IsBlocked need a known booster.
    return booster && _currenciesSystem->HasAmount(CurrencyIds::Gems, booster->Cost()) && !IsOrderBoosterActive(id) &&
           !IsBlocked(id);
}

void OrderBoostersUseCases::PurchaseOrderBooster(const std::string& id, const Action<>& onSucceed,
                                                 const Action<>& onFailed) {
    if (!CanPurchaseOrderBooster(id)) {
        return;
    }
    // The id and the callbacks are captured by value, because the references passed in may be gone
    // by the time the payment is settled.
    const auto onPaid = [this, id, onSucceed] {
        StartBooster(id);
        onSucceed();
    };
    const auto onNotPaid = [id, onFailed] {
        Debug::LogError("Order booster puchase failed " + id);
        onFailed();
    };
    const int gems = ToInt(_boosterSystem->FindOrderBoosterStaticModel(id)->Cost());
    _gemSpending->Spend(gems, {"OrderBooster", id}, {this, onPaid}, {this, onNotPaid});
}

void OrderBoostersUseCases::StartBooster(const std::string& id) {
    if (const Ref<IOrderBoosterController> booster = _boosterSystem->CreateBooster(id)) {
        booster->Start();
    }
}

} // namespace game
