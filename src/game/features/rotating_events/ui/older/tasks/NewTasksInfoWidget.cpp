/*
 * Shows a countdown to the next quests and hides itself when none are due. The model passes on the
 * quests system's remaining time, and the widget formats it anew at each refresh.
 */
#include "game/features/rotating_events/ui/older/tasks/NewTasksInfoWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"

namespace game {

REGISTER(NewTasksInfoUIModel);

int NewTasksInfoUIModel::TimeUntilNextQuests() const {
    return _questsSystem->TimeUntilNextQuests();
}

DESCRIBE(NewTasksInfoWidget) {
    FIELDS(_newTasksInfoLabel);
}

void NewTasksInfoWidget::RefreshInternal() {
    // At 0 seconds or less the node is switched off; a later refresh with time left switches it on
    // again.
    GetNode().SetActive(_model->NewQuestsComing());
    _newTasksInfoLabel->SetText(
        Format(Localization::Get("UI_NEW_QUESTS_TIME_FORMAT"), ToCountdown(_model->TimeUntilNextQuests())));
}

REGISTER(NewTasksInfoWidgetCellView);

} // namespace game
