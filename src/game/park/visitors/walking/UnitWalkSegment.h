#pragma once

#include "game/Game.h"

namespace game {

/// One timed piece of a walk: a straight line, or a curve round a corner. Times are seconds of the walk clock.
struct UnitWalkSegment {
    static UnitWalkSegment Straight(double startTime, Vec3 from, Vec3 to, double duration) {
        return {.inUse = true,
                .StartTime = startTime,
                .Start = from,
                .Direction = Normalized(to - from),
                .End = to,
                .EndTime = startTime + duration,
                .MaxTimeToReachEnd = duration,
                .Displacement = to - from};
    }

    /// The point of the quadratic curve from `a` to `b` round `pivot`.
    static Vec3 CurvePosition(Vec3 a, Vec3 b, Vec3 pivot, float progress) {
        const float rest = 1 - progress;
        return a * (rest * rest) + pivot * (2 * progress * rest) + b * (progress * progress);
    }

    /// Where the unit is at that moment of the walk clock.
    Vec3 PositionAt(double time) const {
        if (time < StartTime || !(MaxTimeToReachEnd > 0)) {
            return Start;
        }
        if (time > EndTime) {
            return End;
        }
        const float progress = ProgressAt(time);
        return isCurve ? CurvePosition(Start, End, curvePivotPoint, progress) : Start + Displacement * progress;
    }

    float ProgressAt(double time) const {
        return static_cast<float>(time - StartTime) / static_cast<float>(MaxTimeToReachEnd);
    }

    bool inUse = false;
    bool isCurve = false;
    double StartTime = 0;
    Vec3 Start{};
    Vec3 Direction{};
    Vec3 End{};
    Vec3 curvePivotPoint{};
    double EndTime = 0;
    double MaxTimeToReachEnd = 0; ///< Goes by the straight distance, for a curve too.
    Vec3 Displacement{};
};

} // namespace game
