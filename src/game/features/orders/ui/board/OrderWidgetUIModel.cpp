/*
 * Answers what a card asks by looking the slot up again at each call, so the answers follow the
 * slot and nothing has to be kept in step. State, cost, time and rewards come straight from the
 * slot. The dialog's colour and the background come from settings chosen by the order's type. Gem
 * prices and the speed booster come from their own services.
 */
#include "game/features/orders/ui/board/OrderWidgetUIModel.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/orders/IOrderBoosterSystem.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/orders/OrderUseCases.h"
#include "game/features/orders/boosters/OrderBoostersUseCases.h"
#include "game/features/orders/ui/OrderWorkingProgressBarUIModel.h"
#include "game/features/orders/ui/board/OrderRewardWidget.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

DESCRIBE(OrderWidgetUIModel) {
    INJECT(_container, _settings, _orderSystem, _assetProvider, _orderUseCases, _boosterSystem, _boostersUseCases,
           _resourcesUIService);
}

Ref<IOrderSlotController> OrderWidgetUIModel::Slot() const {
    // The callers use the result without a check, so the id must name a slot that the order system
    // knows.
    return _orderSystem->FindOrderSlot(_orderId);
}

OrderWidgetUIModel::eState OrderWidgetUIModel::State() const {
    const Ref<IOrderSlotController> slot = Slot();
    // The order of the tests decides: started wins over finished, and finished over ready to
    // start. A slot that is none of these is HIDDEN.
    if (slot->IsStarted()) {
        return eState::WORKING;
    }
    if (slot->IsFinished()) {
        return eState::COMPLETED;
    }
    return slot->CanStart() ? eState::AVAILABLE : eState::HIDDEN;
}

eOrderType OrderWidgetUIModel::OrderType() const {
    // A type that matches no name in the enum becomes UNKNOWN, and the settings are then asked for
    // UNKNOWN.
    return ParseEnum<eOrderType>(Slot()->SlotStaticModel()->Type()).value_or(eOrderType::UNKNOWN);
}

List<Ref<IOrderRewardWidgetUIModel>> OrderWidgetUIModel::Rewards() const {
    List<Ref<IOrderRewardWidgetUIModel>> models;
    for (const Ref<IOrderRewardStaticModel>& reward : Slot()->GetRewards()) {
        // New models are made at each call, so two calls never share them.
        models.Add(_container->Create<OrderRewardWidgetUIModel>(reward));
    }
    return models;
}

int OrderWidgetUIModel::StarsCost() const {
    return Slot()->GetStartCost();
}

float OrderWidgetUIModel::OrderTotalTime() const {
    return Slot()->GetFinishTime();
}

Ref<IProgressBarLabelModel> OrderWidgetUIModel::WorkingProgressBarModel() const {
    return New<OrderWorkingProgressBarUIModel>(Slot());
}

std::string OrderWidgetUIModel::DialogText() const {
    // Built from the raw type and not from the enum: type "ABC" gives the key
    // "UI_ORDER_SLOT_ABC_DESC", even if the enum has no ABC.
    return Localization::Get("UI_ORDER_SLOT_" + Slot()->SlotStaticModel()->Type() + "_DESC");
}

Color OrderWidgetUIModel::DialogColor() const {
    return _settings->GetMenuSettings(OrderType())->dialogColor;
}

Ref<Sprite> OrderWidgetUIModel::CharacterBackground() const {
    return _settings->GetMenuSettings(OrderType())->characterBackground;
}

Ref<Sprite> OrderWidgetUIModel::CharacterIcon() const {
    const Ref<IOrderSlotController> slot = Slot();
    // The index follows the prefix directly: "guest_" and 3 give "guest_3". Any separator must be
    // part of the prefix.
    return _assetProvider->ProvideResourceByName(slot->CharacterPrefix() + std::to_string(slot->GetCharacterIndex()));
}

Ref<IResourceUIModel> OrderWidgetUIModel::CostCompleteOrder() const {
    // The price is worked out at each call, so a caller that wants the current one has to ask
    // again.
    return _resourcesUIService->GetResourceUIModel(eResource::GEMS, _orderUseCases->GetGemsToFinishOrder(_orderId));
}

bool OrderWidgetUIModel::HasSpeedBoosterActive() const {
    return _boostersUseCases->IsOrderBoosterActive(OrderBoosterConstants::SPEED_BOOSTER_ID);
}

float OrderWidgetUIModel::SpeedBoosterMultiplier() const {
    // Read from the booster's static data whether or not it is active. Ask HasSpeedBoosterActive
    // first.
    return _boosterSystem->FindOrderBoosterStaticModel(OrderBoosterConstants::SPEED_BOOSTER_ID)->Value();
}

} // namespace game
