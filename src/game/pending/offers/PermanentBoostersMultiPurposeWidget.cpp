// Not built yet: the widget that offers a permanent booster. It is empty.

#include "game/features/offers/permanent_boosters/ui/PermanentBoostersMultiPurposeWidget.h"

namespace game {

REGISTER(PermanentBoostersMultiPurposeWidget);

void PermanentBoostersMultiPurposeWidget::SetListener(const Ref<IPermanentBoostersWidgetListener>& listener) {}

void PermanentBoostersMultiPurposeWidget::SetData(const Ref<IPermanentBoostersMultiPurposeWidgetUIModel>& model) {}

void PermanentBoostersMultiPurposeWidget::SetInAppContext(const std::string& context) {}

void PermanentBoostersMultiPurposeWidget::Refresh() {}

} // namespace game
