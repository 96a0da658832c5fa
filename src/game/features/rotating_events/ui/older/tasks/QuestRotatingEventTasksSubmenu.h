/*
 * Declares the tasks page and the model behind it. The model supplies the task rows and the notice
 * of new quests, and the page shows them through a scroller controller while listening to the
 * rows' buttons. The page must be given a model before it is refreshed.
 */
#pragma once

#include "game/features/rotating_events/ui/RotatingEventUIModel.h"
#include "game/features/rotating_events/ui/older/tasks/QuestRotatingEventTaskWidget.h"
#include "game/ui/menus/MenuPages.h"
#include "game/ui/submenus/SubMenu.h"

namespace game {

class INewTasksInfoUIModel;
class IQuestRotatingEventProgressMenuService;
class QuestRotatingEventTasksScrollerController;

/// The open quests of an event.
class IQuestRotatingEventTasksSubmenuModel : public virtual Object {
public:
    /// Those that can be claimed come first.
    virtual List<Ref<IQuestRotatingEventTaskUIModel>> TaskModels() const = 0;
    // Returned even when no quests are coming; the notice's own model tells whether to show it.
    virtual Ref<INewTasksInfoUIModel> NewTasksInfoModel() const = 0;
};

/// Those of the running event.
class QuestRotatingEventTasksSubmenuModel : public IQuestRotatingEventTasksSubmenuModel, public RotatingEventUIModel {
public:
    // Builds the list and its row models at each call, so store the result instead of calling it
    // in a loop.
    List<Ref<IQuestRotatingEventTaskUIModel>> TaskModels() const override;
    Ref<INewTasksInfoUIModel> NewTasksInfoModel() const override;
};

/// The progress menu's page of tasks.
class QuestRotatingEventTasksSubmenu : public SubMenu, public IQuestRotatingEventTaskWidgetEventsListener {
public:
    static void Describe(Type<QuestRotatingEventTasksSubmenu>& type);

    // The page type that this class stands for among the submenus.
    static constexpr eSubmenuType Submenu = eSubmenuType::TASKS;

    // Replaces the model and refreshes at once, which also scrolls the list to its start.
    void SetData(const Ref<IQuestRotatingEventTasksSubmenuModel>& model);
    void Refresh() override;
    void Tick(float deltaTime) override;
    void OnGoButtonClicked(const std::string& questId) override;
    // Claims through the service, then rebuilds the list.
    void OnClaimButtonClicked(const std::string& questId) override;

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void SubscribeToEventsInternal() override;
    void UnSubscribeToEventsInternal() override;
    void PreShow() override;

private:
    Inject<IQuestRotatingEventProgressMenuService> _menuService;
    Ref<QuestRotatingEventTasksScrollerController> _scrollerController;
    // Empty until the first SetData, which PreShow calls at each showing.
    Ref<IQuestRotatingEventTasksSubmenuModel> _model;
};

} // namespace game
