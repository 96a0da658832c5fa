/*
 * Shows the track in the state that its model reports and fills in the texts, images and costs for
 * it. A refresh of the widget picks the state, a change of state plays its animation, and each
 * state with content of its own writes it in Refresh. The last evolution of a park leads to an
 * island, so the states word or draw their next step differently then.
 */
#include "game/features/evolution/ui/EvolutionTrackWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/Parallax.h"
#include "game/ui/widgets/base/PlayStateChange.h"
#include "game/ui/widgets/resources/ResourceWidget.h"

namespace game {

REGISTER(EvolutionTrackStateAnimationData);

DESCRIBE(EvolutionTrackWidget) {
    FIELDS(_stateAnimationData);
    PARTS(_button);
}

REGISTER(EvolutionTrackBaseState);

DESCRIBE(EvolutionTrackRequirementState) {
    FIELDS(_progressBar, _nextEvolutionImage, _locationIcon, _prizeLabel, _requirementTitleLabel, _requirementGoalLabel,
           _presentLevelLabel);
    PARTS(_pattern);
}

DESCRIBE(EvolutionTrackPriceState) {
    INJECT(_resourceUIService);
    FIELDS(_nextEvolutionImage, _locationIcon, _infoLabel);
    PARTS(_resourceWidgetsPool);
}

DESCRIBE(EvolutionTrackAvailableState) {
    FIELDS(_infoLabel);
}

REGISTER(EvolutionTrackComingSoonState);
REGISTER(EvolutionTrackTravelState);

void EvolutionTrackWidget::SubscribeToEventsInternal() {
    WidgetWithStates::SubscribeToEventsInternal();
    // The press is only passed to the listener, whatever the state; the widget itself decides
    // nothing about evolving or travelling.
    Listen(_button->onClick, {this, [this] { _listener->OnEvolutionTrackButtonClicked(); }});
}

void EvolutionTrackWidget::RefreshInternal() {
    // While the node is inactive in the hierarchy the state is left as it was, so a hidden track
    // needs another refresh once it is shown.
    if (GetNode().IsActiveInHierarchy()) {
        SetState(_model->State());
    }
}

void EvolutionTrackWidget::OnStateChanged() {
    // The current state is dereferenced, so one must be set before this runs.
    PlayStateChange(*_stateAnimationData, _prevState, *_currentState);
}

// Exactly one of the two is shown: the location icon when an island comes next, the evolution's
// image otherwise. Both are set on every call, so nothing remains from an earlier step.
void EvolutionTrackBaseState::ShowNextStep(Image& nextEvolutionImage, Node& locationIcon) const {
    const bool isIsland = _model->IsLastEvolutionFromCurrentPark();
    locationIcon.SetActive(isIsland);
    nextEvolutionImage.GetNode().SetActive(!isIsland);
    // The model is asked for an evolution's icon only when an evolution comes next.
    if (!isIsland) {
        nextEvolutionImage.SetSprite(_model->NextEvolutionIcon());
    }
}

void EvolutionTrackRequirementState::Refresh() {
    ShowNextStep(*_nextEvolutionImage, *_locationIcon);
    _prizeLabel->SetText(
        Localization::Get(_model->IsLastEvolutionFromCurrentPark() ? "UI_HUD_TO_UNLOCK_ISLAND" : "UI_HUD_TO_UNLOCK"));
    _requirementTitleLabel->SetText(_model->RequirementTitle());
    // The goal and the present level go through the same formatting, so the player can compare
    // them directly.
    _requirementGoalLabel->SetText(NumberUtils::ToReadableLevel(_model->RequirementGoal()));
    _presentLevelLabel->SetText(NumberUtils::ToReadableLevel(_model->PresentLevel()));
    _progressBar->SetValue(_model->RequirementProgress());
}

void EvolutionTrackPriceState::Refresh() {
    const List<Ref<IResourceUIModel>> cost = _model->NextEvolutionCost();
    // The label appears only beside a cost of a single resource; with two or more parts it is
    // hidden.
    _infoLabel->SetActive(cost.Count() == 1);
    _resourceWidgetsPool->ShowWidgets(cost);
    // One answer covers the whole cost: with enough of the first resource but too little of the
    // second, all the widgets are marked as not affordable. It follows ShowWidgets, so it applies
    // to the widgets of this cost.
    _resourceWidgetsPool->SetAffordability(cost.All([this](const Ref<IResourceUIModel>& part) {
        return _resourceUIService->HasEnoughResource(part->Resource(), part->Amount());
    }));
    ShowNextStep(*_nextEvolutionImage, *_locationIcon);
}

void EvolutionTrackAvailableState::Refresh() {
    // The state is the same for an evolution and for a new park, so only the text tells the player
    // which one is ready.
    _infoLabel->SetText(Localization::Get(_model->IsLastEvolutionFromCurrentPark()
                                              ? "UI_NEW_PARK_STRONG_EXCLAMATION"
                                              : "UI_EVOLUTION_UNLOCKED_EXCLAMATION"));
}

} // namespace game
