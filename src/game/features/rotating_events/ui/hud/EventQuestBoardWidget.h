#pragma once

#include "game/features/quests/ui/rows/QuestWidget.h"
#include "game/features/rotating_events/ui/hud/QuestRotatingEventBoardWidgetUIModel.h"
#include "game/ui/widgets/base/WidgetWithListenedStates.h"
#include "game/ui/widgets/pools/WidgetMultiTypePool.h"

namespace game {

/// The cards of the event's open quests, or the wait for more.
class EventQuestBoardWidget
    : public WidgetWithListenedStates<IEventQuestBoardWidgetUIModel, IQuestWidgetEventsListener> {
public:
    void SetQuestListener(const Ref<IQuestWidgetEventsListener>& listener) { SetListener(listener); }

    /// Empty unless its card is in sight.
    Ref<QuestWidget> GetQuestWidget(const std::string& questId) const;
};

/// Spawns a card of the look of its quest's tier.
class EventQuestCardWidgetPool
    : public WidgetMultiTypePool<QuestWidget, IQuestWidgetUIModel, IQuestWidgetEventsListener> {
protected:
    std::string GetSceneObjectType(const Ref<IQuestWidgetUIModel>& quest) const override { return quest->TierId(); }
    std::string ItemId(const Ref<IQuestWidgetUIModel>& quest) const override { return quest->QuestId(); }
};

} // namespace game
