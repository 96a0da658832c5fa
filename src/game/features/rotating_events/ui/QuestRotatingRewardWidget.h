#pragma once

#include "game/ui/widgets/base/WidgetWithStates.h"

namespace engine {
class Image;
class Label;
class Sprite;
} // namespace engine
namespace game {

class IMessageBus;
class MarketButton;
class TutorialSystem;

enum class eQuestRotatingRewardState { NONE, LOCKED, CLAIMED, CLAIMABLE, NOT_REACHED };
ENUM_NAMES(eQuestRotatingRewardState, NONE, LOCKED, CLAIMED, CLAIMABLE, NOT_REACHED);

/// One reward on the track of an event.
class IQuestRotatingRewardUIModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual eQuestRotatingRewardState State() const = 0;
    virtual Ref<Sprite> RewardIcon() const = 0;
    virtual int RewardAmount() const = 0;
};

class IQuestRotatingRewardWidgetEventsListener : public virtual Object {
public:
    virtual void OnQuestRotatingRewardButtonClicked(const std::string& rewardId) = 0;
};

/// The part of a reward's slot that does not depend on the model's class: the button that claims it.
class QuestRotatingRewardButton : public virtual Object {
public:
    static void Describe(Type<QuestRotatingRewardButton>& type);

    void SetListener(const Ref<IQuestRotatingRewardWidgetEventsListener>& listener) { _listener = listener; }

protected:
    virtual IQuestRotatingRewardUIModel& Reward() const = 0;

    void RefreshButton();
    void SubscribeButton();
    void UnSubscribeButton();

private:
    void OnRotatingEventQuestRewardSlotButtonClicked();

    Inject<IMessageBus> _messageBus;
    Inject<TutorialSystem> _tutorialSystem;
    Ref<MarketButton> _button;
    Weak<IQuestRotatingRewardWidgetEventsListener> _listener;
};

/// The slot of a reward, with a look for each state of its claim.
template <class T>
class QuestRotatingRewardWidget : public WidgetWithStates<T>, public QuestRotatingRewardButton {
protected:
    void RefreshInternal() override {
        this->SetState(Reward().State());
        RefreshButton();
    }

    void SubscribeToEventsInternal() override {
        WidgetWithStates<T>::SubscribeToEventsInternal();
        SubscribeButton();
    }

    void UnSubscribeToEventsInternal() override {
        WidgetWithStates<T>::UnSubscribeToEventsInternal();
        UnSubscribeButton();
    }

private:
    IQuestRotatingRewardUIModel& Reward() const final { return *this->_model; }
};

/// The icon and the amount that every look of a slot has.
class QuestRotatingRewardFace {
public:
    static void Describe(Type<QuestRotatingRewardFace>& type);

protected:
    void ShowReward(const IQuestRotatingRewardUIModel& reward);

    Ref<Image> _rewardImage;
    Ref<Label> _rewardAmountLabel;
};

template <class T>
class QuestRotatingRewardBaseState : public StateWidget<T>, public QuestRotatingRewardFace {
public:
    void Refresh() override { ShowReward(*this->_model); }
};

} // namespace game
