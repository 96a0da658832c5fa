/*
 * Fills a task row and passes on its button presses. The row widget watches the quest's progress
 * each tick and refreshes when it changes. One shared base state does the filling for all five
 * states, and each press goes to the listener with the quest's id.
 */
#include "game/features/rotating_events/ui/older/tasks/QuestRotatingEventTaskWidget.h"

#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

REGISTER(QuestRotatingEventTaskWidget);

void QuestRotatingEventTaskWidget::TickInternal(float deltaTime) {
    // Stores the new value and compares the old one with it. Going from 3 to 4 refreshes once; the
    // next tick finds 4 on both sides and does nothing.
    if (std::exchange(_shownValue, _model->CurrentValue()) != _model->CurrentValue()) {
        Refresh();
    }
}

REGISTER(QuestRotatingEventTaskWidgetCellView);

DESCRIBE(QuestRotatingEventTaskBaseState) {
    FIELDS(_nameLabel, _descriptionLabel, _rewardImage, _rewardAmountLabel, _progressSlider, _progressValueLabel);
    // A layout may lack either button, so both must be checked before use.
    OPTIONAL_PARTS(_goButton, _claimButton);
}

void QuestRotatingEventTaskBaseState::Refresh() {
    _nameLabel->SetText(_model->Title());
    _descriptionLabel->SetText(_model->Desc());
    _rewardImage->SetSprite(_model->RewardIcon());
    _rewardAmountLabel->SetText(NumberUtils::ToReadableValue(_model->RewardAmount()));
    _progressValueLabel->SetText(NumberUtils::ToReadableValue(_model->CurrentValue()) + "/" +
                                 NumberUtils::ToReadableValue(_model->EndValue()));
    // A share from 0 to 1: progress of 3 towards 10 gives 0.3.
    _progressSlider->SetValue(static_cast<float>(_model->CurrentValue() / _model->EndValue()));
    if (_goButton) {
        // Only this button depends on the quest's data. The claim button is present or absent by
        // layout.
        _goButton->GetNode().SetActive(_model->ShouldShowGoButton());
    }
}

void QuestRotatingEventTaskBaseState::SubscribeToEventsInternal() {
    if (_goButton) {
        // The id is read at the click, not when subscribing, so a row that was given another quest
        // reports the one it shows now.
        Listen(_goButton->onClick, {this, [this] { _listener->OnGoButtonClicked(_model->Id()); }});
    }
    if (_claimButton) {
        Listen(_claimButton->onClick, {this, [this] { _listener->OnClaimButtonClicked(_model->Id()); }});
    }
}

REGISTER(QuestRotatingEventTaskRegularOngoingState);
REGISTER(QuestRotatingEventTaskRegularCompletedState);
REGISTER(QuestRotatingEventTaskPremiumLockedState);
REGISTER(QuestRotatingEventTaskPremiumOngoingState);
REGISTER(QuestRotatingEventTaskPremiumCompletedState);

} // namespace game
