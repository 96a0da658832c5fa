/*
 * Runs the tasks page, from picking the quests to acting on their buttons. Each showing fetches a
 * model from the menu service, and a refresh passes its tasks and notice to the scroller
 * controller. Button presses come back here by quest id and go on to the service. The remaining
 * lifecycle calls are forwarded to the controller.
 */
#include "game/features/rotating_events/ui/older/tasks/QuestRotatingEventTasksSubmenu.h"

#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/features/rotating_events/ui/older/QuestRotatingEventProgressMenuService.h"
#include "game/features/rotating_events/ui/older/tasks/NewTasksInfoWidget.h"
#include "game/features/rotating_events/ui/older/tasks/QuestRotatingEventTasksScrollerController.h"

namespace game {

REGISTER(QuestRotatingEventTasksSubmenuModel);

List<Ref<IQuestRotatingEventTaskUIModel>> QuestRotatingEventTasksSubmenuModel::TaskModels() const {
    // Claimed quests drop out here, as do inactive ones; completed quests stay until they are
    // claimed.
    auto quests = _questsSystem->Quests().Where(
        [](const auto& quest) { return quest->Model()->IsActive() && !quest->Model()->IsClaimed(); });
    // The key is negated because false sorts before true: a claimable quest gets false and moves
    // to the front.
    quests.SortBy([](const auto& quest) { return !quest->CanBeClaimed(); });
    return quests.Select([this](const auto& quest) -> Ref<IQuestRotatingEventTaskUIModel> {
        return _diContainer->Create<QuestRotatingEventTaskUIModel>(quest);
    });
}

Ref<INewTasksInfoUIModel> QuestRotatingEventTasksSubmenuModel::NewTasksInfoModel() const {
    return _diContainer->Create<NewTasksInfoUIModel>();
}

DESCRIBE(QuestRotatingEventTasksSubmenu) {
    INJECT(_menuService);
    FIELDS(_scrollerController);
}

void QuestRotatingEventTasksSubmenu::SetData(const Ref<IQuestRotatingEventTasksSubmenuModel>& model) {
    _model = model;
    Refresh();
}

void QuestRotatingEventTasksSubmenu::Refresh() {
    // Asks the model for a new list each time, so filter and order are current, and the list
    // returns to its start.
    _scrollerController->SetData(_model->TaskModels(), _model->NewTasksInfoModel());
}

void QuestRotatingEventTasksSubmenu::Tick(float deltaTime) {
    _scrollerController->Tick(deltaTime);
}

void QuestRotatingEventTasksSubmenu::OnGoButtonClicked(const std::string& questId) {
    _menuService->NavigateQuest(questId);
}

void QuestRotatingEventTasksSubmenu::OnClaimButtonClicked(const std::string& questId) {
    _menuService->ClaimQuest(questId);
    // The list was filtered before the claim, so it must be built again for the claimed quest to
    // leave it.
    Refresh();
}

void QuestRotatingEventTasksSubmenu::InitializeInternal() {
    _scrollerController->Initialize();
    // Set during initialization so that it is in place before PreShow fills the first cells.
    _scrollerController->SetListener(this);
}

void QuestRotatingEventTasksSubmenu::DisposeInternal() {
    _scrollerController->Dispose();
}

void QuestRotatingEventTasksSubmenu::SubscribeToEventsInternal() {
    _scrollerController->SubscribeToEvents();
}

void QuestRotatingEventTasksSubmenu::UnSubscribeToEventsInternal() {
    _scrollerController->UnSubscribeToEvents();
}

void QuestRotatingEventTasksSubmenu::PreShow() {
    // Refresh reads the model without a check, so it must not run before this has set one.
    SetData(_menuService->GetSubmenuTasksModel());
}

} // namespace game
