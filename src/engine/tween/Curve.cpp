/*
 * Samples keyed curves and turns them to and from content text. ReadJson tries a plain number,
 * then the name of an ease, then the key list that ParseKeys builds through ParseKey. Evaluate
 * relies on keys in the order of time, which ParseKeys enforces, so code that fills in keys itself
 * must keep that order too.
 */
#include "engine/tween/Curve.h"

#include "engine/core/Text.h"

namespace engine {
namespace {

WrittenKey ParseKey(const std::string& text) {
    const size_t colon = text.find(':');
    const std::optional<float> time = ParseFloat(text.substr(0, colon));
    if (colon == std::string::npos || !time) {
        throw JsonMappingError("the key \"{}\" is not of the form \"time: value\"", text);
    }
    List<std::string> words = SplitWords(text.substr(colon + 1));
    std::optional<Ease> ease;
    // A lone word stays the value even when it names an ease: "0.3: 1.2 OutQuad" gives the value
    // "1.2" and an ease, but "0.3: OutQuad" gives only a value.
    if (words.Count() > 1 && EnumInfoOf(Ease()).Names().Contains(words.Last())) {
        ease = ParseEnum<Ease>(words.TakeLast());
    }
    return {*time, Join(words, " "), ease};
}

} // namespace

float Curve::Evaluate(float time) const {
    if (keys.IsEmpty()) {
        return 0;
    }
    // The strict comparison puts time at or after `from` and before `to`, so their span is never
    // zero, and of two keys at one time the later wins. With "0: 0; 0.3: 1.2 OutQuad", time 0.15
    // is halfway, eased to 0.75, which gives 0.9.
    const int next = keys.FindIndex([time](const Key& key) { return key.time > time; });
    if (next <= 0) {
        return next == 0 ? keys.First().value : keys.Last().value;
    }
    const Key& from = keys[next - 1];
    const Key& to = keys[next];
    return LerpUnclamped(from.value, to.value, Eased(to.ease, InverseLerp(from.time, to.time, time)));
}

List<WrittenKey> ParseKeys(std::string_view text) {
    List<WrittenKey> keys;
    for (const std::string& piece : SplitWords(text, ";")) {
        WrittenKey key = ParseKey(piece);
        if (!keys.IsEmpty() && key.time < keys.Last().time) {
            throw JsonMappingError("the key \"{}\" is earlier than the one before it", piece);
        }
        keys.Add(std::move(key));
    }
    return keys;
}

Json WriteJson(const Curve& curve) {
    const auto write = [](const Curve::Key& key) {
        return fmt::format("{}: {} {}", ToText(key.time), ToText(key.value), EnumName(key.ease));
    };
    return Join(curve.keys.Select(write), "; ");
}

void ReadJson(const Json& json, Curve& curve) {
    const std::string text = json.AsText();
    if (const std::optional<float> constant = ParseFloat(text)) {
        curve = {{{0, *constant}}};
    } else if (const std::optional<Ease> ease = ParseEnum<Ease>(text)) {
        curve = Curve::Of(*ease);
    } else {
        curve.keys = ParseKeys(text).Select([](const WrittenKey& key) {
            return Curve::Key{key.time, Json(key.value).AsFloat(), key.ease.value_or(Ease::Linear)};
        });
    }
}

} // namespace engine
