#pragma once

#include "game/features/rotating_events/ui/hud/EventQuestBoardWidget.h"
#include "game/features/rotating_events/ui/hud/PrizeNavigationWidget.h"
#include "game/features/rotating_events/ui/hud/QuestSetPreviewWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class QuestRotatingEventPrizesProgressBarWidget;

/// Hears all the buttons of the board.
class IQuestRotatingEventBoardWidgetEventsListener : public IQuestSetPreviewWidgetEventsListener,
                                                     public IPrizeNavigationWidgetEventsListener,
                                                     public IQuestWidgetEventsListener {};

/// The HUD's board on the event's island: the time left, the way to the next prize, and the quests.
class QuestRotatingEventBoardWidget
    : public BaseWidgetOf<IQuestRotatingEventBoardWidgetUIModel, IQuestRotatingEventBoardWidgetEventsListener> {
public:
    static void Describe(Type<QuestRotatingEventBoardWidget>& type);

    // Where points land, and where those of several quests start.
    Node& TargetTokens() const;
    Node& SourceTokens() const { return _prizeNavigationWidget->GetNode(); }

    Ref<QuestWidget> GetQuestWidget(const std::string& questId) const {
        return _eventQuestBoardWidget->GetQuestWidget(questId);
    }

protected:
    void SetListenerInternal(const Ref<IQuestRotatingEventBoardWidgetEventsListener>& listener) override;
    void SetDataInternal(const Ref<IQuestRotatingEventBoardWidgetUIModel>& model) override;
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override;

private:
    Ref<Label> _timeLeftLabel;
    Ref<Label> _legendaryRideNameLabel;
    Ref<QuestRotatingEventPrizesProgressBarWidget> _prizesProgressBarWidget;
    Ref<QuestSetPreviewWidget> _questSetPreviewWidget;
    Ref<PrizeNavigationWidget> _prizeNavigationWidget;
    Ref<EventQuestBoardWidget> _eventQuestBoardWidget;
};

} // namespace game
