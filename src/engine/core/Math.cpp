#include "engine/core/Math.h"

#include "engine/core/Error.h"

#include <charconv>
#include <cmath>
#include <limits>

namespace engine {

namespace {

constexpr float ShortestDirection = 1e-5f;

template <class Integer>
Integer Saturate(double value) {
    using Limits = std::numeric_limits<Integer>;
    if (std::isnan(value)) {
        return 0;
    }
    if (value >= static_cast<double>(Limits::max())) {
        return Limits::max();
    }
    return value <= static_cast<double>(Limits::min()) ? Limits::min() : static_cast<Integer>(value);
}

template <class Vector>
Vector DirectionOf(Vector vector) {
    const float length = glm::length(vector);
    return length > ShortestDirection ? vector / length : Vector(0);
}

void RefuseZero(int64_t divisor) {
    if (divisor == 0) {
        throw Error("Division by zero");
    }
}

} // namespace

float Round(float value) {
    return std::nearbyint(value);
}

double Round(double value) {
    return std::nearbyint(value);
}

int ToInt(double value) {
    return Saturate<int>(value);
}

int64_t ToInt64(double value) {
    return Saturate<int64_t>(value);
}

int RoundToInt(double value) {
    return ToInt(Round(value));
}

int FloorToInt(double value) {
    return ToInt(std::floor(value));
}

int CeilToInt(double value) {
    return ToInt(std::ceil(value));
}

int Remainder(int64_t dividend, int divisor) {
    RefuseZero(divisor);
    return static_cast<int>(dividend % divisor);
}

float InverseLerp(float from, float to, float value) {
    return from == to ? 0 : Clamp01((value - from) / (to - from));
}

bool Approximately(float a, float b) {
    constexpr float Smallest = std::numeric_limits<float>::denorm_min();
    return std::abs(b - a) < std::max(1e-6f * std::max(std::abs(a), std::abs(b)), 8 * Smallest);
}

float Repeat(float value, float length) {
    return Clamp(value - std::floor(value / length) * length, 0, length);
}

float MoveTowards(float from, float to, float maxStep) {
    return std::abs(to - from) <= maxStep ? to : from + std::copysign(1.0f, to - from) * maxStep;
}

Vec3 MoveTowards(Vec3 from, Vec3 to, float maxStep) {
    const float distance = glm::distance(from, to);
    return distance <= maxStep || distance == 0 ? to : from + (to - from) / distance * maxStep;
}

Vec2 Normalized(Vec2 vector) {
    return DirectionOf(vector);
}

Vec3 Normalized(Vec3 vector) {
    return DirectionOf(vector);
}

Quat FromEuler(Vec3 degrees) {
    if (degrees == Vec3(0)) {
        return NoRotation;
    }
    return AngleAxis(degrees.y, {0, 1, 0}) * AngleAxis(degrees.x, {1, 0, 0}) * AngleAxis(degrees.z, {0, 0, 1});
}

Vec3 ToEuler(Quat rotation) {
    const glm::mat3 axes = glm::mat3_cast(rotation);
    const float sinPitch = Clamp(-axes[2].y, -1, 1);
    Vec3 radians{std::asin(sinPitch), std::atan2(axes[2].x, axes[2].z), std::atan2(axes[0].y, axes[1].y)};

    // Looking straight up or down, yaw and roll are the same turn: call it yaw.
    if (std::abs(sinPitch) > 0.999999f) {
        radians.y = std::atan2(-axes[0].z, axes[0].x);
        radians.z = 0;
    }
    const auto wrap = [](float angle) { return angle < -1e-4f ? angle + 360 : std::max(angle, 0.0f); };
    const Vec3 degrees = radians / RadiansPerDegree;
    return {wrap(degrees.x), wrap(degrees.y), wrap(degrees.z)};
}

Quat AngleAxis(float degrees, Vec3 axis) {
    return glm::angleAxis(degrees * RadiansPerDegree, Normalized(axis));
}

Quat LookRotation(Vec3 forward, Vec3 up) {
    const Vec3 z = Normalized(forward);
    if (z == Vec3(0)) {
        return NoRotation;
    }
    Vec3 x = Normalized(glm::cross(up, z));
    if (x == Vec3(0)) {
        // Looking along `up` itself: any other up will do.
        const Vec3 otherUp = std::abs(z.y) > 0.9f ? Vec3(0, 0, -z.y) : Vec3(0, 1, 0);
        x = Normalized(glm::cross(otherUp, z));
    }
    return glm::quat_cast(glm::mat3(x, glm::cross(z, x), z));
}

std::optional<Color> Color::Parse(std::string_view text) {
    if (!text.starts_with('#')) {
        return std::nullopt;
    }
    std::string digits(text.substr(1));
    if (digits.size() == 3) {
        digits = {digits[0], digits[0], digits[1], digits[1], digits[2], digits[2]};
    }
    if (digits.size() == 6) {
        digits += "FF";
    }
    uint32_t rgba = 0;
    const char* end = digits.data() + digits.size();
    if (digits.size() != 8 || std::from_chars(digits.data(), end, rgba, 16).ptr != end) {
        return std::nullopt;
    }
    return Rgb(rgba >> 8).WithAlpha((rgba & 255) / 255.0f);
}

std::string Color::ToHex() const {
    const auto byte = [](float channel) { return RoundToInt(Clamp01(channel) * 255); };
    return fmt::format("{:02X}{:02X}{:02X}{:02X}", byte(r), byte(g), byte(b), byte(a));
}

bool Bounds::Contains(Vec3 point) const {
    return glm::clamp(point, min, max) == point;
}

void Bounds::Encapsulate(Vec3 point) {
    min = glm::min(min, point);
    max = glm::max(max, point);
}

} // namespace engine
