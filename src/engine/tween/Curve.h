#pragma once

#include "engine/core/Json.h"
#include "engine/tween/Ease.h"

namespace engine {

/// A value over time, for content fields. It is written as keys, "0: 0; 0.3: 1.2 OutQuad; 1: 1", where an ease paces
/// the way to its key; as the name of an ease, which runs from 0 to 1; or as one number.
struct Curve {
    struct Key {
        float time = 0;
        float value = 0;
        Ease ease = Ease::Linear;
    };

    static Curve Of(Ease ease) { return {{{0, 0}, {1, 1, ease}}}; }

    /// Holds its first and last values outside the keys. Without keys it is 0.
    float Evaluate(float time) const;

    List<Key> keys; ///< In the order of time.
};

Json WriteJson(const Curve& curve);
void ReadJson(const Json& json, Curve& curve);

/// A key as content writes it, before its value is understood.
struct WrittenKey {
    float time = 0;
    std::string value;
    std::optional<Ease> ease;
};

/// Splits "time: value [ease]; ...". Throws when a key is malformed or out of order.
List<WrittenKey> ParseKeys(std::string_view text);

} // namespace engine
