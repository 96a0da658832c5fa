/*
 * Shows the quests board as one of several state widgets, and finds single cards for callers that
 * know only a quest id. A refresh picks the state from the model, and the state then sets the
 * extra reward bar and, while quests are running, the cards. Cards belong to the in progress
 * state, so a lookup finds none in the others. SetListeners has to be called before the buttons
 * are used, as their handlers call the listener directly.
 */
#include "game/features/quests/ui/QuestsBoardWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "engine/ui/layout/Layout.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/quests/ui/QuestCardWidget.h"
#include "game/hud/IMainMenuUIService.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/Parallax.h"
#include "game/ui/utils/UIRectUtils.h"
#include "game/ui/widgets/base/PlayStateChange.h"

namespace game {

REGISTER(QuestsBoardStateAnimationData);

DESCRIBE(QuestExtraRewardPopupWidget) {
    FIELDS(_rewardValueLabel, _rewardSmallImage, _rewardGroupImage);
}

DESCRIBE(QuestsBoardWidget) {
    INJECT(_mainMenuUIService);
    FIELDS(_stateAnimationData, _extraRewardInfoPoint);
    PARTS(_extraRewardInfoPopup);
}

DESCRIBE(QuestsBoardBaseState) {
    FIELDS(_progressBar, _buttonHighlightedAlpha);
    OPTIONAL_FIELDS(_buttonFadeGroup);
    PARTS(_progressPattern);
    OPTIONAL_PARTS(_extraRewardButton);
}

DESCRIBE(QuestsBoardInProgressState) {
    FIELDS(_barFill, _notReachedColor, _reachedColor);
    OPTIONAL_FIELDS(_barDividers);
    PARTS(_questCardsPool);
}

DESCRIBE(QuestsBoardExtraClaimableState) {
    PARTS(_claimButton);
}

REGISTER(QuestsBoardCompletedState);

// Each image is hidden when its sprite is null, so a reward without a known resource shows no
// blank picture.
void QuestExtraRewardPopupWidget::RefreshInternal() {
    _rewardValueLabel->SetText(NumberUtils::ToReadableValue(_model->RewardValue()));
    for (const auto& [image, sprite] : {std::pair(_rewardSmallImage, _model->RewardIcon()),
                                        std::pair(_rewardGroupImage, _model->RewardGroupIcon())}) {
        image->SetSprite(sprite);
        image->GetNode().SetActive(static_cast<bool>(sprite));
    }
}

// Each state gets both listeners, whichever is current, so a later change of state needs no new
// call. The cast requires every state to derive from QuestsBoardBaseState.
void QuestsBoardWidget::SetListeners(const Ref<IQuestsBoardWidgetEventsListener>& questBoardListener,
                                     const Ref<IQuestCardWidgetEventsListener>& questCardListener) {
    for (const Ref<StateWidgetBase>& state : _stateWidgets) {
        state.Cast<QuestsBoardBaseState>()->SetListeners(questBoardListener, questCardListener);
    }
}

// Refreshes the one card in place, without handing out the models again. An id that is on no card
// is ignored.
void QuestsBoardWidget::RefreshWidget(const std::string& dynamicId) {
    if (const Ref<QuestCardWidget> card = FindCard(&IQuestCardUIModel::QuestDynamicId, dynamicId)) {
        card->Refresh();
    }
}

// The model is fetched at each showing, and the popup is filled before it is shown so that it does
// not appear with the previous reward.
void QuestsBoardWidget::ShowExtraRewardInfoPopup() {
    _extraRewardInfoPopup->SetData(_mainMenuUIService->GetExtraRewardPopupModel());
    _extraRewardInfoPopup->Refresh();
    _extraRewardInfoPopup->Show(_extraRewardInfoPoint);
}

void QuestsBoardWidget::HideExtraRewardInfoPopup() {
    _extraRewardInfoPopup->Hide();
}

// The id may be of either kind: static ids are tried first on all the cards, then dynamic ones.
// The result is null when neither matches.
Ref<Node> QuestsBoardWidget::GetQuestWidgetPosition(const std::string& staticId) const {
    Ref<QuestCardWidget> card = FindCard(&IQuestCardUIModel::QuestStaticId, staticId);
    if (!card) {
        card = FindCard(&IQuestCardUIModel::QuestDynamicId, staticId);
    }
    return card ? Ref<Node>(card->GetNode()) : nullptr;
}

// Only the in progress face has a place for progress to land, so a card that shows its claimable
// or completed face gives null, as does an id without a card.
Ref<Node> QuestsBoardWidget::GetQuestProgressPosition(const std::string& dynamicId) const {
    const Ref<QuestCardWidget> card = FindCard(&IQuestCardUIModel::QuestDynamicId, dynamicId);
    const Ref<QuestCardInProgressState> state = card ? card->CurrentState().As<QuestCardInProgressState>() : nullptr;
    return state ? state->FillTarget() : nullptr;
}

// A hidden board keeps its old state until it is refreshed while visible.
void QuestsBoardWidget::RefreshInternal() {
    if (GetNode().IsActiveInHierarchy()) {
        SetState(_model->State());
    }
}

void QuestsBoardWidget::OnStateChanged() {
    PlayStateChange(*_stateAnimationData, _prevState, *_currentState);
}

// The caller passes which id to compare as a pointer to a member function of the interface, so one
// search serves both kinds. The call through it is virtual and reaches the override of the actual
// model.
Ref<QuestCardWidget> QuestsBoardWidget::FindCard(IdOfCard idOf, const std::string& id) const {
    const Ref<QuestsBoardInProgressState> state = _currentState.As<QuestsBoardInProgressState>();
    if (!state) {
        return nullptr;
    }
    return state->Cards().FindOrDefault(
        [&](const Ref<QuestCardWidget>& card) { return (*card->Model().*idOf)() == id; });
}

// Both listeners are stored before the hook runs, because the in progress state reads the card
// listener there.
void QuestsBoardBaseState::SetListeners(const Ref<IQuestsBoardWidgetEventsListener>& questBoardListener,
                                        const Ref<IQuestCardWidgetEventsListener>& questCardListener) {
    _questBoardListener = questBoardListener;
    _questCardListener = questCardListener;
    SetListenersInternal();
}

// The value is set even when the bar is hidden.
void QuestsBoardBaseState::Refresh() {
    _progressBar->GetNode().SetActive(TestABUtils::ShowSpecialQuests());
    _progressBar->SetValue(_model->ProgressToExtraReward());
}

// The button is optional, so a state laid out without one subscribes to nothing here.
void QuestsBoardBaseState::SubscribeToEventsInternal() {
    if (_extraRewardButton) {
        Listen(_extraRewardButton->onClickStarted, {this, &QuestsBoardBaseState::OnExtraRewardPressed});
        Listen(_extraRewardButton->onClickReleasedImmediately, {this, &QuestsBoardBaseState::OnExtraRewardReleased});
    }
}

// A state that has the extra reward button needs the fade group too, although both are optional,
// because pressing and releasing set its alpha.
void QuestsBoardBaseState::OnExtraRewardPressed() {
    _questBoardListener->OnExtraRewardButtonClickStarted();
    _buttonFadeGroup->SetAlpha(_buttonHighlightedAlpha);
}

void QuestsBoardBaseState::OnExtraRewardReleased() {
    _questBoardListener->OnExtraRewardButtonClickReleased();
    _buttonFadeGroup->SetAlpha(1);
}

// The base sets the bar first, since the dividers are coloured by how far it is filled. Cards are
// spawned only while there are none. After that the same widgets are reused, and the pool matches
// them to the new models by id.
void QuestsBoardInProgressState::Refresh() {
    QuestsBoardBaseState::Refresh();
    if (Cards().IsEmpty()) {
        _questCardsPool->SpawnWidgets(_model->QuestCards());
    }
    _questCardsPool->RefreshWidgets(_model->QuestCards());
    RefreshDividers();
}

const List<Ref<QuestCardWidget>>& QuestsBoardInProgressState::Cards() const {
    return _questCardsPool->Widgets();
}

void QuestsBoardInProgressState::SetListenersInternal() {
    _questCardsPool->SetListener(_questCardListener);
}

void QuestsBoardInProgressState::RefreshDividers() {
    // The bar has just been given a new value, so the layout is brought up to date before any
    // rectangle is measured. Otherwise the dividers could be compared with the old fill.
    Layout::Flush();
    for (const Ref<Image>& divider : _barDividers) {
        UIRectUtils::InsideViewportHorizontalInfo info;
        // A divider counts as reached only when its whole width is within the fill. One that spans
        // 98 to 102 is not reached by a fill from 0 to 100, but is by one from 0 to 110.
        const bool isReached = UIRectUtils::IsInsideViewportHorizontally(divider->GetRectTransform(), *_barFill, info,
                                                                         UIRectUtils::CheckMode::FullyInside);
        divider->SetColor(isReached ? _reachedColor : _notReachedColor);
    }
}

// The base call keeps the extra reward button working in this state, and the claim button is added
// to it.
void QuestsBoardExtraClaimableState::SubscribeToEventsInternal() {
    QuestsBoardBaseState::SubscribeToEventsInternal();
    Listen(_claimButton->onClick, {this, [this] { _questBoardListener->OnExtraRewardClaimButtonClickStarted(); }});
}

} // namespace game
