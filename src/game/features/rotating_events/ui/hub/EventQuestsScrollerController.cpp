/*
 * Picks the cell template for a quest by its tier, fills that cell's widget, and finds the widget
 * of a quest by id among the active ones.
 */
#include "game/features/rotating_events/ui/hub/EventQuestsScrollerController.h"

#include "game/features/rotating_events/RotatingEventConstants.h"

namespace game {

DESCRIBE(EventQuestsScrollerController) {
    FIELDS(_freeQuestTemplate, _premiumQuestTemplate);
}

Ref<QuestWidget> EventQuestsScrollerController::GetActiveQuestWidget(const std::string& questId) const {
    for (const Ref<QuestWidget>& widget : ActiveWidgets<QuestWidget>()) {
        if (widget->Model()->QuestId() == questId) {
            return widget;
        }
    }
    return nullptr;
}

bool EventQuestsScrollerController::AreSame(const Quests& some, const Quests& others) {
    // The four-iterator form also compares lengths, so a list that is just the start of the other
    // counts as different. Only ids and their order matter: a quest whose progress alone has
    // changed still gives the same list.
    return std::equal(some.begin(), some.end(), others.begin(), others.end(),
                      [](const auto& one, const auto& other) { return one->QuestId() == other->QuestId(); });
}

Ref<ScrollerCellView> EventQuestsScrollerController::TemplateFor(const IQuestWidgetUIModel& quest) const {
    return quest.TierId() == RotatingEventConstants::FREE_TIER ? _freeQuestTemplate : _premiumQuestTemplate;
}

void EventQuestsScrollerController::ShowQuest(ScrollerCellView& cell, const Ref<IQuestWidgetUIModel>& quest) const {
    // The cast is unchecked, so the cell must be a QuestWidgetCellView, as both templates are.
    QuestWidget& widget = *static_cast<QuestWidgetCellView&>(cell).Widget();
    widget.SetListener(_questListener);
    ShowModel(widget, quest);
}

} // namespace game
