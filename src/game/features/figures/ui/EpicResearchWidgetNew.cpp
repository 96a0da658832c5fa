/*
 * Draws a figure's card from its model. The card picks the locked or unlocked face from the
 * model's state, and that face copies the model's texts, sprites and progress into its parts. The
 * card itself handles what lies outside the faces: the buy button, the completed content and the
 * level-up alert.
 */
#include "game/features/figures/ui/EpicResearchWidgetNew.h"

#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/effects/FigureWidget.h"

namespace game {

DESCRIBE(EpicResearchWidgetBaseState) {
    FIELDS(_progressLabel, _figureWidget, _nameLabel, _progressSlider, _levelLabel, _bonusIcon, _bonusNameLabel,
           _bonusValueLabel);
}

void EpicResearchWidgetBaseState::Refresh() {
    _figureWidget->SetData(_model->FigureUIModel());
    _nameLabel->SetText(_model->NameLocalized());
    _progressSlider->SetValue(_model->ProgressValue());
    _progressLabel->SetText(_model->ProgressFormatted());
    _levelLabel->SetText(_model->LevelFormatted());
    _bonusIcon->SetSprite(_model->BonusIcon());
    _bonusNameLabel->SetText(_model->BonusName());
    _bonusValueLabel->SetText(_model->BonusFormatted());
}

DESCRIBE(EpicResearchWidgetUnlockedState) {
    FIELDS(_maxProgressLabel);
}

void EpicResearchWidgetUnlockedState::Refresh() {
    EpicResearchWidgetBaseState::Refresh();
    // Exactly one of the two progress labels is active: the plain one until the top level, the
    // other from then on.
    _progressLabel->GetNode().SetActive(!_model->IsMaxed());
    _maxProgressLabel->GetNode().SetActive(_model->IsMaxed());
}

DESCRIBE(EpicResearchWidgetNew) {
    INJECT(_uiSystem);
    OPTIONAL_FIELDS(_buyMoreAmountLabel, _completedContent, _canLevelUpAlert);
    OPTIONAL_PARTS(_buyMoreButton);
}

void EpicResearchWidgetNew::SubscribeToEventsInternal() {
    WidgetWithStates::SubscribeToEventsInternal();
    // The button is an optional part, so a layout without it has nothing to listen to.
    if (_buyMoreButton) {
        Listen(_buyMoreButton->onClick, {this, &EpicResearchWidgetNew::OnBuyMoreButtonClicked});
    }
}

void EpicResearchWidgetNew::RefreshInternal() {
    SetState(_model->State());
    if (_buyMoreButton) {
        RefreshBuyMoreButton();
    }
    if (_canLevelUpAlert) {
        _canLevelUpAlert->SetActive(_model->CanLevelUp());
    }
}

void EpicResearchWidgetNew::RefreshBuyMoreButton() {
    // Completed content and button exclude each other, so a maxed figure offers no purchase.
    _completedContent->SetActive(_model->IsMaxed());
    _buyMoreButton->GetNode().SetActive(!_model->IsMaxed());
    _buyMoreAmountLabel->SetText(fmt::format("+{}", _model->TokensLeftToLevelUp()));
}

void EpicResearchWidgetNew::OnBuyMoreButtonClicked() {
    // The count is read again at the click, so it follows the player's record and not the label's
    // last text.
    _uiSystem->ShowPremiumResearchConfirmationMenu(_model->Id(), _model->TokensLeftToLevelUp(), {});
}

// This face declares no fields of its own, so it has no DESCRIBE block and is registered here.
REGISTER(EpicResearchWidgetLockedState);

} // namespace game
