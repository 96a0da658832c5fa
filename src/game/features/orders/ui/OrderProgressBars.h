#pragma once

#include "game/ui/widgets/bars/ProgressBarUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

class IOrderSlotController;

/// The stars in the vault.
class OrderStarsCapacityProgressBarUIModel : public ProgressBarUIModel {
public:
    OrderStarsCapacityProgressBarUIModel() : ProgressBarUIModel(0, 1) {}
};

/// The work done on an order.
class OrderWorkingProgressBarUIModel : public ProgressBarUIModel {
public:
    explicit OrderWorkingProgressBarUIModel(const Ref<IOrderSlotController>& slot) : ProgressBarUIModel(0, 1) {}
};

/// The bar of the stars.
class OrderStarsCapacityProgressBarWidget : public BaseWidgetOf<IProgressBarLabelModel> {
public:
    void SetAsFull(bool isFull) {}
    void PlayStarFX() {}
};

} // namespace game
