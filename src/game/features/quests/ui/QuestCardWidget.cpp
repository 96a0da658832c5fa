/*
 * Draws the quest cards and keeps each quest on its card when the board is refreshed. The pool
 * gives a card its model and refreshes it, the card picks a face from the model's state, and the
 * face fills in its labels and images. Clicks go from the face to the listener with the ids of the
 * model. SetListener has to reach the faces before a button is pressed, because the click handlers
 * go straight to the listener.
 */
#include "game/features/quests/ui/QuestCardWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/Parallax.h"
#include "game/ui/widgets/base/PlayStateChange.h"

namespace game {

namespace {

/// The fragments of an amount need not add up to it exactly, which leaves this much held back for good.
constexpr double RoundingDust = 1e-3;

} // namespace

REGISTER(QuestCardStateAnimationData);

DESCRIBE(QuestCardWidget) {
    INJECT(_resourcesCacheService);
    FIELDS(_stateAnimationData);
}

REGISTER(QuestCardBaseState);

DESCRIBE(QuestCardInProgressState) {
    FIELDS(_icon, _goArrow, _progressBar, _progressLabel, _descriptionLabel, _fillTarget);
    PARTS(_goButton, _progressPattern);
}

DESCRIBE(QuestCardClaimableState) {
    FIELDS(_rewardImage, _rewardValueLabel, _content, _loading);
    PARTS(_claimButton);
}

REGISTER(QuestCardCompletedState);
REGISTER(QuestCardWidgetsPool);

// Each state widget of a card has to derive from QuestCardBaseState for this cast to hold.
void QuestCardWidget::SetListener(const Ref<IQuestCardWidgetEventsListener>& listener) {
    for (const Ref<StateWidgetBase>& state : _stateWidgets) {
        state.Cast<QuestCardBaseState>()->SetListener(listener);
    }
}

// With no previous state, the next refresh takes the model's state even while progress is flying,
// and plays no transition to itself.
void QuestCardWidget::InitializeInternal() {
    WidgetWithStates::InitializeInternal();
    _prevQuestCardState.reset();
}

// A hidden card returns before it touches the previous state and id, so its next visible refresh
// still compares with what was last shown.
void QuestCardWidget::RefreshInternal() {
    if (!GetNode().IsActiveInHierarchy()) {
        return;
    }
    // A quest that has just been completed keeps its face until the last of its progress has landed.
    const bool isProgressFlying = _resourcesCacheService->GetCachedAmount(_model->QuestDynamicId()) > RoundingDust;
    // With 5 still cached, a card that was IN_PROGRESS stays so although its model says CLAIMABLE.
    // A refresh after the cached amount has dropped to 0.001 or less lets it change.
    if (isProgressFlying && _prevQuestCardState) {
        SetState(*_prevQuestCardState);
    } else {
        SetState(_model->State());
        // This compares the new quest with the previous state and id, so it must run before both
        // are overwritten.
        TryPlayTransitionToSelfAnimation();
        _prevQuestCardState = _model->State();
    }
    _prevQuestId = _model->QuestDynamicId();
}

void QuestCardWidget::OnStateChanged() {
    PlayStateChange(*_stateAnimationData, _prevState, *_currentState);
}

// When one running quest replaces another, the state is the same and only the id tells them apart.
// COMPLETED is left out, which also covers empty cards.
void QuestCardWidget::TryPlayTransitionToSelfAnimation() {
    const eQuestCardState state = _model->State();
    if (state != eQuestCardState::COMPLETED && _prevQuestCardState == state &&
        _prevQuestId != _model->QuestDynamicId()) {
        _stateAnimationData->PlayTransition(state, state);
    }
}

void QuestCardInProgressState::Refresh() {
    const Ref<Sprite> icon = _model->Icon();
    _icon->SetSprite(icon);
    _icon->GetNode().SetActive(static_cast<bool>(icon));
    _descriptionLabel->SetText(_model->Description());
    _progressBar->SetValue(_model->Progress());
    _progressLabel->SetText(_model->ProgressText());
    _goButton->SetInteractable(_model->CanNavigate());
    _goArrow->SetActive(_model->CanNavigate());
}

// The ids are read at the click and not at subscription, so they belong to the quest that the card
// holds by then.
void QuestCardInProgressState::SubscribeToEventsInternal() {
    Listen(_goButton->onClick,
           {this, [this] { _listener->OnGoQuestButtonClicked(_model->QuestDynamicId(), _model->QuestStaticId()); }});
}

void QuestCardClaimableState::Refresh() {
    _rewardImage->SetSprite(_model->RewardIcon());
    _rewardValueLabel->SetText(NumberUtils::ToReadableValue(_model->RewardValue()));
}

void QuestCardClaimableState::InitializeInternal() {
    SetIsClaiming(false);
}

void QuestCardClaimableState::SubscribeToEventsInternal() {
    Listen(_claimButton->onClick, {this, &QuestCardClaimableState::OnClaimButtonClicked});
}

void QuestCardClaimableState::OnClaimButtonClicked() {
    // The state is asked for again at the click, as the face may have been drawn before the quest
    // stopped being claimable.
    if (_model->State() != eQuestCardState::CLAIMABLE) {
        return;
    }
    // The spinner goes on before the request, so an answer that comes within the call can still
    // turn it off. It goes off whether the claim succeeded or not.
    SetIsClaiming(true);
    _listener->OnClaimQuestButtonClicked(_model->QuestDynamicId(), {this, [this](bool) { SetIsClaiming(false); }});
}

void QuestCardClaimableState::SetIsClaiming(bool isClaiming) {
    // The server may answer after the park has gone.
    if (_claimButton && _content && _loading) {
        _claimButton->SetInteractable(!isClaiming);
        _content->SetActive(!isClaiming);
        _loading->SetActive(isClaiming);
    }
}

// The list is taken by value because placing a model removes it. With cards showing a, b, c and
// models b, c, d, the first pass keeps b and c in place and frees the card of a, which the second
// pass gives to d.
void QuestCardWidgetsPool::RefreshWidgets(List<Ref<IQuestCardUIModel>> questCards) {
    const auto place = [&questCards](QuestCardWidget& card, int index) {
        card.SetData(questCards.TakeAt(index));
        card.Refresh();
    };
    // Each model is placed once, because the empty ones all have the same id.
    List<Ref<QuestCardWidget>> freeCards;
    for (const Ref<QuestCardWidget>& card : Widgets()) {
        const std::string shownId = card->Model()->QuestDynamicId();
        const int index = questCards.FindIndex(
            [&](const Ref<IQuestCardUIModel>& model) { return model->QuestDynamicId() == shownId; });
        if (index >= 0) {
            place(*card, index);
        } else {
            freeCards.Add(card);
        }
    }
    while (!freeCards.IsEmpty() && !questCards.IsEmpty()) {
        place(*freeCards.TakeAt(0), 0);
    }
}

} // namespace game
