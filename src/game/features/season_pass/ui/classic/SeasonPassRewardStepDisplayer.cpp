/*
 * Builds the rows of the reward tracks from the current pass and keeps their look up to date.
 * SetData collects one model per reward step and shows them in reverse; each row then hands its
 * free and premium halves to two reward widgets. Refreshing a row rereads its model and passes the
 * refresh on to both halves.
 */
#include "game/features/season_pass/ui/classic/SeasonPassRewardStepDisplayer.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/rewards/IUISeasonPassRewardsService.h"
#include "game/features/season_pass/ui/classic/SeasonPassRewardWidget.h"

namespace game {

DESCRIBE(SeasonPassRewardStepWidget) {
    FIELDS(_pointsLabel, _blackPanel, _leftArrow);
    PARTS(_freeWidget, _premiumWidget);
}

DESCRIBE(SeasonPassRewardStepDisplayer) {
    INJECT(_seasonPassSystem, _seasonPassService);
}

void SeasonPassRewardStepWidget::SetDataInternal(const Ref<IUISeasonPassRewardStepModel>& step) {
    _freeWidget->SetData(step->FreeRewardModel());
    _premiumWidget->SetData(step->PremiumRewardModel());
    // Set with the data and not on refresh, because it depends only on whether the step has a free
    // reward.
    _leftArrow->SetActive(!step->FreeRewardModel()->IsEmptyReward());
}

void SeasonPassRewardStepWidget::RefreshInternal() {
    _pointsLabel->SetText(std::to_string(_model->Goal()));
    // The panel covers the row only while neither reward is reached; one reached reward is enough
    // to remove it.
    _blackPanel->SetActive(!_model->PremiumRewardModel()->IsRewardReached() &&
                           !_model->FreeRewardModel()->IsRewardReached());
    _freeWidget->Refresh();
    _premiumWidget->Refresh();
}

void SeasonPassRewardStepDisplayer::SetData() {
    List<Ref<IUISeasonPassRewardStepModel>> rows = GetDependantElements();
    // The steps come by rising goal, so goals 100, 200, 300 become rows 300, 200, 100. The
    // scrolling in the rewards submenu counts on this order.
    rows.Reverse();
    ShowWidgets(rows);
}

List<Ref<IUISeasonPassRewardStepModel>> SeasonPassRewardStepDisplayer::GetDependantElements() const {
    List<Ref<IUISeasonPassRewardStepModel>> rows;
    if (const Ref<ISeasonPassEventController> pass = _seasonPassSystem->GetCurrentSeasonPass()) {
        for (const auto& [goal, step] : pass->Model()->RewardStepsByGoal()) {
            const RewardStepModel& rewards = *step->Model();
            rows.Add(
                New<UISeasonPassRewardStepModel>(ModelOf(rewards.FreeReward), ModelOf(rewards.PremiumReward), goal));
        }
    }
    return rows;
}

Ref<IUISeasonPassRewardModel> SeasonPassRewardStepDisplayer::ModelOf(const Ref<IRewardController>& reward) const {
    // A step may lack a reward on one track. The row calls methods on the result without a null
    // test, so the service has to return a model for nullptr too.
    return _seasonPassService->CreateUIRewardModel(reward ? reward->Model() : nullptr);
}

} // namespace game
