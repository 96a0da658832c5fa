#pragma once

#include <glm/geometric.hpp>
#include <glm/gtc/quaternion.hpp>
#include <glm/mat4x4.hpp>
#include <glm/vec2.hpp>
#include <glm/vec3.hpp>
#include <glm/vec4.hpp>

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

// Space is left-handed: x runs right, y up and z forward. Angles are in degrees.
// A vector has no value until it is given one: write `Vec3 offset{};`.
namespace engine {

using Vec2 = glm::vec2;
using Vec3 = glm::vec3;
using Vec4 = glm::vec4;
using Quat = glm::quat;
using Mat4 = glm::mat4;

inline constexpr float Pi = 3.14159265358979f;
inline constexpr float RadiansPerDegree = Pi / 180;
inline const Quat NoRotation{1, 0, 0, 0};

/// Rounds halves to the even neighbour.
float Round(float value);
double Round(double value);

/// Real to integer, cutting off the fraction. Out of range gives the nearest limit, and NaN gives 0.
int ToInt(double value);
int64_t ToInt64(double value);
int RoundToInt(double value);
int FloorToInt(double value);
int CeilToInt(double value);

/// The remainder of an integer division; throws on a zero divisor.
int Remainder(int64_t dividend, int divisor);

/// Unlike the standard one, this is defined when `low` is above `high`, and passes NaN through.
template <class T>
constexpr T Clamp(T value, std::type_identity_t<T> low, std::type_identity_t<T> high) {
    return value < low ? low : value > high ? high : value;
}
constexpr float Clamp01(float value) {
    return Clamp(value, 0, 1);
}

template <class T>
T LerpUnclamped(const T& from, const std::type_identity_t<T>& to, float amount) {
    return from + (to - from) * amount;
}
template <class T>
T Lerp(const T& from, const std::type_identity_t<T>& to, float amount) {
    return LerpUnclamped(from, to, Clamp01(amount));
}

/// Where `value` lies between the two, from 0 to 1; 0 when they are equal.
float InverseLerp(float from, float to, float value);
bool Approximately(float a, float b);

/// Wraps a value into 0 up to `length`.
float Repeat(float value, float length);
float MoveTowards(float from, float to, float maxStep);
Vec3 MoveTowards(Vec3 from, Vec3 to, float maxStep);

/// The direction of a vector, or zero for one too short to have any.
Vec2 Normalized(Vec2 vector);
Vec3 Normalized(Vec3 vector);

/// A rotation about z, then x, then y.
Quat FromEuler(Vec3 degrees);
Vec3 ToEuler(Quat rotation);
Quat AngleAxis(float degrees, Vec3 axis);

/// The rotation that turns z towards `forward`; none for a zero vector.
Quat LookRotation(Vec3 forward, Vec3 up = {0, 1, 0});

/// A colour with channels from 0 to 1.
struct Color {
    float r = 1;
    float g = 1;
    float b = 1;
    float a = 1;

    /// From 0xRRGGBB.
    static constexpr Color Rgb(uint32_t rgb) {
        return {(rgb >> 16 & 255) / 255.0f, (rgb >> 8 & 255) / 255.0f, (rgb & 255) / 255.0f};
    }

    /// From "#RGB", "#RRGGBB" or "#RRGGBBAA".
    static std::optional<Color> Parse(std::string_view text);

    /// As "RRGGBBAA".
    std::string ToHex() const;

    constexpr Color WithAlpha(float alpha) const { return {r, g, b, alpha}; }
    constexpr Color operator+(Color o) const { return {r + o.r, g + o.g, b + o.b, a + o.a}; }
    constexpr Color operator-(Color o) const { return {r - o.r, g - o.g, b - o.b, a - o.a}; }
    constexpr Color operator*(Color o) const { return {r * o.r, g * o.g, b * o.b, a * o.a}; }
    constexpr Color operator*(float factor) const { return {r * factor, g * factor, b * factor, a * factor}; }
    bool operator==(const Color&) const = default;
};

/// A rectangle by its lower left corner and its size.
struct Rect {
    float x = 0;
    float y = 0;
    float width = 0;
    float height = 0;

    static Rect Between(Vec2 min, Vec2 max) { return {min.x, min.y, max.x - min.x, max.y - min.y}; }

    Vec2 Min() const { return {x, y}; }
    Vec2 Max() const { return {x + width, y + height}; }
    Vec2 Size() const { return {width, height}; }
    Vec2 Center() const { return {x + width / 2, y + height / 2}; }
    bool Contains(Vec2 point) const {
        return point.x >= x && point.y >= y && point.x < x + width && point.y < y + height;
    }
    bool operator==(const Rect&) const = default;
};

/// A box along the axes.
struct Bounds {
    Vec3 min{};
    Vec3 max{};

    Vec3 Center() const { return (min + max) / 2.0f; }
    Vec3 Size() const { return max - min; }
    bool Contains(Vec3 point) const;
    void Encapsulate(Vec3 point);
};

struct Ray {
    Vec3 origin{};
    Vec3 direction{0, 0, 1};

    Vec3 PointAt(float distance) const { return origin + direction * distance; }
};

} // namespace engine
