/*
 * Draws the world map's evolution track, which shows one face at a time. The widget asks its model
 * for the state and switches to the matching face, and that face fills its own labels and bars
 * from the same model. Each face's Refresh first runs the base one, which fills the brand bonus
 * and whatever next-prestige parts the face has. Taps on the button go to the listener.
 */
#include "game/features/world_map/ui/WorldEvolutionTrackWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/ExtensionsUtil.h"
#include "game/features/world_map/ui/BrandBonusWidget.h"
#include "game/features/world_map/ui/page/WorldMapCustomFillProgressBar.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/Parallax.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"
#include "game/ui/widgets/base/PlayStateChange.h"

namespace game {

namespace {

constexpr int MultiplierDecimals = 3;

} // namespace

REGISTER(WorldEvolutionTrackStateAnimationData);

DESCRIBE(WorldEvolutionTrackWidget) {
    FIELDS(_stateAnimationData);
    PARTS(_button);
}

DESCRIBE(WorldEvolutionTrackBaseState) {
    // A face may lack these, so the base Refresh tests before using them.
    OPTIONAL_FIELDS(_nextPrestigeImage, _nextPrestigeBackground, _nextPrestigeMultiplierLabel);
    OPTIONAL_PARTS(_progressPattern);
    PARTS(_brandBonusWidget);
}

DESCRIBE(WorldEvolutionTrackRequirementState) {
    FIELDS(_prizeLabel, _requirementTitleLabel, _requirementGoalLabel, _presentLevelLabel, _progressBar);
}

DESCRIBE(WorldEvolutionTrackPriceState) {
    FIELDS(_requirementTitleLabel, _nextPrestigeCostLabel, _progressBar);
}

DESCRIBE(WorldEvolutionTrackInaugurableState) {
    FIELDS(_inaugurationLabel, _nextPrestigeMultiplier);
}

DESCRIBE(WorldEvolutionTrackPrevUncompletedState) {
    FIELDS(_titleLabel, _progressLabel, _progressBar, _reward);
}

DESCRIBE(WorldEvolutionTrackPrevCompletedState) {
    FIELDS(_titleLabel);
}

GalvoraButton& WorldEvolutionTrackWidget::AccessButton() const {
    return *_button;
}

void WorldEvolutionTrackWidget::OnAccessButtonClicked() {
    _listener->OnWorldEvolutionTrackButtonClicked();
}

void WorldEvolutionTrackWidget::RefreshInternal() {
    // While the node is inactive the state is left as it was, so a change made meanwhile shows
    // only with a refresh after the node is active again.
    if (GetNode().IsActiveInHierarchy()) {
        SetState(_model->State());
    }
}

void WorldEvolutionTrackWidget::OnStateChanged() {
    PlayStateChange(*_stateAnimationData, _prevState, *_currentState);
}

void WorldEvolutionTrackBaseState::Refresh() {
    ShowModel(*_brandBonusWidget, _model->BrandBonusModel());
    // Only the image is tested, so a face that has one must have the background too.
    if (_nextPrestigeImage) {
        _nextPrestigeImage->SetSprite(_model->NextPrestigeIcon());
        _nextPrestigeBackground->SetColor(_model->NextPrestigeBackgroundColor());
    }
    // Tested apart from the image, as a face may have either without the other.
    if (_nextPrestigeMultiplierLabel) {
        _nextPrestigeMultiplierLabel->SetText(
            NumberUtils::ToReadableValueMaximumDecimals(_model->NextPrestigeMultiplier(), MultiplierDecimals));
    }
}

void WorldEvolutionTrackRequirementState::Refresh() {
    WorldEvolutionTrackBaseState::Refresh();
    _prizeLabel->SetText(_model->ConditionRequirementPrize());
    _requirementTitleLabel->SetText(_model->ConditionRequirementTitle());
    _requirementGoalLabel->SetText(_model->ConditionRequirementGoal());
    _presentLevelLabel->SetText(NumberUtils::ToReadableLevel(_model->PresentLevel()));
    _progressBar->SetValue(_model->PrestigeProgress());
}

void WorldEvolutionTrackPriceState::Refresh() {
    WorldEvolutionTrackBaseState::Refresh();
    _requirementTitleLabel->SetText(_model->PriceRequirementTitle());
    _nextPrestigeCostLabel->SetText(ToShortUnitWithUnits(_model->NextPrestigeCost()));
    // Fetched once, because the model makes a new object on each call and both the thresholds and
    // the bar should work from the same one.
    const Ref<IProgressBarLabelModel> money = _model->MoneyProgressBarModel();
    // The thresholds depend on the full price, so they are worked out before the bar shows the
    // amounts.
    _progressBar->CalculateMoneyPrefixThresholds(money->MaxAmount());
    ShowModel(*_progressBar, money);
}

void WorldEvolutionTrackPriceState::InitializeInternal() {
    // The base goes first, then the bar, which needs its own set-up before Refresh uses it.
    WorldEvolutionTrackBaseState::InitializeInternal();
    _progressBar->Initialize();
}

void WorldEvolutionTrackInaugurableState::Refresh() {
    WorldEvolutionTrackBaseState::Refresh();
    _inaugurationLabel->SetText(_model->InaugurationTitle());
    // A multiplier of 1 changes nothing, so it is hidden; 1.5 would be shown.
    _nextPrestigeMultiplier->SetActive(_model->NextPrestigeMultiplier() > 1);
}

void WorldEvolutionTrackPrevUncompletedState::Refresh() {
    WorldEvolutionTrackBaseState::Refresh();
    _titleLabel->SetText(_model->PrevTitle());
    // Rounded down so that 100 is not shown too early: a progress of 0.999 reads 99. The bar below
    // takes the fraction itself.
    _progressLabel->SetText(NumberUtils::ToReadableValueNoDecimals(std::floor(_model->PrevProgress() * 100)));
    _progressBar->SetValue(_model->PrevProgress());
    // The reward is shown only until it has been claimed.
    _reward->SetActive(!_model->HasClaimIslandCompletedReward());
}

void WorldEvolutionTrackPrevCompletedState::Refresh() {
    WorldEvolutionTrackBaseState::Refresh();
    _titleLabel->SetText(_model->PrevTitle());
}

} // namespace game
