/*
 * Feeds and colors the bar of the star vault. The amount comes from the order system less the
 * stars that the resources cache still holds back, so the number grows as stars land and not when
 * they are earned.
 */
#include "game/features/orders/ui/OrderStarsCapacityProgressBarWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/UIParticles.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/orders/OrderFxUseCases.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/Parallax.h"

namespace game {

DESCRIBE(OrderStarsCapacityProgressBarUIModel) {
    INJECT(_orderSystem, _resourcesCache);
}

double OrderStarsCapacityProgressBarUIModel::CurrentAmount() const {
    const double flying = _resourcesCache->GetCachedAmount(OrderFxUseCases::HeldStarsKey);
    // The subtraction can fall below zero, as with 2 stars and 4 in flight, so the result is cut
    // off at 0.
    return std::max(ToInt(_orderSystem->GetStarsAmount() - flying), 0);
}

double OrderStarsCapacityProgressBarUIModel::MaxAmount() const {
    return _orderSystem->GetStarCapacity();
}

NumberToText OrderStarsCapacityProgressBarUIModel::NumberToTextMethod() const {
    return NumberUtils::ToReadableValueNoDecimals;
}

DESCRIBE(OrderStarsCapacityProgressBarWidget) {
    PARTS(_fillPattern);
    FIELDS(_fillImage, _fillColorFull, _fillColorNotFull, _patternColorFull, _patternColorNotFull);
    OPTIONAL_FIELDS(_fx);
}

// The caller decides what is full; the bar does not compare its own amount with its maximum.
void OrderStarsCapacityProgressBarWidget::SetAsFull(bool isFull) {
    _fillImage->SetColor(isFull ? _fillColorFull : _fillColorNotFull);
    _fillPattern->ChangeColor(isFull ? _patternColorFull : _patternColorNotFull);
}

void OrderStarsCapacityProgressBarWidget::PlayStarFX() {
    // Does nothing on a bar that has no particles set.
    if (_fx) {
        _fx->Play();
    }
}

} // namespace game
