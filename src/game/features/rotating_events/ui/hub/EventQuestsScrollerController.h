#pragma once

#include "game/features/quests/ui/rows/QuestWidget.h"
#include "game/ui/widgets/lists/WidgetScrollerController.h"

namespace game {

/// A list with the event's quests in it, each in the cell of its tier.
class EventQuestsScrollerController : public WidgetScrollerController {
public:
    using Quests = List<Ref<IQuestWidgetUIModel>>;

    static void Describe(Type<EventQuestsScrollerController>& type);

    void SetListeners(const Ref<IQuestWidgetEventsListener>& listener) { _questListener = listener; }

    /// Empty unless its cell is in sight.
    Ref<QuestWidget> GetActiveQuestWidget(const std::string& questId) const;

protected:
    static bool AreSame(const Quests& some, const Quests& others);
    const QuestWidgetCellView& FreeQuestTemplate() const { return *_freeQuestTemplate; }
    Ref<ScrollerCellView> TemplateFor(const IQuestWidgetUIModel& quest) const;
    void ShowQuest(ScrollerCellView& cell, const Ref<IQuestWidgetUIModel>& quest) const;

private:
    Ref<QuestWidgetCellView> _freeQuestTemplate;
    Ref<QuestWidgetCellView> _premiumQuestTemplate;
    Weak<IQuestWidgetEventsListener> _questListener;
};

} // namespace game
