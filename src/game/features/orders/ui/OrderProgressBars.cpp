/*
 * Supplies the numbers and colors of two order bars: stars held against the vault's capacity, and
 * time left against an order's full time. The models read the order system or the slot at each
 * call and store no amounts, so a bar is as fresh as its last refresh.
 */
#include "game/features/orders/ui/OrderProgressBars.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/UIParticles.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/orders/OrderFxUseCases.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/Parallax.h"

namespace game {

std::string ToOrderTime(double seconds) {
    // Limits the text to two units of time.
    return ToShortReadableTime(seconds, /*maxTimeUnits=*/2);
}

DESCRIBE(OrderStarsCapacityProgressBarUIModel) {
    INJECT(_orderSystem, _resourcesCache);
}

double OrderStarsCapacityProgressBarUIModel::CurrentAmount() const {
    const double flying = _resourcesCache->GetCachedAmount(OrderFxUseCases::HeldStarsKey);
    // With 12 stars in the vault and 5 still flying the bar shows 7. With 3 and 5 the difference
    // is negative, and it is held at 0.
    return std::max(ToInt(_orderSystem->GetStarsAmount() - flying), 0);
}

double OrderStarsCapacityProgressBarUIModel::MaxAmount() const {
    return _orderSystem->GetStarCapacity();
}

NumberToText OrderStarsCapacityProgressBarUIModel::NumberToTextMethod() const {
    return NumberUtils::ToReadableValueNoDecimals;
}

OrderWorkingProgressBarUIModel::OrderWorkingProgressBarUIModel(const Ref<IOrderSlotController>& slot) : _slot(slot) {}

double OrderWorkingProgressBarUIModel::CurrentAmount() const {
    // A null slot is allowed: both the amount and the maximum are then 0.
    return _slot ? _slot->GetFinishRemainingTime() : 0;
}

double OrderWorkingProgressBarUIModel::MaxAmount() const {
    return _slot ? _slot->GetFinishTime() : 0;
}

DESCRIBE(OrderStarsCapacityProgressBarWidget) {
    PARTS(_fillPattern);
    FIELDS(_fillImage, _fillColorFull, _fillColorNotFull, _patternColorFull, _patternColorNotFull);
    OPTIONAL_FIELDS(_fx);
}

void OrderStarsCapacityProgressBarWidget::SetAsFull(bool isFull) {
    _fillImage->SetColor(isFull ? _fillColorFull : _fillColorNotFull);
    _fillPattern->ChangeColor(isFull ? _patternColorFull : _patternColorNotFull);
}

void OrderStarsCapacityProgressBarWidget::PlayStarFX() {
    // The particles are an optional field, so a bar without them simply plays nothing.
    if (_fx) {
        _fx->Play();
    }
}

} // namespace game
