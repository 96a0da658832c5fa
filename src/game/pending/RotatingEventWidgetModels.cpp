#include "game/ui/events/rotating/RotatingEventWidgetModels.h"

namespace game::ui {

bool QuestSetRewardWidgetUIModel::CanBeClaimed() const {
    return false;
}

} // namespace game::ui
