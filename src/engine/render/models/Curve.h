#pragma once

#include "engine/core/Math.h"

#include <vector>

namespace engine::models {

/// A line through space that knows which way is up: the spine of a pipe, a fence or a roller coaster.
class Curve {
public:
    struct Station {
        Vec3 position{0};
        Vec3 forward{0, 0, 1};
        Vec3 up{0, 1, 0};
        float distance = 0; ///< From the start, along the curve.

        Vec3 Right() const { return glm::cross(up, forward); }
        Mat4 Placement() const;
    };

    /// Needs two different points. A closed curve returns to its first point by itself.
    Curve(std::vector<Vec3> points, bool isClosed);

    bool IsClosed() const { return _isClosed; }
    float Length() const { return _stations.back().distance; }

    /// One for each point; a closed curve repeats the first at its end.
    const std::vector<Station>& Stations() const { return _stations; }

    /// Distances beyond the ends wrap around a closed curve, and stop at the ends of an open one.
    Station At(float distance) const;

private:
    void KeepUpright();
    void RollThroughLoops();

    std::vector<Station> _stations;
    bool _isClosed;
};

/// A flowing line through the points, with `steps` pieces between each two.
std::vector<Vec3> Smoothed(const std::vector<Vec3>& points, int steps, bool isClosed);

/// Replaces each corner by a bend of `steps` pieces that starts `radius` before it.
std::vector<Vec3> WithRoundCorners(const std::vector<Vec3>& points, float radius, int steps, bool isClosed);

} // namespace engine::models
