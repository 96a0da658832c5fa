// Not built yet: what the widgets show of a rotating event. No reward can be claimed.

#include "game/ui/events/rotating/RotatingEventWidgetModels.h"

namespace game::ui {

bool QuestSetRewardWidgetUIModel::CanBeClaimed() const {
    return false;
}

} // namespace game::ui
