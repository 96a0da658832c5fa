/*
 * Gives the construction popup its interface without behaviour: showing and hiding change nothing,
 * and the three state queries answer false.
 */
#include "game/ui/facilities/construction/UnderConstructionPopupWidget.h"

namespace game::ui {

UnderConstructionPopupWidgetUIModel::UnderConstructionPopupWidgetUIModel(const Ref<GeneratorModelBase>&) {}

// Neither listener is stored or called here.
void UnderConstructionPopupWidget::SetListeners(const Ref<IUnderConstructionWidgetEventsListener>&,
                                                const Ref<IUnderConstructionPopupWidgetEventsListener>&) {}
void UnderConstructionPopupWidget::Show() {}
void UnderConstructionPopupWidget::Hide() {}
void UnderConstructionPopupWidget::HideInstantly() {}

// False even straight after Show(), so a caller that waits for the popup to appear would wait
// forever.
bool UnderConstructionPopupWidget::IsVisible() const {
    return false;
}

bool UnderConstructionPopupWidget::IsTransitioningToVisible() const {
    return false;
}

bool UnderConstructionPopupWidget::IsTransitioningToHidden() const {
    return false;
}

} // namespace game::ui
