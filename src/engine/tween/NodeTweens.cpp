/*
 * Builds tweens that move, scale and turn nodes. A Channel pairs the getter and setter of one
 * vector, which Change or ChangeAxis hands to the tween machinery. Hops, paths, punches and shakes
 * add a course, a function that computes the shown value from start, end and progress, and set a
 * linear ease because a value tween otherwise begins with OutQuad. The lambdas capture the node by
 * reference, so it must be alive whenever they run.
 */
#include "engine/core/Time.h"
#include "engine/scene/Node.h"
#include "engine/tween/TweenService.h"

namespace engine {
namespace {

/// One of the vectors that place a node.
struct Channel {
    Vec3 (Node::*get)() const;
    void (Node::*set)(Vec3);
};

constexpr Channel WorldPosition{&Node::Position, &Node::SetPosition};
constexpr Channel LocalPosition{&Node::LocalPosition, &Node::SetLocalPosition};
constexpr Channel LocalScale{&Node::LocalScale, &Node::SetLocalScale};

enum Axis { X, Y, Z };

// With a single swing the offsets would be rest and rest, and nothing would move.
constexpr int FewestSwings = 2;

Tween Change(Node& node, Channel channel, Vec3 end, float seconds, ValueTimeline::Course course = nullptr) {
    return PerRun<TweenService>().AddValue(
        node, [&node, channel] { return ToTweenValue((node.*channel.get)()); },
        [&node, channel](const TweenValue& value) { (node.*channel.set)(Vec3(value)); }, ToTweenValue(end), seconds,
        std::move(course));
}

Tween ChangeAxis(Node& node, Channel channel, Axis axis, float end, float seconds) {
    const auto set = [&node, channel, axis](float value) {
        Vec3 vector = (node.*channel.get)();
        vector[axis] = value;
        (node.*channel.set)(vector);
    };
    return Tweens::To(
        node, [&node, channel, axis] { return (node.*channel.get)()[axis]; }, set, end, seconds);
}

TweenValue FromQuat(Quat rotation) {
    return {rotation.x, rotation.y, rotation.z, rotation.w};
}

// The vector stores w last while the quaternion's constructor takes it first, so the order changes
// here and FromQuat changes it back.
Quat ToQuat(Vec4 value) {
    return {value.w, value.x, value.y, value.z};
}

Tween Hop(Node& node, Channel channel, Vec3 end, float height, int jumps, float seconds) {
    const auto arcs = [height, jumps](const TweenValue& from, const TweenValue& to, float progress) {
        // Each arc is a parabola that is 0 at both ends and reaches `height` in its middle. With
        // two jumps, progress 0.25 gives an inArc of 0.5 and the full height; progress 1 wraps to
        // 0, so the node lands on the end.
        const float inArc = Repeat(progress * static_cast<float>(std::max(jumps, 1)), 1);
        return LerpUnclamped(Vec4(from), Vec4(to), progress) + Vec4(0, 4 * height * inArc * (1 - inArc), 0, 0);
    };
    return Change(node, channel, end, seconds, arcs).SetEase(Ease::Linear);
}

// Walks the legs by distance, so the speed is even however the points are spaced. From 0 through 1
// to 4 the length is 4; at progress 0.5, 2 is left, the first leg uses up 1, and a third of the
// second leg leads to 2. Without points it stays at the start.
Vec3 PointAlong(Vec3 start, const List<Vec3>& points, float progress) {
    float length = 0;
    Vec3 from = start;
    for (Vec3 point : points) {
        length += glm::distance(std::exchange(from, point), point);
    }
    float left = length * Clamp01(progress);
    from = start;
    for (Vec3 point : points) {
        const float leg = glm::distance(from, point);
        // The strict comparison passes over legs of no length, which would divide by zero, and
        // full progress falls through to the exact last point.
        if (left < leg && progress < 1) {
            return Lerp(from, point, left / leg);
        }
        left -= leg;
        from = point;
    }
    return from;
}

/// Swings from rest through the offsets that `offsetOf` gives, each weaker than the last, and back to rest.
template <class OffsetOf>
Tween Swing(Node& node, Channel channel, float seconds, int vibrato, OffsetOf offsetOf) {
    const int swings = std::max(ToInt(static_cast<float>(vibrato) * seconds), FewestSwings);
    // Ends up with swings + 1 entries, with rest at both ends. For four swings the weights in
    // between are 1, 0.75 and 0.5. The offsets are drawn once, here, so a random shake keeps its
    // path across frames and loops.
    List<Vec3> offsets{Vec3(0)};
    for (int swing = 0; swing < swings - 1; ++swing) {
        offsets.Add(offsetOf(swing) * (1 - static_cast<float>(swing) / static_cast<float>(swings)));
    }
    offsets.Add(Vec3(0));

    const auto course = [offsets, swings](const TweenValue& rest, const TweenValue&, float progress) {
        const float along = Clamp01(progress) * static_cast<float>(swings);
        const int swing = std::min(FloorToInt(along), swings - 1);
        const float amount = Eased(Ease::OutQuad, along - static_cast<float>(swing));
        return rest + ToTweenValue(Lerp(offsets[swing], offsets[swing + 1], amount));
    };
    return Change(node, channel, Vec3(0), seconds, course).SetEase(Ease::Linear);
}

// Odd swings go the other way, scaled by elasticity. A punch of 8 with elasticity 0.5 and four
// swings visits 8, -3 and 4 before it rests.
Tween Punch(Node& node, Channel channel, Vec3 punch, float seconds, int vibrato, float elasticity) {
    return Swing(node, channel, seconds, vibrato,
                 [=](int swing) { return swing % 2 == 0 ? punch : -punch * Clamp01(elasticity); });
}

} // namespace

Tween Tweens::Move(Node& node, Vec3 position, float seconds) {
    return Change(node, WorldPosition, position, seconds);
}

Tween Tweens::MoveX(Node& node, float x, float seconds) {
    return ChangeAxis(node, WorldPosition, X, x, seconds);
}

Tween Tweens::MoveY(Node& node, float y, float seconds) {
    return ChangeAxis(node, WorldPosition, Y, y, seconds);
}

Tween Tweens::LocalMove(Node& node, Vec3 position, float seconds) {
    return Change(node, LocalPosition, position, seconds);
}

Tween Tweens::LocalMoveX(Node& node, float x, float seconds) {
    return ChangeAxis(node, LocalPosition, X, x, seconds);
}

Tween Tweens::LocalMoveY(Node& node, float y, float seconds) {
    return ChangeAxis(node, LocalPosition, Y, y, seconds);
}

Tween Tweens::Scale(Node& node, Vec3 scale, float seconds) {
    return Change(node, LocalScale, scale, seconds);
}

Tween Tweens::Scale(Node& node, float scale, float seconds) {
    return Scale(node, Vec3(scale), seconds);
}

// Uses slerp because mixing the four components would turn unevenly. It takes the shorter way
// round, so a full turn given in degrees leaves the node where it is; Spin can make such turns.
Tween Tweens::Rotate(Node& node, Quat rotation, float seconds) {
    return PerRun<TweenService>().AddValue(
        node, [&node] { return FromQuat(node.Rotation()); },
        [&node](const TweenValue& value) { node.SetRotation(glm::normalize(ToQuat(value))); }, FromQuat(rotation),
        seconds,
        [](const TweenValue& from, const TweenValue& to, float progress) {
            return FromQuat(glm::slerp(ToQuat(from), ToQuat(to), progress));
        });
}

Tween Tweens::Rotate(Node& node, Vec3 degrees, float seconds) {
    return Rotate(node, FromEuler(degrees), seconds);
}

Tween Tweens::Spin(Node& node, Vec3 byDegrees, float seconds) {
    const auto start = std::make_shared<Quat>(NoRotation);
    // The start rotation is read when the tween asks for its start value, and the tween itself
    // counts degrees from zero, so 720 makes two whole turns. Both lambdas share the one rotation
    // through the pointer.
    const auto begin = [&node, start] {
        *start = node.LocalRotation();
        return Vec3(0);
    };
    const auto turn = [&node, start](Vec3 degrees) { node.SetLocalRotation(*start * FromEuler(degrees)); };
    return To(node, begin, turn, byDegrees, seconds);
}

Tween Tweens::Jump(Node& node, Vec3 position, float height, int jumps, float seconds) {
    return Hop(node, WorldPosition, position, height, jumps, seconds);
}

Tween Tweens::LocalJump(Node& node, Vec3 position, float height, int jumps, float seconds) {
    return Hop(node, LocalPosition, position, height, jumps, seconds);
}

Tween Tweens::Path(Node& node, List<Vec3> points, float seconds) {
    const Vec3 end = points.IsEmpty() ? node.Position() : points.Last();
    const auto course = [points](const TweenValue& start, const TweenValue&, float progress) {
        return ToTweenValue(PointAlong(Vec3(start), points, progress));
    };
    return Change(node, WorldPosition, end, seconds, course).SetEase(Ease::Linear);
}

Tween Tweens::PunchPosition(Node& node, Vec3 punch, float seconds, int vibrato, float elasticity) {
    return Punch(node, LocalPosition, punch, seconds, vibrato, elasticity);
}

Tween Tweens::PunchScale(Node& node, Vec3 punch, float seconds, int vibrato, float elasticity) {
    return Punch(node, LocalScale, punch, seconds, vibrato, elasticity);
}

Tween Tweens::ShakePosition(Node& node, Vec3 strength, float seconds, int vibrato) {
    return Swing(node, LocalPosition, seconds, vibrato, [=](int) {
        return strength * Vec3{Random::Range(-1.0f, 1.0f), Random::Range(-1.0f, 1.0f), Random::Range(-1.0f, 1.0f)};
    });
}

} // namespace engine
