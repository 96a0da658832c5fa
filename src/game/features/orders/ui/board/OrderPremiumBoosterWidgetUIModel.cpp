/*
 * Works out what a booster's card shows from the booster's static data and from its live state.
 * The static model, found by id, gives the strength, length and price, while the running
 * controller gives the time left. Nothing is stored here but the id, so each call gives the
 * present answer.
 */
#include "game/features/orders/ui/board/OrderPremiumBoosterWidgetUIModel.h"

#include "engine/core/locale/Format.h"
#include "engine/core/locale/Localization.h"
#include "game/features/orders/IOrderBoosterSystem.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/orders/boosters/OrderBoostersUseCases.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

DESCRIBE(OrderPremiumBoosterWidgetUIModel) {
    INJECT(_orderSystem, _boosterSystem, _boostersUseCases, _resourcesUIService);
}

// The other methods use the result without a check, so the id must belong to a booster the system
// knows.
Ref<IOrderBoosterStaticModel> OrderPremiumBoosterWidgetUIModel::Booster() const {
    return _boosterSystem->FindOrderBoosterStaticModel(_id);
}

OrderPremiumBoosterWidgetUIModel::eState OrderPremiumBoosterWidgetUIModel::State() const {
    // Asked before the block, so a booster that is running shows its time even if buying it again
    // is blocked.
    if (_boostersUseCases->IsOrderBoosterActive(_id)) {
        return eState::IN_PROGRESS;
    }
    return _boostersUseCases->IsBlocked(_id) ? eState::LOCKED : eState::PURCHASABLE;
}

std::string OrderPremiumBoosterWidgetUIModel::BoosterLabel() const {
    // The booster that fills the vault shows the localized maximum; another one with a value of 2
    // shows x2.
    const bool fillsVault = Booster()->Type() == OrderBoosterConstants::FULL_STARS_BOOSTER_ID;
    return fillsVault ? Localization::Get("UI_MAX") : Format("x{0}", Booster()->Value());
}

int OrderPremiumBoosterWidgetUIModel::Duration() const {
    return RoundToInt(Booster()->Duration());
}

float OrderPremiumBoosterWidgetUIModel::TimeLeft() const {
    // There is a controller only while the booster runs, so without one the time left is zero.
    const Ref<IOrderBoosterController> running = _boosterSystem->FindOrderBoosterController(_id);
    return running ? running->Model()->TimeLeft() : 0;
}

Ref<IResourceUIModel> OrderPremiumBoosterWidgetUIModel::Cost() const {
    return _resourcesUIService->GetResourceUIModel(eResource::GEMS, Booster()->Cost());
}

// Explains a lock by the booster's type, without checking that it is locked. A type not handled
// here gets an empty text.
std::string OrderPremiumBoosterWidgetUIModel::LockInfo() const {
    const std::string type = Booster()->Type();
    if (type == OrderBoosterConstants::SPEED_BOOSTER_ID) {
        // With an order in progress the reason is that it is too late, and the text takes the
        // block value; with none, an order is needed first.
        return _orderSystem->IsAnyOrderInProgress()
                   ? Localization::GetFormatted("UI_ORDER_BOOSTER_SPEED_LOCKED_TOO_LATE", Booster()->BlockValue())
                   : Localization::Get("UI_ORDER_BOOSTER_SPEED_LOCKED_NEED_ORDER");
    }
    if (type == OrderBoosterConstants::STAR_BOOSTER_ID) {
        return Localization::Get("UI_ORDER_BOOSTER_STAR_GENERATION_LOCKED");
    }
    if (type == OrderBoosterConstants::FULL_STARS_BOOSTER_ID) {
        return Localization::Get(_orderSystem->IsVaultFull() ? "UI_FULL_VAULT" : "UI_ORDER_BOOSTER_FILL_VAULT_LOCKED");
    }
    return {};
}

} // namespace game
