/*
 * Lists the access widget model's fields for its type description and defines the getter for its
 * cooldown bar.
 */
#include "previews/features/offers/super_video/ui/SuperVideoPreviews.h"

namespace game {

DESCRIBE(TestSuperVideoOfferAccessWidgetUIModel) {
    FIELDS(state);
    OPTIONAL_FIELDS(cooldownProgressBarModel);
}

Ref<IProgressBarLabelModel> TestSuperVideoOfferAccessWidgetUIModel::CooldownProgressBarModel() const {
    return cooldownProgressBarModel;
}

} // namespace game
