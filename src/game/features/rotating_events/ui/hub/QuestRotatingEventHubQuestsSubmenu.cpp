/*
 * Fills the page of quests and passes its clicks on. Each refresh writes the level and fetches new
 * models for the progress bar, the set reward and the scroller, so the page keeps none from an
 * earlier refresh. The quest rows live in the scroller, and the page forwards each action on them
 * to the menu service.
 */
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubQuestsSubmenu.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/quests/ui/rows/QuestWidget.h"
#include "game/features/rotating_events/ui/hub/EventHubQuestsScrollerController.h"
#include "game/features/rotating_events/ui/hub/IQuestRotatingEventHubMenuUIService.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventPrizesProgressBarWidget.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(QuestRotatingEventHubQuestsSubmenu) {
    INJECT(_menuService);
    FIELDS(_levelLabel, _firstTimeShowDelay);
    PARTS(_progressBarWidget, _questSetRewardWidget, _scrollerController);
}

QuestRotatingEventPrizesProgressBarWidget& QuestRotatingEventHubQuestsSubmenu::ProgressBarWidget() const {
    return *_progressBarWidget;
}

Ref<QuestWidget> QuestRotatingEventHubQuestsSubmenu::GetQuestWidget(const std::string& questId) const {
    return _scrollerController->GetActiveQuestWidget(questId);
}

void QuestRotatingEventHubQuestsSubmenu::OnClaimQuestButtonClicked(const std::string& questId) {
    _menuService->ClaimQuest(questId);
}

void QuestRotatingEventHubQuestsSubmenu::OnQuestNavigationButtonClicked(const std::string& questId) {
    _menuService->NavigateToQuest(questId);
}

void QuestRotatingEventHubQuestsSubmenu::OnQuestPurchaseTierButtonClicked(const std::string& tierId) {
    _menuService->PurchaseTier(tierId);
}

void QuestRotatingEventHubQuestsSubmenu::OnClaimQuestSetRewardButtonClicked() {
    _menuService->ClaimQuestSetReward();
}

void QuestRotatingEventHubQuestsSubmenu::InitializeInternal() {
    EventHubSubmenu::InitializeInternal();
    // One listener serves both sources, the set's reward and the quest rows behind the scroller.
    _questSetRewardWidget->SetListener(this);
    _scrollerController->SetListeners(this);
}

void QuestRotatingEventHubQuestsSubmenu::RefreshInternal() {
    _levelLabel->SetText(NumberUtils::ToReadableLevel(_model->Level(), 1));
    ShowModel(*_progressBarWidget, _model->ProgressBarModel());
    ShowModel(*_questSetRewardWidget, _model->QuestSetRewardModel());
    // Both tiers and the notice of new quests go over in a single call, so the scroller gets them
    // from the same refresh.
    _scrollerController->SetData(_model->FreeTierQuestsModel()->Quests(), _model->PremiumTierQuestsModel()->Quests(),
                                 _model->NewQuestsComingModel());
}

Sequence QuestRotatingEventHubQuestsSubmenu::ShowFirstTime() {
    // The base's animation is enough here; unlike the prizes page, no reveal is added to the
    // sequence.
    return PlayFirstTimeAnimation(_firstTimeShowDelay);
}

// The rows are reset once the page has gone, so the player does not see them vanish; the next
// refresh supplies quests again.
void QuestRotatingEventHubQuestsSubmenu::PostHide() {
    _scrollerController->ResetQuests();
}

} // namespace game
