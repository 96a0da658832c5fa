// Not built yet: what the widgets show of a rotating event. No reward can be claimed.

#include "game/features/rotating_events/ui/RotatingEventWidgetModels.h"

namespace game {

bool QuestSetRewardWidgetUIModel::CanBeClaimed() const {
    return false;
}

} // namespace game
