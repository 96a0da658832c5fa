#pragma once

#include "engine/core/Math.h"
#include "engine/tween/Tween.h"

namespace engine {

class CanvasGroup;
class Graphic;
class LayoutElement;
class Material;
class Node;
class RectTransform;

/// Any value that can be tweened, as up to four numbers.
using TweenValue = glm::dvec4;

template <class T>
TweenValue ToTweenValue(const T& value) {
    if constexpr (std::is_arithmetic_v<T>) {
        return {value, 0, 0, 0};
    } else if constexpr (std::is_same_v<T, Vec2>) {
        return {value, 0, 0};
    } else if constexpr (std::is_same_v<T, Vec3>) {
        return {value, 0};
    } else if constexpr (std::is_same_v<T, Color>) {
        return {value.r, value.g, value.b, value.a};
    } else {
        return TweenValue(value);
    }
}

template <class T>
T FromTweenValue(const TweenValue& value) {
    if constexpr (std::is_same_v<T, int>) {
        return RoundToInt(value.x);
    } else if constexpr (std::is_same_v<T, int64_t>) {
        return ToInt64(Round(value.x));
    } else if constexpr (std::is_floating_point_v<T>) {
        return static_cast<T>(value.x);
    } else if constexpr (std::is_same_v<T, Color>) {
        const Vec4 channels(value);
        return {channels.r, channels.g, channels.b, channels.a};
    } else {
        return T(value);
    }
}

/// Makes the tweens of single values, and gives orders to all tweens of an id or a target.
/// The first argument of each maker is the tween's target.
class Tweens {
public:
    /// Any number, vector or colour. The lambdas may capture the target: they are not called once it is gone.
    template <class Getter, class Setter, class T = std::decay_t<std::invoke_result_t<Getter>>>
    static Tween To(const Object& target, Getter get, Setter set, std::type_identity_t<T> end, float seconds) {
        return Make(
            target, [get] { return ToTweenValue<T>(get()); },
            [set](const TweenValue& value) { set(FromTweenValue<T>(value)); }, ToTweenValue(end), seconds);
    }

    /// The same from a given start: `Tweens::Between(*this, 0.0, gems, 1, [this](double shown) { ... })`.
    template <class T, class Setter>
    static Tween Between(const Object& target, T start, std::type_identity_t<T> end, float seconds, Setter set) {
        return To(
            target, [start] { return start; }, set, end, seconds);
    }

    /// A call after some time.
    static Tween After(float seconds, const Action<>& callback);

    // Nodes.

    static Tween Move(Node& node, Vec3 position, float seconds);
    static Tween MoveX(Node& node, float x, float seconds);
    static Tween MoveY(Node& node, float y, float seconds);
    static Tween LocalMove(Node& node, Vec3 position, float seconds);
    static Tween LocalMoveX(Node& node, float x, float seconds);
    static Tween LocalMoveY(Node& node, float y, float seconds);
    static Tween Scale(Node& node, Vec3 scale, float seconds);
    static Tween Scale(Node& node, float scale, float seconds);

    /// These turn the shortest way.
    static Tween Rotate(Node& node, Quat rotation, float seconds);
    static Tween Rotate(Node& node, Vec3 degrees, float seconds);

    /// Turns about its own axes by any angle, also by several turns.
    static Tween Spin(Node& node, Vec3 byDegrees, float seconds);

    /// Hops to a place in `jumps` arcs of the given height.
    static Tween Jump(Node& node, Vec3 position, float height, int jumps, float seconds);
    static Tween LocalJump(Node& node, Vec3 position, float height, int jumps, float seconds);

    /// Goes through the points at an even speed, from where it stands.
    static Tween Path(Node& node, List<Vec3> points, float seconds);

    /// Springs out by `punch` and swings to rest. `vibrato` is swings a second, and `elasticity` (0 to 1) is how far
    /// it swings to the other side.
    static Tween PunchPosition(Node& node, Vec3 punch, float seconds, int vibrato = 10, float elasticity = 1);
    static Tween PunchScale(Node& node, Vec3 punch, float seconds, int vibrato = 10, float elasticity = 1);

    /// Trembles at random by up to `strength`, ever less, and ends where it began.
    static Tween ShakePosition(Node& node, Vec3 strength, float seconds, int vibrato = 10);

    // Menus.

    static Tween AnchoredMove(RectTransform& rect, Vec2 position, float seconds);
    static Tween AnchoredMoveX(RectTransform& rect, float x, float seconds);
    static Tween AnchoredMoveY(RectTransform& rect, float y, float seconds);
    static Tween SizeDelta(RectTransform& rect, Vec2 size, float seconds);
    static Tween PreferredSize(LayoutElement& element, Vec2 size, float seconds);
    static Tween Fade(CanvasGroup& group, float alpha, float seconds);
    static Tween Fade(Graphic& graphic, float alpha, float seconds);
    static Tween Tint(Graphic& graphic, Color color, float seconds);

    // Meshes.

    static Tween Property(Material& material, const std::string& name, float value, float seconds);

    /// Picks the tweens that have an id, or those that have a target.
    struct Key {
        Key(std::string id) : id(std::move(id)) {}
        Key(const char* id) : id(id) {}
        Key(const Object& target) : target(&target) {}

        std::string id;
        const Object* target = nullptr;
    };

    /// The active ones that are not part of a sequence, oldest first.
    static List<Tween> Find(const Key& key);
    static bool IsTweening(const Key& key);
    static void Pause(const Key& key);
    static void Play(const Key& key);
    static void Complete(const Key& key, Callbacks callbacks = Callbacks::Skip);
    static void Kill(const Key& key);
    static void KillAll();

private:
    static Tween Make(const Object& target, std::function<TweenValue()> get, std::function<void(const TweenValue&)> set,
                      const TweenValue& end, float seconds);
};

} // namespace engine
