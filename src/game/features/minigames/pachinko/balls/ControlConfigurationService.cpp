/*
 * Turns the ball settings into concrete numbers for one use. Most getters pass a two-component
 * range to GetRandomValueFromVector2, so two calls can give different results, while the two time
 * limits are returned as they stand. A caller that needs the same number twice has to keep the
 * first result.
 */
#include "game/features/minigames/pachinko/balls/ControlConfigurationService.h"

namespace game {

DESCRIBE(ControlConfigurationService::Settings) {
    FIELDS(prepareBallMove, prepareBallDrag, dropBallForce, dropAngularVelocity, stuckTimer, roundMaxTime,
           dropDirection, ballMass, ballDrag, ballAngularDrag, ballGravityScale, ballFriction, ballBounciness);
}

DESCRIBE(ControlConfigurationService) {
    INJECT(_settings);
}

float ControlConfigurationService::GetRandomValueFromVector2(Vec2 range) {
    // x is the value at a draw of 0 and y the value at 1. For the range (-5, 5), a draw of 0.25
    // gives -5 + 10 * 0.25 = -2.5. Equal ends give a fixed value.
    return Lerp(range.x, range.y, Random::Value());
}

float ControlConfigurationService::GetPrepareBallMove() const {
    return GetRandomValueFromVector2(_settings->prepareBallMove);
}

float ControlConfigurationService::GetPrepareBallDrag() const {
    return GetRandomValueFromVector2(_settings->prepareBallDrag);
}

float ControlConfigurationService::GetDropBallImpulse() const {
    return GetRandomValueFromVector2(_settings->dropBallForce);
}

float ControlConfigurationService::GetStuckTime() const {
    return _settings->stuckTimer;
}

float ControlConfigurationService::GetRoundMaxTime() const {
    return _settings->roundMaxTime;
}

Vec2 ControlConfigurationService::GetDropDirection() const {
    const List<Vec2>& ends = _settings->dropDirection;
    // The two entries are the ends of a range, so any other count falls back to straight down.
    if (ends.Count() != 2) {
        return {0, -1};
    }
    // x and y are drawn separately, so the result can lie anywhere in the rectangle between the
    // two ends, not just on the line joining them. With ends (-1, -1) and (1, -0.5), draws of 0.5
    // and 0 give (0, -1). The length is not normalized.
    return {GetRandomValueFromVector2({ends[0].x, ends[1].x}), GetRandomValueFromVector2({ends[0].y, ends[1].y})};
}

float ControlConfigurationService::GetBallDropAngularVelocity() const {
    return GetRandomValueFromVector2(_settings->dropAngularVelocity);
}

float ControlConfigurationService::GetBallMass() const {
    return GetRandomValueFromVector2(_settings->ballMass);
}

float ControlConfigurationService::GetBallDrag() const {
    return GetRandomValueFromVector2(_settings->ballDrag);
}

float ControlConfigurationService::GetBallAngularDrag() const {
    return GetRandomValueFromVector2(_settings->ballAngularDrag);
}

float ControlConfigurationService::GetBallGravityScale() const {
    return GetRandomValueFromVector2(_settings->ballGravityScale);
}

float ControlConfigurationService::GetBallMaterialBounciness() const {
    return GetRandomValueFromVector2(_settings->ballBounciness);
}

float ControlConfigurationService::GetBallMaterialFriction() const {
    return GetRandomValueFromVector2(_settings->ballFriction);
}

} // namespace game
