/*
 * Shows a countdown to the next quests and hides itself when there is none to wait for. The widget
 * refreshes on each tick, so text and visibility are both read anew from the quests system every
 * time.
 */
#include "game/features/rotating_events/ui/hub/NewQuestsComingWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"

namespace game {

REGISTER(RotatingEventNewQuestsComingWidgetUIModel);

std::string RotatingEventNewQuestsComingWidgetUIModel::ComingQuestsInfo() const {
    return Format(Localization::Get("UI_NEW_QUESTS_COMING_INFO_FORMAT"),
                  ToCountdown(_questsSystem->TimeUntilNextQuests()));
}

bool RotatingEventNewQuestsComingWidgetUIModel::ShowComingQuestsInfo() const {
    // A wait of zero or less hides the widget, so a finished countdown is not left on show.
    return _questsSystem->TimeUntilNextQuests() > 0;
}

DESCRIBE(NewQuestsComingWidget) {
    FIELDS(_newQuestsInfoLabel);
}

void NewQuestsComingWidget::RefreshInternal() {
    _newQuestsInfoLabel->SetText(_model->ComingQuestsInfo());
    GetNode().SetActive(_model->ShowComingQuestsInfo());
}

REGISTER(NewQuestsComingWidgetCellView);

} // namespace game
