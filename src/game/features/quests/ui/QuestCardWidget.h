#pragma once

#include "game/features/quests/ui/QuestsBoardUIModel.h"
#include "game/ui/widgets/base/StateAnimationData.h"
#include "game/ui/widgets/base/WidgetWithStates.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Image;
class Label;
class Slider;
}

namespace game {

class GalvoraButton;
class IResourcesCacheService;
class ParallaxEffect;

/// Hears the buttons of the quest cards.
class IQuestCardWidgetEventsListener : public virtual Object {
public:
    virtual void OnGoQuestButtonClicked(const std::string& questDynamicId, const std::string& questStaticId) = 0;
    virtual void OnClaimQuestButtonClicked(const std::string& questDynamicId, const Action<bool>& onQuestClaimed) = 0;
};

class QuestCardStateAnimationData : public StateAnimationData<eQuestCardState> {};

/// One of the three cards of the quests board.
class QuestCardWidget : public WidgetWithStates<IQuestCardUIModel> {
public:
    static void Describe(Type<QuestCardWidget>& type);

    void SetListener(const Ref<IQuestCardWidgetEventsListener>& listener);

protected:
    void InitializeInternal() override;
    void RefreshInternal() override;
    void OnStateChanged() override;

private:
    void TryPlayTransitionToSelfAnimation();

    Inject<IResourcesCacheService> _resourcesCacheService;
    Ref<QuestCardStateAnimationData> _stateAnimationData;
    std::optional<eQuestCardState> _prevQuestCardState;
    std::string _prevQuestId;
};

/// A face of a quest card.
class QuestCardBaseState : public StateWidget<IQuestCardUIModel> {
public:
    void SetListener(const Ref<IQuestCardWidgetEventsListener>& listener) { _listener = listener; }

protected:
    Weak<IQuestCardWidgetEventsListener> _listener;
};

/// What the quest asks for, and how far it has come.
class QuestCardInProgressState : public StateFor<QuestCardBaseState, eQuestCardState::IN_PROGRESS> {
public:
    static void Describe(Type<QuestCardInProgressState>& type);

    void Refresh() override;
    /// Where its progress lands.
    const Ref<Node>& FillTarget() const { return _fillTarget; }

protected:
    void SubscribeToEventsInternal() override;

private:
    Ref<GalvoraButton> _goButton;
    Ref<Image> _icon;
    Ref<Node> _goArrow;
    Ref<ParallaxEffect> _progressPattern;
    Ref<Slider> _progressBar;
    Ref<Label> _progressLabel;
    Ref<Label> _descriptionLabel;
    Ref<Node> _fillTarget;
};

/// The reward, and a spinner while the server is asked for it.
class QuestCardClaimableState : public StateFor<QuestCardBaseState, eQuestCardState::CLAIMABLE> {
public:
    static void Describe(Type<QuestCardClaimableState>& type);

    void Refresh() override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;

private:
    void OnClaimButtonClicked();
    void SetIsClaiming(bool isClaiming);

    Ref<GalvoraButton> _claimButton;
    Ref<Image> _rewardImage;
    Ref<Label> _rewardValueLabel;
    Ref<Node> _content;
    Ref<Node> _loading;
};

class QuestCardCompletedState : public StateFor<QuestCardBaseState, eQuestCardState::COMPLETED> {};

/// The board's cards.
class QuestCardWidgetsPool : public WidgetPool<QuestCardWidget, IQuestCardUIModel, IQuestCardWidgetEventsListener> {
public:
    using WidgetPool::RefreshWidgets;

    /// A quest that stays keeps its card, and new ones take the cards that are left.
    void RefreshWidgets(List<Ref<IQuestCardUIModel>> questCards);
};

} // namespace game
