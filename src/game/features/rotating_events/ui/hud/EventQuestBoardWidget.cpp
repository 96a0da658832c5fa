/*
 * Switches the HUD board between quest cards, a countdown and a completed view, one state class
 * for each. The board's model names the state and supplies its data; the in-progress state passes
 * listeners and quests to a scroller, which fills a cell for each quest. Looking up a card by
 * quest id goes through the current state, so it finds something only while cards are shown.
 */
#include "game/features/rotating_events/ui/hud/EventQuestBoardWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/rotating_events/ui/hub/EventQuestsScrollerController.h"

namespace game {
namespace {
using eBoardState = IEventQuestBoardWidgetUIModel::eState;
} // namespace

/// The row of cards on the HUD.
class EventQuestCardScrollerController : public EventQuestsScrollerController {
public:
    /// Keeps its cards while the quests are the same.
    void SetData(const Quests& quests) {
        // The exchange stores the new list in both cases and hands back the old one for the
        // comparison. Even when the quests are the same, the cells then refresh from the latest
        // models.
        if (AreSame(std::exchange(_questModels, quests), quests)) {
            Refresh();
        } else {
            ReloadKeepingPosition();
        }
    }

    const Quests& QuestModels() const { return _questModels; }

    int GetNumberOfCells(RecycledScroller& scroller) override { return QuestModels().Count(); }

private:
    // Both overrides index _questModels directly, so dataIndex must be below GetNumberOfCells().
    Ref<ScrollerCellView> TemplateOf(int dataIndex) const override { return TemplateFor(*_questModels[dataIndex]); }
    void Fill(ScrollerCellView& cell, int dataIndex) override { ShowQuest(cell, _questModels[dataIndex]); }

    Quests _questModels;
};

// Gives the three states one model and listener type, so that each only adds what it shows.
class EventQuestBoardBaseState : public ListenedStateWidget<IEventQuestBoardWidgetUIModel, IQuestWidgetEventsListener> {
};

class EventQuestBoardInProgressState : public StateFor<EventQuestBoardBaseState, eBoardState::INPROGRESS> {
public:
    static void Describe(Type<EventQuestBoardInProgressState>& type) { PARTS(_scrollerController); }

    void Refresh() override {
        // Listeners go in before the data, because SetData may fill cells at once.
        _scrollerController->SetListeners(_listener);
        _scrollerController->SetData(_model->Quests());
    }

    const EventQuestCardScrollerController& Cards() const { return *_scrollerController; }

private:
    Ref<EventQuestCardScrollerController> _scrollerController;
};

class EventQuestBoardCooldownState : public StateFor<EventQuestBoardBaseState, eBoardState::COOLDOWN> {
public:
    static void Describe(Type<EventQuestBoardCooldownState>& type) { FIELDS(_timeLeftLabel); }

    void Refresh() override { _timeLeftLabel->SetText(ToCountdown(_model->TimeUntilNextQuests())); }

private:
    // The remaining time changes without any event, so the label is written again on each tick.
    void TickInternal(float deltaTime) override { Refresh(); }

    Ref<Label> _timeLeftLabel;
};

class EventQuestBoardCompletedState : public StateFor<EventQuestBoardBaseState, eBoardState::COMPLETED> {};

REGISTER(EventQuestCardScrollerController);
REGISTER(EventQuestBoardInProgressState);
REGISTER(EventQuestBoardCooldownState);
REGISTER(EventQuestBoardCompletedState);
REGISTER(EventQuestBoardWidget);

Ref<QuestWidget> EventQuestBoardWidget::GetQuestWidget(const std::string& questId) const {
    // The cast is empty in the cooldown and completed states, which hold no cards, and the caller
    // then gets an empty reference.
    const auto inProgress = _currentState.As<EventQuestBoardInProgressState>();
    return inProgress ? inProgress->Cards().GetActiveQuestWidget(questId) : nullptr;
}

} // namespace game
