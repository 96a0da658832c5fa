/*
 * Declares the data source of the task list, which mixes two kinds of cell in one scroller. The
 * owner sets the listener first and then the data, since cells receive the listener as they are
 * filled.
 */
#pragma once

#include "game/ui/widgets/lists/WidgetScrollerController.h"

namespace game {

class INewTasksInfoUIModel;
class IQuestRotatingEventTaskUIModel;
class IQuestRotatingEventTaskWidgetEventsListener;

/// The tasks, and after them the notice of more.
class QuestRotatingEventTasksScrollerController : public WidgetScrollerController {
public:
    static void Describe(Type<QuestRotatingEventTasksScrollerController>& type);

    void SetListener(const Ref<IQuestRotatingEventTaskWidgetEventsListener>& listener) { _taskListener = listener; }

    /// Scrolls back to the start.
    void SetData(const List<Ref<IQuestRotatingEventTaskUIModel>>& taskModels,
                 const Ref<INewTasksInfoUIModel>& newTasksInfoModel);

    // The extra cell is the notice, counted even when it is collapsed; an empty task list still
    // gives 1.
    int GetNumberOfCells(RecycledScroller& scroller) override { return _taskModels.Count() + 1; }
    float GetCellViewSize(RecycledScroller& scroller, int dataIndex) override;

protected:
    Ref<ScrollerCellView> TemplateOf(int dataIndex) const override;
    void Fill(ScrollerCellView& cell, int dataIndex) override;

private:
    Ref<ScrollerCellView> _taskTemplate;
    Ref<ScrollerCellView> _newTasksTemplate;
    List<Ref<IQuestRotatingEventTaskUIModel>> _taskModels;
    Ref<INewTasksInfoUIModel> _newTasksInfoModel;
    // Weak because the listener is the submenu that holds this controller; a strong reference back
    // would keep both alive.
    Weak<IQuestRotatingEventTaskWidgetEventsListener> _taskListener;
};

} // namespace game
