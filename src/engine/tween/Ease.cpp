#include "engine/tween/Ease.h"

#include "engine/core/Math.h"

namespace engine {
namespace {

// In the order of `Ease`, where each comes as In, Out and InOut.
enum class Family { Sine, Quad, Cubic, Quart, Quint, Expo, Circ, Elastic, Back, Bounce, Flash };
enum class Side { In, Out, InOut };
constexpr int SidesPerFamily = 3;

constexpr float ElasticPeriod = 0.3f;

/// Keeps the swing of each half of an in-out ease as wide as that of a whole one.
constexpr float InOutOvershootFactor = 1.525f;

/// A ball that falls on 1 and bounces three times, each time half as long.
float Bounce(float time) {
    constexpr float FallsPerEase = 2.75f;
    const float falls = time * FallsPerEase;
    if (falls < 1) {
        return falls * falls;
    }
    const float halfWidth = falls < 2 ? 0.5f : falls < 2.5f ? 0.25f : 0.125f;
    const float fromApex = falls - (3 - 3 * halfWidth);
    return 1 - halfWidth * halfWidth + fromApex * fromApex;
}

float EaseIn(Family family, float time, float overshoot) {
    switch (family) {
    case Family::Sine:
        return 1 - std::cos(time * Pi / 2);
    case Family::Quad:
    case Family::Flash:
        return time * time;
    case Family::Cubic:
        return time * time * time;
    case Family::Quart:
        return std::pow(time, 4.0f);
    case Family::Quint:
        return std::pow(time, 5.0f);
    case Family::Expo:
        return std::exp2(10 * (time - 1));
    case Family::Circ:
        return 1 - std::sqrt(1 - time * time);
    case Family::Elastic:
        return std::exp2(10 * (time - 1)) * std::cos((time - 1) * 2 * Pi / ElasticPeriod);
    case Family::Back:
        return time * time * ((overshoot + 1) * time - overshoot);
    case Family::Bounce:
        return 1 - Bounce(1 - time);
    }
    return time;
}

/// The place on the current leg of a flash: up from 0 to 1, down again, and so on.
float FlashLeg(float time, float legs) {
    return 1 - std::abs(Repeat(time * std::max(Round(legs), 1.0f), 2) - 1);
}

} // namespace

float Eased(Ease ease, float time, float overshoot) {
    time = Clamp01(time);
    if (ease >= Ease::InFlash) {
        time = FlashLeg(time, overshoot);
    }
    if (ease == Ease::Linear || ease == Ease::Flash || time == 0 || time == 1) {
        return time;
    }

    const int index = static_cast<int>(ease) - static_cast<int>(Ease::InSine);
    const auto family = static_cast<Family>(index / SidesPerFamily);
    const auto side = static_cast<Side>(index % SidesPerFamily);
    if (side == Side::In) {
        return EaseIn(family, time, overshoot);
    }
    if (side == Side::Out) {
        return 1 - EaseIn(family, 1 - time, overshoot);
    }
    const float half = EaseIn(family, 2 * std::min(time, 1 - time), overshoot * InOutOvershootFactor) / 2;
    return time < 0.5f ? half : 1 - half;
}

} // namespace engine
