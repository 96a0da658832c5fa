#pragma once

#include "game/features/quests/ui/QuestsBoardUIModel.h"
#include "game/ui/widgets/base/StateAnimationData.h"
#include "game/ui/widgets/base/WidgetWithStates.h"
#include "game/ui/widgets/popups/InfoPopupWidget.h"

namespace engine {
class CanvasGroup;
class Image;
class Label;
class RectTransform;
class Slider;
}

namespace game {

class GalvoraButton;
class IMainMenuUIService;
class IQuestCardWidgetEventsListener;
class ParallaxEffect;
class QuestCardWidget;
class QuestCardWidgetsPool;

/// Hears the buttons of the quests' extra reward.
class IQuestsBoardWidgetEventsListener : public virtual Object {
public:
    virtual void OnExtraRewardButtonClickReleased() = 0;
    virtual void OnExtraRewardButtonClickStarted() = 0;
    virtual void OnExtraRewardClaimButtonClickStarted() = 0;
};

class QuestsBoardStateAnimationData : public StateAnimationData<eQuestsBoardState> {};

/// The bubble that shows the next extra reward while its button is held.
class QuestExtraRewardPopupWidget : public InfoPopupWidget<IQuestExtraRewardPopupUIModel> {
public:
    static void Describe(Type<QuestExtraRewardPopupWidget>& type);

protected:
    void RefreshInternal() override;

private:
    Ref<Label> _rewardValueLabel;
    Ref<Image> _rewardSmallImage;
    Ref<Image> _rewardGroupImage;
};

/// The island's three quests on the HUD, under the bar of their extra reward.
class QuestsBoardWidget : public WidgetWithStates<IQuestsBoardUIModel> {
public:
    static void Describe(Type<QuestsBoardWidget>& type);

    void SetListeners(const Ref<IQuestsBoardWidgetEventsListener>& questBoardListener,
                      const Ref<IQuestCardWidgetEventsListener>& questCardListener);
    /// Redraws the card of one quest.
    void RefreshWidget(const std::string& dynamicId);
    void ShowExtraRewardInfoPopup();
    void HideExtraRewardInfoPopup();

    /// Where a quest's reward takes off, by either of its ids; empty when it has no card in view.
    Ref<Node> GetQuestWidgetPosition(const std::string& staticId) const;
    /// Where a quest's progress lands; empty unless its card shows it in progress.
    Ref<Node> GetQuestProgressPosition(const std::string& dynamicId) const;

protected:
    void RefreshInternal() override;
    void OnStateChanged() override;

private:
    using IdOfCard = std::string (IQuestCardUIModel::*)() const;

    Ref<QuestCardWidget> FindCard(IdOfCard idOf, const std::string& id) const;

    Inject<IMainMenuUIService> _mainMenuUIService;
    Ref<QuestsBoardStateAnimationData> _stateAnimationData;
    Ref<QuestExtraRewardPopupWidget> _extraRewardInfoPopup;
    Ref<Node> _extraRewardInfoPoint;
};

/// A face of the board, with the bar of the extra reward.
class QuestsBoardBaseState : public StateWidget<IQuestsBoardUIModel> {
public:
    static void Describe(Type<QuestsBoardBaseState>& type);

    void SetListeners(const Ref<IQuestsBoardWidgetEventsListener>& questBoardListener,
                      const Ref<IQuestCardWidgetEventsListener>& questCardListener);
    void Refresh() override;

protected:
    virtual void SetListenersInternal() {}
    void SubscribeToEventsInternal() override;

    Ref<Slider> _progressBar;
    Weak<IQuestsBoardWidgetEventsListener> _questBoardListener;
    Weak<IQuestCardWidgetEventsListener> _questCardListener;

private:
    void OnExtraRewardPressed();
    void OnExtraRewardReleased();

    Ref<ParallaxEffect> _progressPattern;
    Ref<GalvoraButton> _extraRewardButton;
    Ref<CanvasGroup> _buttonFadeGroup;
    float _buttonHighlightedAlpha = 0.7f;
};

/// The cards.
class QuestsBoardInProgressState : public StateFor<QuestsBoardBaseState, eQuestsBoardState::IN_PROGRESS> {
public:
    static void Describe(Type<QuestsBoardInProgressState>& type);

    void Refresh() override;
    const List<Ref<QuestCardWidget>>& Cards() const;

protected:
    void SetListenersInternal() override;

private:
    void RefreshDividers();

    Ref<QuestCardWidgetsPool> _questCardsPool;
    Ref<RectTransform> _barFill;
    List<Ref<Image>> _barDividers;
    Color _notReachedColor;
    Color _reachedColor;
};

/// An extra reward waits to be claimed.
class QuestsBoardExtraClaimableState : public StateFor<QuestsBoardBaseState, eQuestsBoardState::EXTRA_CLAIMABLE> {
public:
    static void Describe(Type<QuestsBoardExtraClaimableState>& type);

protected:
    void SubscribeToEventsInternal() override;

private:
    Ref<GalvoraButton> _claimButton;
};

class QuestsBoardCompletedState : public StateFor<QuestsBoardBaseState, eQuestsBoardState::COMPLETED> {};

} // namespace game
