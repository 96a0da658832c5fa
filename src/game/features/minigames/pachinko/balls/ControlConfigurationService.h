/*
 * Declares the source of the numbers that govern a ball's preparation, drop, physics and time
 * limits, along with the settings behind them. Consumers see plain floats and one direction
 * through the interface, while the ranges stay inside Settings. The service holds no drawn values,
 * so each call works from the settings alone.
 */
#pragma once

#include "game/Game.h"

namespace game {

/// How balls fall. What the settings give as a range is drawn anew each time.
class IControlConfigurationService : public virtual Object {
public:
    virtual float GetPrepareBallMove() const = 0;
    virtual float GetPrepareBallDrag() const = 0;
    virtual float GetDropBallImpulse() const = 0;
    virtual float GetStuckTime() const = 0;
    virtual float GetRoundMaxTime() const = 0;
    virtual Vec2 GetDropDirection() const = 0;
    virtual float GetBallDropAngularVelocity() const = 0;
    virtual float GetBallMass() const = 0;
    virtual float GetBallDrag() const = 0;
    virtual float GetBallAngularDrag() const = 0;
    virtual float GetBallGravityScale() const = 0;
    virtual float GetBallMaterialBounciness() const = 0;
    virtual float GetBallMaterialFriction() const = 0;
};

class ControlConfigurationService : public IControlConfigurationService {
public:
    static void Describe(Type<ControlConfigurationService>& type);

    // In the Vec2 fields other than dropDirection, x and y are the two ends of a range and not a
    // position or a direction.
    class Settings : public virtual Object {
    public:
        static void Describe(Type<Settings>& type);

        Vec2 prepareBallMove{1};
        Vec2 prepareBallDrag{1};
        // Read through GetDropBallImpulse.
        Vec2 dropBallForce{1};
        Vec2 dropAngularVelocity{-5, 5};
        float stuckTimer = 1; ///< Keep it above the time that a slot needs to pay.
        // The round timer copies this when it is initialized, so a later change does not reach a
        // timer that is already set up.
        float roundMaxTime = 30;
        // Needs exactly two entries, the ends between which a direction is drawn. Both defaults
        // are the same, so the drop goes straight down until they are changed.
        Array<Vec2> dropDirection{{0, -1}, {0, -1}};
        Vec2 ballMass{1};
        Vec2 ballDrag{0};
        Vec2 ballAngularDrag{0.05f};
        Vec2 ballGravityScale{0.5f};
        Vec2 ballFriction{0.05f};
        Vec2 ballBounciness{0.8f};
    };

    // Also works with the larger end first, because it interpolates from x to y.
    static float GetRandomValueFromVector2(Vec2 range);

    float GetPrepareBallMove() const override;
    float GetPrepareBallDrag() const override;
    float GetDropBallImpulse() const override;
    float GetStuckTime() const override;
    float GetRoundMaxTime() const override;
    Vec2 GetDropDirection() const override;
    float GetBallDropAngularVelocity() const override;
    float GetBallMass() const override;
    float GetBallDrag() const override;
    float GetBallAngularDrag() const override;
    float GetBallGravityScale() const override;
    float GetBallMaterialBounciness() const override;
    float GetBallMaterialFriction() const override;

private:
    Inject<Settings> _settings;
};

} // namespace game
