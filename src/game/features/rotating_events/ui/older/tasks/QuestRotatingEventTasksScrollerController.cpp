/*
 * Feeds the recycled list with task rows and one closing cell for the notice of new quests. An
 * index inside the task list means a task, and the one after it means the notice; size, template
 * and filling all apply that same test and must agree.
 */
#include "game/features/rotating_events/ui/older/tasks/QuestRotatingEventTasksScrollerController.h"

#include "game/features/rotating_events/ui/older/tasks/NewTasksInfoWidget.h"
#include "game/features/rotating_events/ui/older/tasks/QuestRotatingEventTaskUIModel.h"
#include "game/features/rotating_events/ui/older/tasks/QuestRotatingEventTaskWidget.h"

namespace game {

DESCRIBE(QuestRotatingEventTasksScrollerController) {
    FIELDS(_taskTemplate, _newTasksTemplate);
}

void QuestRotatingEventTasksScrollerController::SetData(const List<Ref<IQuestRotatingEventTaskUIModel>>& taskModels,
                                                        const Ref<INewTasksInfoUIModel>& newTasksInfoModel) {
    _taskModels = taskModels;
    _newTasksInfoModel = newTasksInfoModel;
    // Comes last, because the cell count, sizes and contents are read from the two models stored
    // above.
    ReloadFromStart();
}

float QuestRotatingEventTasksScrollerController::GetCellViewSize(RecycledScroller& scroller, int dataIndex) {
    // The notice keeps its cell but gets a size of 0 when no quests are coming. With 3 tasks,
    // indexes 0 to 2 always have their size and index 3 may collapse.
    const bool isShown = _taskModels.HasIndex(dataIndex) || _newTasksInfoModel->NewQuestsComing();
    return isShown ? WidgetScrollerController::GetCellViewSize(scroller, dataIndex) : 0;
}

Ref<ScrollerCellView> QuestRotatingEventTasksScrollerController::TemplateOf(int dataIndex) const {
    return _taskModels.HasIndex(dataIndex) ? _taskTemplate : _newTasksTemplate;
}

void QuestRotatingEventTasksScrollerController::Fill(ScrollerCellView& cell, int dataIndex) {
    if (!_taskModels.HasIndex(dataIndex)) {
        // The cast holds because TemplateOf picks the notice template for the same indexes.
        ShowModel(*static_cast<NewTasksInfoWidgetCellView&>(cell).Widget(), _newTasksInfoModel);
        return;
    }
    QuestRotatingEventTaskWidget& task = *static_cast<QuestRotatingEventTaskWidgetCellView&>(cell).Widget();
    // Cells are reused, so the listener is set at each filling, before the model is shown.
    task.SetListener(_taskListener);
    ShowModel(task, _taskModels[dataIndex]);
}

} // namespace game
