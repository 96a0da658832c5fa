/*
 * Shows how far the player is through a set of quests and offers the reward when one can be
 * claimed. The model passes on the numbers of the group reward service and builds one step model
 * for each quest the goal asks for. The widget reads everything from the model on refresh and
 * keeps no progress itself; a click goes to the listener, which has to do the claiming.
 */
#include "game/features/rotating_events/ui/hub/QuestSetRewardWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestGroupRewardService.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

/// One quest of the set.
class QuestSetStepWidgetUIModel : public IStepWidgetUIModel {
public:
    QuestSetStepWidgetUIModel(const Ref<IRotatingEventQuestGroupRewardService>& sets, int stepIndex)
        : _groupRewardService(sets), _stepIndex(stepIndex) {}

    int StepIndex() const { return _stepIndex; }
    eState State() const override {
        // Indexes start at 0 while progress is a count: with a progress of 2, steps 0 and 1 are
        // completed and step 2 is not.
        return StepIndex() < _groupRewardService->QuestGroupRewardProgress() ? eState::COMPLETED : eState::UNCOMPLETED;
    }

private:
    Ref<IRotatingEventQuestGroupRewardService> _groupRewardService;
    int _stepIndex;
};

DESCRIBE(QuestSetRewardWidgetUIModel) {
    INJECT(_groupRewardService);
}

bool QuestSetRewardWidgetUIModel::CanClaim() const {
    return _groupRewardService->CanClaimQuestGroupReward();
}

int QuestSetRewardWidgetUIModel::SetsToClaim() const {
    return _groupRewardService->GroupsToClaim();
}

int QuestSetRewardWidgetUIModel::CurrentProgress() const {
    return _groupRewardService->QuestGroupRewardProgress();
}

int QuestSetRewardWidgetUIModel::GoalProgress() const {
    return _groupRewardService->QuestGroupRewardGoal();
}

std::string QuestSetRewardWidgetUIModel::Info() const {
    // The goal is put into the text, so the wording follows a changed goal without a new
    // translation.
    return Format(Localization::Get("UI_QUEST_SET_REWARD_INFO_FORMAT"), GoalProgress());
}

Ref<Sprite> QuestSetRewardWidgetUIModel::RewardIcon() const {
    return SpriteNamed("icon_card_pack_event_basic_mini");
}

List<Ref<IStepWidgetUIModel>> QuestSetRewardWidgetUIModel::StepModels() const {
    List<Ref<IStepWidgetUIModel>> steps;
    // The number of steps is the goal itself, so a goal of 0 gives an empty list.
    for (int index = 0; index < GoalProgress(); ++index) {
        // The steps share the service instead of a copied progress, so State() is right whenever
        // it is asked.
        steps.Add(New<QuestSetStepWidgetUIModel>(*_groupRewardService, index));
    }
    return steps;
}

DESCRIBE(QuestSetRewardWidget) {
    FIELDS(_rewardImage, _infoLabel, _progressTab, _currentProgressLabel, _goalProgressLabel, _alertLabel);
    PARTS(_stepWidgetPool, _claimButton);
}

void QuestSetRewardWidget::SubscribeToEventsInternal() {
    // The lambda looks up _listener when the click comes, so a listener replaced after subscribing
    // is the one that is called. One must be set by then.
    Listen(_claimButton->onClick, {this, [this] { _listener->OnClaimQuestSetRewardButtonClicked(); }});
}

void QuestSetRewardWidget::RefreshInternal() {
    _rewardImage->SetSprite(_model->RewardIcon());
    _infoLabel->SetText(_model->Info());
    _stepWidgetPool->ShowWidgets(_model->StepModels());
    // The progress tab and the claim button go by the same answer, so one of them shows at a time.
    _progressTab->SetActive(!_model->CanClaim());
    _claimButton->GetNode().SetActive(_model->CanClaim());
    _currentProgressLabel->SetText(NumberUtils::ToReadableValue(_model->CurrentProgress()));
    _goalProgressLabel->SetText(NumberUtils::ToReadableValue(_model->GoalProgress()));
    // Counts whole sets that wait to be claimed, unlike the two labels above, which count within a
    // set.
    _alertLabel->SetText(NumberUtils::ToReadableValue(_model->SetsToClaim()));
}

} // namespace game
