/*
 * Builds the page of quests as a recycled list. Refresh filters and sorts the event's quests,
 * wraps each in a row model and hands them to the scroller controller with a model for the notice
 * of new quests. The controller treats the notice as one more cell at the end, so its count, its
 * templates and its filling must agree on where the tasks stop. Clicks come back to the submenu as
 * listener and go on to the menu service.
 */
#include "engine/core/locale/Localization.h"
#include "game/features/rotating_events/RotatingEventConstants.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/features/rotating_events/quests/RotatingEventQuestModel.h"
#include "game/features/rotating_events/ui/hub/EventHubQuestsScrollerController.h"
#include "game/features/rotating_events/ui/hub/IQuestRotatingEventHubMenuUIService.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventQuestWidgetUIModel.h"
#include "game/hud/HudParts.h"
#include "game/ui/submenus/SubMenu.h"

namespace game {

class NewTasksInfoUIModel : public RotatingEventNewQuestsComingWidgetUIModel {
public:
    // The time left is worked out on each call, so the text is only as fresh as the last time it
    // was asked for.
    std::string ComingQuestsInfo() const override {
        return Format(Localization::Get("UI_NEW_QUESTS_TIME_FORMAT"),
                      ToCountdown(_questsSystem->TimeUntilNextQuests()));
    }
};

/// A row of the older list, which has a title.
class QuestRotatingEventTaskUIModel : public QuestRotatingEventQuestWidgetUIModel {
public:
    using QuestRotatingEventQuestWidgetUIModel::QuestRotatingEventQuestWidgetUIModel;

    // The same icon for every task, whatever its reward.
    Ref<Sprite> RewardIcon() const override { return SpriteNamed("icon_event_token"); }

    // Puts the quest's title before the text of the base class, as in "Collector: Win 3 races".
    // The quest is looked up by id and used at once, so it must still be known to the quests
    // system.
    std::string QuestDesc() const override {
        const std::string title =
            Localization::Get(_questsSystem->Find(QuestId())->Model()->QuestData().TitleKey(), "QUEST");
        return title + ": " + QuestRotatingEventQuestWidgetUIModel::QuestDesc();
    }
};

/// The tasks, and after them the notice of more.
class QuestRotatingEventTasksScrollerController : public EventQuestsScrollerController {
public:
    static void Describe(Type<QuestRotatingEventTasksScrollerController>& type) { FIELDS(_newTasksTemplate); }

    // Both models are stored before the reload, because the reload asks for the number of cells
    // and their templates, which are read from them.
    void SetData(const Quests& tasks, const Ref<INewQuestsComingWidgetUIModel>& newTasks) {
        _taskModels = tasks;
        _newTasksInfoModel = newTasks;
        ReloadFromStart();
    }

    int GetNumberOfCells(RecycledScroller& scroller) override {
        // With 5 tasks the notice makes 6 cells, at indices 0 to 5. Without tasks it can still
        // stand alone at index 0. The notice's model is read here, so SetData has to come before
        // the first count.
        return _taskModels.Count() + (_newTasksInfoModel->ShowComingQuestsInfo() ? 1 : 0);
    }

private:
    Ref<ScrollerCellView> TemplateOf(int dataIndex) const override {
        // Must split the indices exactly as Fill does: below the count a task, at the count the
        // notice.
        return dataIndex < _taskModels.Count() ? TemplateFor(*_taskModels[dataIndex]) : _newTasksTemplate;
    }

    void Fill(ScrollerCellView& cell, int dataIndex) override {
        if (dataIndex < _taskModels.Count()) {
            ShowQuest(cell, _taskModels[dataIndex]);
        } else {
            // The cast relies on TemplateOf having given this index the notice's template. A cell
            // of another type here would be undefined behaviour.
            ShowModel(*static_cast<NewQuestsComingWidgetCellView&>(cell).Widget(), _newTasksInfoModel);
        }
    }

    Ref<ScrollerCellView> _newTasksTemplate;
    Quests _taskModels;
    Ref<INewQuestsComingWidgetUIModel> _newTasksInfoModel;
};

/// The progress menu's page of quests, with those that can be claimed first.
class QuestRotatingEventTasksSubmenu : public SubMenu, public IQuestWidgetEventsListener {
public:
    static void Describe(Type<QuestRotatingEventTasksSubmenu>& type) {
        INJECT(_diContainer, _menuService, _questsSystem);
        FIELDS(_scrollerController);
    }

    // Rebuilds the whole list from the quests system, and the reload takes the list back to its
    // start.
    void Refresh() override {
        List<Ref<IQuestWidgetUIModel>> tasks;
        for (const Ref<IRotatingEventQuestController>& quest : _questsSystem->Quests()) {
            // Quests not yet active and those already claimed are left out, so the list holds only
            // what the player can still work on or collect.
            if (const IRotatingEventQuestModel& model = *quest->Model(); model.IsActive() && !model.IsClaimed()) {
                tasks.Add(_diContainer->Create<QuestRotatingEventTaskUIModel>(
                    quest,
                    model.IsPremium() ? RotatingEventConstants::PREMIUM_TIER : RotatingEventConstants::FREE_TIER));
            }
        }
        // The key is false for a completed task and true for the rest, and false sorts before
        // true, so completed tasks come first.
        tasks.SortBy([](const auto& task) { return task->State() != IQuestWidgetUIModel::eState::COMPLETED; });
        _scrollerController->SetData(tasks, _diContainer->Create<NewTasksInfoUIModel>());
    }

    void OnClaimQuestButtonClicked(const std::string& questId) override {
        _menuService->ClaimQuest(questId);
        // The list holds models picked before the claim. Picking them again lets a quest that is
        // now claimed drop out.
        Refresh();
    }

    void OnQuestNavigationButtonClicked(const std::string& questId) override { _menuService->NavigateToQuest(questId); }
    void OnQuestPurchaseTierButtonClicked(const std::string& tierId) override { _menuService->PurchaseTier(tierId); }
    // Passed on by hand, since the controller is ticked through this page.
    void Tick(float deltaTime) override { _scrollerController->Tick(deltaTime); }

protected:
    void InitializeInternal() override {
        _scrollerController->Initialize();
        // Makes this page the receiver of the claim, navigation and purchase clicks of the rows.
        _scrollerController->SetListeners(this);
    }

    void PreShow() override { Refresh(); }
    void DisposeInternal() override { _scrollerController->Dispose(); }
    void SubscribeToEventsInternal() override { _scrollerController->SubscribeToEvents(); }
    void UnSubscribeToEventsInternal() override { _scrollerController->UnSubscribeToEvents(); }

private:
    Inject<Container> _diContainer;
    Inject<IQuestRotatingEventHubMenuUIService> _menuService;
    Inject<IRotatingEventQuestsSystem> _questsSystem;
    Ref<QuestRotatingEventTasksScrollerController> _scrollerController;
};

REGISTER(NewTasksInfoUIModel);
REGISTER(QuestRotatingEventTaskUIModel);
REGISTER(QuestRotatingEventTasksScrollerController);
REGISTER(QuestRotatingEventTasksSubmenu);

} // namespace game
