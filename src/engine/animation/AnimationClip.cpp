/*
 * Reads clips from XML and answers what a track's value is at a given time. LoadClip takes an
 * address to a clip file or to a state of an animator controller, and the constructor turns the
 * child elements into tracks and calls. Mistakes in the content are refused while loading, so that
 * playback can rely on tracks that have keys, calls in order of time and loops longer than 0.
 * During playback KeyAt picks the key in force, and NumbersAt blends from it to the next.
 */
#include "engine/animation/AnimationClip.h"

#include "engine/animation/AnimatorController.h"
#include "engine/core/Text.h"
#include "engine/scene/Assets.h"
#include "engine/scene/Authored.h"
#include "engine/tween/Curve.h"

namespace engine {
namespace {

/// One number stands for all axes.
std::optional<Vec4> ParseNumbers(const std::string& text) {
    if (text == "true" || text == "false") {
        return Vec4(text == "true" ? 1.0f : 0.0f);
    }
    if (const std::optional<Color> color = text.starts_with('#') ? Color::Parse(text) : std::nullopt) {
        return Vec4(color->r, color->g, color->b, color->a);
    }
    // What is not one to four numbers gives nullopt, and the key then has only its text.
    const List<std::optional<float>> numbers = SplitWords(text).Select(ParseFloat);
    if (numbers.IsEmpty() || numbers.Count() > Vec4::length() || numbers.Contains(std::nullopt)) {
        return std::nullopt;
    }
    // A single number fills all four axes, so "2" becomes (2, 2, 2, 2). With more than one the
    // rest stay 0, so "1 2" becomes (1, 2, 0, 0).
    Vec4 vector(numbers.Count() == 1 ? *numbers.First() : 0);
    for (int axis = 0; axis < numbers.Count(); ++axis) {
        vector[axis] = *numbers[axis];
    }
    return vector;
}

/// Takes an ending such as ".y" or ".a" off a field's name.
int TakeAxis(std::string& field) {
    // The letters stand in two groups of four, so the position modulo 4 is the axis: "g" is at 5
    // and gives 1, just like "y". "position.y" becomes "position" with axis 1.
    constexpr std::string_view AxisNames = "xyzwrgba";
    if (field.size() < 3 || field[field.size() - 2] != '.' || AxisNames.find(field.back()) == AxisNames.npos) {
        return AnimationClip::Track::AllAxes;
    }
    const int axis = static_cast<int>(AxisNames.find(field.back())) % Vec4::length();
    field.resize(field.size() - 2);
    return axis;
}

AnimationClip::Track ReadTrack(const XmlElement& element) {
    AllowAttributes(element, "path field keys ease relative optional");
    AnimationClip::Track track;
    track.place = element.place;
    track.path = element.GetOr("path");
    track.field = RequiredAttribute(element, "field");
    // Shortens track.field in place, so the field must have been read before.
    track.axis = TakeAxis(track.field);
    track.isRelative = AttributeOr(element, "relative", false);
    track.isOptional = AttributeOr(element, "optional", false);

    const Ease ease = AttributeOr(element, "ease", Ease::Linear);
    // A key's own ease goes before the track's, which is linear unless it says otherwise.
    for (const WrittenKey& key : WithPlace(element.place, [&] { return ParseKeys(element.GetOr("keys")); })) {
        track.keys.Add({key.time, key.value, ParseNumbers(key.value), key.ease.value_or(ease)});
    }
    // The constructor takes the last key and KeyAt returns a reference to one, so a track without
    // keys must not get through.
    if (track.keys.IsEmpty()) {
        throw ContentError(element.place, "a track needs keys");
    }
    return track;
}

AnimationClip::Call ReadCall(const XmlElement& element) {
    AllowAttributes(element, "at call argument");
    // Asked for only to refuse an event without a time, which the default below would put at 0.
    RequiredAttribute(element, "at");
    const std::string* argument = element.Find("argument");
    return {AttributeOr(element, "at", 0.0f), RequiredAttribute(element, "call"), argument ? Json(*argument) : Json(),
            element.place};
}

// A file at the full address goes first. Otherwise the part after the last slash is a state:
// "ui/Hero/Run" is the clip of the state "Run" in the controller "ui/Hero".
Ref<Object> LoadClip(const std::string& address) {
    const size_t slash = address.rfind('/');
    if (slash != std::string::npos && !Content::Find("animations", address, ".xml")) {
        return Assets::Load<AnimatorController>(address.substr(0, slash))->ClipOf(address.substr(slash + 1));
    }
    const XmlElement root = ReadAuthored("animations", address);
    if (root.tag != "Clip") {
        throw ContentError(root.place, "a <Clip> was asked for");
    }
    AllowAttributes(root, "length loop");
    // The constructor passes over tags that it does not know, so a misspelt one has to be caught
    // here.
    for (const XmlElement& child : root.children) {
        if (child.tag != "Track" && child.tag != "Event") {
            RefuseElement(child);
        }
    }
    return New<AnimationClip>(Split(address, '/').Last(), root);
}

} // namespace

DESCRIBE(AnimationClip) {
    type.LoadWith(LoadClip);
}

AnimationClip::AnimationClip(std::string name, const XmlElement& element) : _name(std::move(name)) {
    float lastKeyTime = 0;
    for (const XmlElement& child : element.children) {
        if (child.tag == "Track") {
            lastKeyTime = std::max(lastKeyTime, _tracks.Add(ReadTrack(child)).keys.Last().time);
        } else if (child.tag == "Event") {
            lastKeyTime = std::max(lastKeyTime, _calls.Add(ReadCall(child)).time);
        }
    }
    // PlaySpan makes the calls of a loop in the order of this list, whereas the events may be
    // written in any order.
    _calls.SortBy([](const Call& call) { return call.time; });
    // Without a length the clip ends with its last key or event: keys up to 1.5 and an event at 2
    // give 2 seconds.
    _length = AttributeOr(element, "length", lastKeyTime);
    // A clip of length 0 does not loop whatever it says, because PlaySpan divides by the length of
    // looping clips.
    _isLooping = AttributeOr(element, "loop", false) && _length > 0;
    if (_length < lastKeyTime) {
        throw ContentError(element.place, "the clip ends before its last key or event");
    }
}

// Gives the last key that is not later than the time, or the first key if the time lies before it.
// Of keys at the same time the last one counts, which allows a value to jump. The times must not
// decrease along the list.
const AnimationClip::Key& AnimationClip::Track::KeyAt(float time) const {
    int index = 0;
    while (index + 1 < keys.Count() && keys[index + 1].time <= time) {
        ++index;
    }
    return keys[index];
}

// Only for tracks whose keys have numbers, as these are read without a check. The ease is that of
// the key ahead: from 0 at 0 seconds to 10 at 2 seconds, a linear ease gives 2.5 at 0.5 seconds.
Vec4 AnimationClip::Track::NumbersAt(float time) const {
    const Key& from = KeyAt(time);
    // Holds the value before the first key and after the last. Past this point the time lies
    // strictly between two keys, so the division below is never by 0.
    if (&from == &keys.Last() || time <= from.time) {
        return *from.numbers;
    }
    const Key& to = *std::next(&from);
    return LerpUnclamped(*from.numbers, *to.numbers, Eased(to.ease, (time - from.time) / (to.time - from.time)));
}

} // namespace engine
