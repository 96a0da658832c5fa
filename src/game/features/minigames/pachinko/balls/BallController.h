/*
 * Declares the minigame's ball as two interfaces and the scene component that implements both. The
 * control system and the ball service work through IBallController: they initialize a ball, place
 * it, show it, drop it, tick it and finally dispose of it. IRewardTriggerElement is a separate,
 * narrower entry that takes a reward model. The current state ties the steps together, because
 * code outside the ball reads it to decide whether the ball may still be placed or can time out.
 */
#pragma once

#include "engine/physics/plane/Body2D.h"
#include "game/Game.h"

namespace engine {
class Sprite;
class SpriteRenderer;
}

namespace game {

class IControlConfigurationService;
class IControlEventsEmitter;
class IPachinkoRewardModel;
class PachinkoUseCases;

// The ball service accepts a new position in Preparing, and the control system counts a ball as
// active, or lets it time out, in Dropped. A ball in Stuck or Reward gets neither treatment.
enum class eBallStates { Preparing, Dropped, Stuck, Reward };
enum class eBallMoveDirection { Left, Right };

/// What a slot can pay.
class IRewardTriggerElement : public virtual Object {
public:
    virtual void OnRewardTrigger(const IPachinkoRewardModel& rewardModel) = 0;
};

/// A ball's look, by the initial multiplier.
class BallView : public Component {
public:
    static void Describe(Type<BallView>& type);

    void SetSprite(int multiplierIndex);

private:
    Ref<SpriteRenderer> spriteRenderer;
    Array<Ref<Sprite>> sprites;
};

/// A ball, and the points that it has gathered.
class IBallController : public virtual Object {
public:
    virtual eBallStates CurrentState() const = 0;
    // Runs after each spawn from the pool, not once per object, so a reused ball passes through it
    // again.
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    /// Its time at rest adds up over the whole drop.
    virtual void Tick(float deltaTime) = 0;
    virtual void ShowBall() = 0;
    virtual void HideBall() = 0;

    /// Back to its drop point, without points.
    virtual void ResetBall() = 0;
    // Also follows ResetBall when the control system puts a ball back into play.
    virtual void DropBall() = 0;
    virtual void SetRewardMode() = 0;
    /// Also its drop point from now on.
    virtual void SetPosition(Vec3 position) = 0;
    /// Only before the drop.
    virtual void MoveBall(eBallMoveDirection direction) = 0;
    virtual void AddPoints(int points) = 0;
    virtual int GetPoints() const = 0;
};

class BallController : public Component, public IBallController, public IRewardTriggerElement {
public:
    // Obstacles compare this with the tag of the node that they touch, and ignore a node whose tag
    // differs.
    static constexpr const char* Tag = "PachinkoBall";

    static void Describe(Type<BallController>& type);

    eBallStates CurrentState() const override { return _currentState; }
    void Initialize() override;
    void Dispose() override;
    void Tick(float deltaTime) override;
    void ShowBall() override;
    void HideBall() override;

    void ResetBall() override;
    void DropBall() override;
    void SetRewardMode() override;
    void SetPosition(Vec3 position) override;
    void MoveBall(eBallMoveDirection direction) override;
    void AddPoints(int points) override;
    int GetPoints() const override { return _accumulatedPoints; }

    void SetKinematic(bool isKinematic);
    void OnRewardTrigger(const IPachinkoRewardModel& rewardModel) override;

protected:
    void OnCreate() override;

private:
    void Halt(const Constraints2D& constraints);
    void ResetPhysicsAndPosition();

    Inject<IControlConfigurationService> _configurationService;
    Inject<IControlEventsEmitter> _eventsEmitter;
    Inject<PachinkoUseCases> _pachinkoUseCases;
    Ref<Body2D> _body;
    Vec3 _initialPosition{};
    float _initialDrag = 0;
    float _stuckTime = 0;
    float _currentStuckTime = 0;
    eBallStates _currentState = eBallStates::Preparing;
    int _accumulatedPoints = 0;
};

} // namespace game
