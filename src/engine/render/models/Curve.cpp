/*
 * Builds curves as stations with a position, a direction, an up vector and the distance travelled,
 * and interpolates between them. The constructor drops repeated points, sets directions and
 * distances, and then the up vectors, which depend on the directions. Smoothed() and
 * WithRoundCorners() work on bare points, so they can prepare the input of a curve.
 */
#include "engine/render/models/Curve.h"

#include "engine/render/Geometry.h"

namespace engine::models {
namespace {

constexpr Vec3 Sky{0, 1, 0};
constexpr float SamePointDistance = 1e-4f;
constexpr float SteepestUprightClimb = 0.94f; ///< The sine of 70 degrees.

// Two equal points in a row would make a piece of no length, and Curve::At() divides by that
// length. A closed line may also repeat its first point at the end, which is dropped because
// closing is implied.
void DropRepeats(std::vector<Vec3>& points, bool isClosed) {
    auto isSame = [](Vec3 a, Vec3 b) { return glm::distance(a, b) < SamePointDistance; };
    points.erase(std::unique(points.begin(), points.end(), isSame), points.end());
    if (isClosed && points.size() > 1 && isSame(points.front(), points.back())) {
        points.pop_back();
    }
}

Vec3 PointAt(const std::vector<Vec3>& points, int index, bool isClosed) {
    int count = static_cast<int>(points.size());
    // Around a closed line, -1 means the last point. One count is added, so the index may not go
    // below minus the count. On an open line the ends stand in for their missing neighbours.
    return points[isClosed ? (index + count) % count : std::clamp(index, 0, count - 1)];
}

Vec3 Perpendicular(Vec3 wish, Vec3 forward) {
    // Takes out the part of `wish` that runs along `forward`. If the two are parallel nothing is
    // left, and the fallback is used.
    return DirectionOr(wish - forward * glm::dot(wish, forward), Vec3(0, 0, -1));
}

} // namespace

Mat4 Curve::Station::Placement() const {
    return Mat4(Vec4(Right(), 0), Vec4(up, 0), Vec4(forward, 0), Vec4(position, 1));
}

Curve::Curve(std::vector<Vec3> points, bool isClosed) : _isClosed(isClosed) {
    DropRepeats(points, isClosed);
    if (points.size() < 2) {
        throw std::invalid_argument("a line needs two different points");
    }

    // A closed curve gets a further station at its first point, so Length() includes the way back:
    // a square of side 1 has 5 stations and length 4.
    int count = static_cast<int>(points.size()) + (isClosed ? 1 : 0);
    float distance = 0;
    for (int i = 0; i < count; ++i) {
        Vec3 point = PointAt(points, i, isClosed);
        Vec3 arriving = DirectionOr(point - PointAt(points, i - 1, isClosed), Vec3(0));
        Vec3 toNext = PointAt(points, i + 1, isClosed) - point;
        // The direction halves the angle between the pieces on either side. At an open end one of
        // them is zero and the other decides; in a full reversal they cancel and the arriving one
        // is kept.
        _stations.push_back({point, DirectionOr(arriving + DirectionOr(toNext, Vec3(0)), arriving), Sky, distance});
        distance += glm::length(toNext);
    }

    auto isSteep = [](const Station& station) { return std::abs(station.forward.y) > SteepestUprightClimb; };
    // Comes first even for loops, because RollThroughLoops() starts from the first station's up
    // vector.
    KeepUpright();
    if (std::ranges::any_of(_stations, isSteep)) {
        RollThroughLoops();
    }
}

Curve::Station Curve::At(float distance) const {
    // On a closed curve of length 10, -3 becomes -3 - 10 * floor(-0.3) = 7.
    distance = _isClosed ? distance - Length() * std::floor(distance / Length()) : std::clamp(distance, 0.0f, Length());
    // The first and last stations are left out of the search, so `to` has a station before it even
    // at the very end. With distances 0, 4, 10, a request for 7 lies between 4 and 10 at share
    // 0.5.
    auto to = std::ranges::upper_bound(_stations.begin() + 1, _stations.end() - 1, distance, {}, &Station::distance);
    auto from = to - 1;
    float share = (distance - from->distance) / (to->distance - from->distance);
    Vec3 forward = DirectionOr(glm::mix(from->forward, to->forward, share), from->forward);
    // Mixed vectors are no longer at right angles, so up is straightened against the new
    // direction.
    Vec3 up = Perpendicular(glm::mix(from->up, to->up, share), forward);
    return {glm::mix(from->position, to->position, share), forward, up, distance};
}

void Curve::KeepUpright() {
    for (Station& station : _stations) {
        station.up = Perpendicular(Sky, station.forward);
    }
}

void Curve::RollThroughLoops() {
    for (size_t i = 1; i < _stations.size(); ++i) {
        // Carries up from station to station. Aiming at the sky instead would flip it where the
        // track goes over the top of a loop.
        _stations[i].up = Perpendicular(_stations[i - 1].up, _stations[i].forward);
    }
    if (!_isClosed) {
        return;
    }

    // Carrying "up" around a closed curve leaves a twist, which is spread thinly over the whole length.
    const Station& last = _stations.back();
    // The last station has the first one's place and direction, so their up vectors differ by a
    // turn around `forward`, and this is its signed angle.
    float twist = std::atan2(glm::dot(_stations.front().up, last.Right()), glm::dot(_stations.front().up, last.up));
    for (Station& station : _stations) {
        // Grows from 0 at the start to the full twist at the end, where up meets that of the first
        // station again.
        float angle = twist * station.distance / Length();
        station.up = station.up * std::cos(angle) + station.Right() * std::sin(angle);
    }
}

std::vector<Vec3> Smoothed(const std::vector<Vec3>& points, int steps, bool isClosed) {
    std::vector<Vec3> result;
    int spans = static_cast<int>(points.size()) - (isClosed ? 0 : 1);
    for (int i = 0; i < spans; ++i) {
        Vec3 from = points[i];
        Vec3 to = PointAt(points, i + 1, isClosed);
        // The cubic's inner control points lie a third of the tangent away, and the tangent is
        // half the way between the neighbours, hence the sixth. For points at -6, 0, 6, 12 the
        // span from 0 to 6 gets 2 and 4, an even pace.
        Vec3 leaving = from + (to - PointAt(points, i - 1, isClosed)) / 6.0f;
        Vec3 arriving = to - (PointAt(points, i + 2, isClosed) - from) / 6.0f;
        // Stops short of `to`, which the next span adds as its start; the last point of an open
        // line is added after the loop.
        for (int step = 0; step < steps; ++step) {
            float t = static_cast<float>(step) / steps;
            float s = 1 - t;
            result.push_back(from * (s * s * s) + leaving * (3 * s * s * t) + arriving * (3 * s * t * t) +
                             to * (t * t * t));
        }
    }
    if (!isClosed && !points.empty()) {
        result.push_back(points.back());
    }
    return result;
}

std::vector<Vec3> WithRoundCorners(const std::vector<Vec3>& points, float radius, int steps, bool isClosed) {
    std::vector<Vec3> result;
    int count = static_cast<int>(points.size());
    for (int i = 0; i < count; ++i) {
        Vec3 corner = points[i];
        if (!isClosed && (i == 0 || i == count - 1)) {
            result.push_back(corner);
            continue;
        }
        Vec3 back = PointAt(points, i - 1, isClosed) - corner;
        Vec3 ahead = PointAt(points, i + 1, isClosed) - corner;
        // Taking at most half of either side keeps the bends of neighbouring corners from
        // overlapping.
        float reach = std::min({radius, glm::length(back) / 2, glm::length(ahead) / 2});
        Vec3 start = corner + DirectionOr(back, Vec3(0)) * reach;
        Vec3 end = corner + DirectionOr(ahead, Vec3(0)) * reach;

        // With this weight on the corner, the bend of a right angle is a true quarter circle.
        constexpr float CornerWeight = 1.41421f;
        for (int step = 0; step <= steps; ++step) {
            float t = static_cast<float>(step) / steps;
            Vec3 weights((1 - t) * (1 - t), CornerWeight * t * (1 - t), t * t);
            // The matrix columns are the three control points, so the product is their weighted
            // sum; dividing by the total makes it an average.
            result.push_back(glm::mat3(start, corner, end) * weights / (weights.x + weights.y + weights.z));
        }
    }
    // Bends that take up half a side each meet in the same point, which would otherwise appear
    // twice.
    DropRepeats(result, isClosed);
    return result;
}

} // namespace engine::models
