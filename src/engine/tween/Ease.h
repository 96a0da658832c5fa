#pragma once

#include "engine/core/Enum.h"

namespace engine {

/// How a change is paced. `In` starts slowly, `Out` ends slowly; a flash goes to the end and back again.
// clang-format off
enum class Ease {
    Linear,
    InSine, OutSine, InOutSine,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InQuart, OutQuart, InOutQuart,
    InQuint, OutQuint, InOutQuint,
    InExpo, OutExpo, InOutExpo,
    InCirc, OutCirc, InOutCirc,
    InElastic, OutElastic, InOutElastic,
    InBack, OutBack, InOutBack,
    InBounce, OutBounce, InOutBounce,
    InFlash, OutFlash, InOutFlash, Flash,
};
// clang-format on
ENUM_NAMES(Ease, Linear, InSine, OutSine, InOutSine, InQuad, OutQuad, InOutQuad, InCubic, OutCubic, InOutCubic, InQuart,
           OutQuart, InOutQuart, InQuint, OutQuint, InOutQuint, InExpo, OutExpo, InOutExpo, InCirc, OutCirc, InOutCirc,
           InElastic, OutElastic, InOutElastic, InBack, OutBack, InOutBack, InBounce, OutBounce, InOutBounce, InFlash,
           OutFlash, InOutFlash, Flash);

/// Makes a `Back` ease swing a tenth past its end.
inline constexpr float DefaultOvershoot = 1.70158f;

/// How far the change has come at `time`, from 0 to 1. `overshoot` is the swing of a `Back` ease, and for a flash the
/// number of legs: 2 goes there and back.
float Eased(Ease ease, float time, float overshoot = DefaultOvershoot);

} // namespace engine
