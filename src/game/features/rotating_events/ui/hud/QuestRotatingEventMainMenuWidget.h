/*
 * Puts an interface between the card and the running event, so the widget reads plain values and
 * doesn't touch the controller. The model forwards progress, rewards and time to that controller,
 * and takes the ride's name and picture and the quest count from the UI service. The card stays
 * hidden until Show() supplies a model, and Hide() just switches its node off.
 */
#pragma once

#include "game/features/rotating_events/ui/RotatingEventUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
class Slider;
} // namespace engine

namespace game {

class GalvoraButton;
class GalvoraUISystem;
class ParallaxEffect;
class ShineParticleUIEffect;

/// The way to an event's next goal, and what waits to be claimed.
class IQuestRotatingEventMainMenuWidgetUIModel : public virtual Object {
public:
    virtual std::string RideName() const = 0;
    // May be negative; the widget clamps it before display.
    virtual int TimeLeft() const = 0;
    virtual Ref<Sprite> RideSprite() const = 0;
    virtual bool HasUnclaimedRewards() const = 0;
    virtual double CurrentProgress() const = 0;
    virtual double NextGoal() const = 0;
    // Goes to the slider unscaled, so it has to lie in the range the slider expects.
    virtual float CurrentStepPercentage() const = 0;
    // Counts finished quests that still wait to be claimed, so claiming them brings it down again.
    virtual int TaskCompletedCount() const = 0;

    /// Nothing is left to win, claim or buy.
    virtual bool IsCompleted() const = 0;
};

/// That of the running event.
class QuestRotatingEventMainMenuWidgetUIModel : public IQuestRotatingEventMainMenuWidgetUIModel,
                                                public RotatingEventUIModel {
public:
    // The controller is kept for the model's whole life and isn't looked up again. Another event's
    // controller needs another model.
    explicit QuestRotatingEventMainMenuWidgetUIModel(const Ref<RotatingEventBaseController>& controller)
        : _controller(controller) {}

    std::string RideName() const override { return _uiService->GetRideName(CurrentRideId()); }
    int TimeLeft() const override { return _controller->timeToFinish(); }
    Ref<Sprite> RideSprite() const override;
    bool HasUnclaimedRewards() const override { return _controller->Rewards->HasUnclaimedRewards(); }
    double CurrentProgress() const override { return _controller->Progress->CurrentProgress(); }
    double NextGoal() const override { return _controller->Progress->NextGoal(); }
    float CurrentStepPercentage() const override { return _controller->Progress->CurrentStepPercentage(); }
    int TaskCompletedCount() const override { return _uiService->UnclaimedQuestsAmount(); }
    bool IsCompleted() const override;

private:
    // Used by the methods without a check, so it must not be null.
    Ref<RotatingEventBaseController> _controller;
};

/// The older card of the HUD on the event's island. It opens the progress menu on either page.
class QuestRotatingEventMainMenuWidget : public BaseWidgetOf<IQuestRotatingEventMainMenuWidgetUIModel> {
public:
    static void Describe(Type<QuestRotatingEventMainMenuWidget>& type);

    void Show();
    // The model and the button handlers stay in place; Show() asks for a model again.
    void Hide() { GetNode().SetActive(false); }

protected:
    void InitializeInternal() override { Hide(); }
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override;

private:
    Inject<IQuestRelatedRotatingEventUIService> _uiService;
    Inject<GalvoraUISystem> _uiSystem;
    Ref<Label> _rideNameLabel;
    Ref<Image> _rideIcon;
    Ref<Label> _timeLeftLabel;
    Ref<ParallaxEffect> _backgroundPattern;
    Ref<ShineParticleUIEffect> _shineFx;
    Ref<Slider> _progressBar;
    // Holds the progress reached so far as a whole number, not the index of a step; the next label
    // holds the goal to reach.
    Ref<Label> _currentRewardsStep;
    Ref<Label> _nextRewardsStep;
    Ref<GalvoraButton> _rewardsButton;
    Ref<GalvoraButton> _tasksButton;
    // This node and the claim node form a pair switched by whether rewards wait to be claimed.
    Ref<Node> _inProgressState;
    Ref<Node> _claimState;
    // This node and the complete node form a second pair, switched by the number of quests to
    // claim, independently of the first.
    Ref<Node> _regularState;
    Ref<Node> _completeState;
    // Takes the place of both buttons once the event is completed.
    Ref<Node> _eventCompletedTab;
    Ref<Label> _completedTasks;
};

} // namespace game
