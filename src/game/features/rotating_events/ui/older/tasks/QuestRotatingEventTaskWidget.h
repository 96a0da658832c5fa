/*
 * Declares the task row, its list cell, its listener and the state widgets it switches between.
 * The row takes a model and a listener, and the state widget that matches the model's state does
 * the showing. All states share one base, so a change to the content is made once.
 */
#pragma once

#include "game/features/rotating_events/ui/older/tasks/QuestRotatingEventTaskUIModel.h"
#include "game/ui/widgets/base/WidgetWithListenedStates.h"
#include "game/ui/widgets/base/WidgetWithStates.h"
#include "game/ui/widgets/lists/CellViewWidget.h"

namespace engine {
class Image;
class Label;
class Slider;
} // namespace engine

namespace game {

class GalvoraButton;

/// Hears a task's buttons.
class IQuestRotatingEventTaskWidgetEventsListener : public virtual Object {
public:
    // Receives the id of the quest in the row, not an index, so the order of the list does not
    // matter.
    virtual void OnGoButtonClicked(const std::string& questId) = 0;
    virtual void OnClaimButtonClicked(const std::string& questId) = 0;
};

/// The row of one task. It keeps up with its quest while the menu is open.
class QuestRotatingEventTaskWidget
    : public WidgetWithListenedStates<IQuestRotatingEventTaskUIModel, IQuestRotatingEventTaskWidgetEventsListener> {
protected:
    void TickInternal(float deltaTime) override;

private:
    // The progress seen at the last tick. It starts at 0, so a quest that already has progress
    // triggers one refresh at the first tick.
    double _shownValue = 0;
};

// Lets the scroller hold a task row as a cell; the scroller controller casts to this type to reach
// the widget.
class QuestRotatingEventTaskWidgetCellView : public CellViewWidget<QuestRotatingEventTaskWidget> {};

/// What a task shows in all of its states, which differ only in their layouts.
class QuestRotatingEventTaskBaseState
    : public ListenedStateWidget<IQuestRotatingEventTaskUIModel, IQuestRotatingEventTaskWidgetEventsListener> {
public:
    static void Describe(Type<QuestRotatingEventTaskBaseState>& type);

    // Rewrites all the contents from the model, so nothing from an earlier quest stays in a reused
    // row.
    void Refresh() override;

protected:
    void SubscribeToEventsInternal() override;

private:
    Ref<Label> _nameLabel;
    Ref<Label> _descriptionLabel;
    Ref<Image> _rewardImage;
    Ref<Label> _rewardAmountLabel;
    Ref<Slider> _progressSlider;
    Ref<Label> _progressValueLabel;
    // This and the claim button are null in layouts that leave them out.
    Ref<GalvoraButton> _goButton;
    Ref<GalvoraButton> _claimButton;
};

// Ties the shared base to one enum value, so a state class needs no body of its own.
template <eQuestRotatingEventTaskState state>
using TaskStateFor = StateFor<QuestRotatingEventTaskBaseState, state>;

// A new state needs an enum value, an entry in its name list, a class here and its registration in
// the .cpp file.
class QuestRotatingEventTaskRegularOngoingState : public TaskStateFor<eQuestRotatingEventTaskState::REGULAR_ONGOING> {};
class QuestRotatingEventTaskRegularCompletedState
    : public TaskStateFor<eQuestRotatingEventTaskState::REGULAR_COMPLETED> {};
class QuestRotatingEventTaskPremiumLockedState : public TaskStateFor<eQuestRotatingEventTaskState::PREMIUM_LOCKED> {};
class QuestRotatingEventTaskPremiumOngoingState : public TaskStateFor<eQuestRotatingEventTaskState::PREMIUM_ONGOING> {};
class QuestRotatingEventTaskPremiumCompletedState
    : public TaskStateFor<eQuestRotatingEventTaskState::PREMIUM_COMPLETED> {};

} // namespace game
