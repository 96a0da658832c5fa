/*
 * Lists the access widget model's fields by name, defines its two progress bar getters and
 * registers the header's other order models.
 */
#include "previews/features/orders/ui/OrderPreviews.h"

namespace game {

DESCRIBE(TestOrdersAccessWidgetUIModel) {
    FIELDS(state, isCapacityFull);
    // The two bars are listed apart as optional; these names must stay equal to the header's
    // members.
    OPTIONAL_FIELDS(capacityProgressBarModel, workingProgressBarModel);
}

Ref<IProgressBarLabelModel> TestOrdersAccessWidgetUIModel::CapacityProgressBarModel() const {
    return capacityProgressBarModel;
}

Ref<IProgressBarLabelModel> TestOrdersAccessWidgetUIModel::WorkingProgressBarModel() const {
    return workingProgressBarModel;
}

REGISTER(TestOrderRewardWidgetUIModel);
REGISTER(TestOrderWidgetUIModel);
REGISTER(TestOrderStarsCapacityWidgetUIModel);
REGISTER(TestOrderPremiumBoosterWidgetUIModel);
REGISTER(TestOrdersCooldownWidgetUIModel);
REGISTER(TestOrdersMenuUIModel);
REGISTER(TestOrderStarVaultWidgetUIModel);
REGISTER(TestOrderStarPeopleWidgetUIModel);

} // namespace game
