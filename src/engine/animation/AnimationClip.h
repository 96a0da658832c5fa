#pragma once

#include "engine/core/Type.h"
#include "engine/tween/Ease.h"

namespace engine {

struct XmlElement;

/// Keyframes for the nodes at and below whatever plays it, and calls at given times. Its address is a file in
/// content/animations, or "File/State" for the clip of an animator's state.
class AnimationClip : public virtual Object {
public:
    struct Key {
        float time = 0;
        std::string text;
        std::optional<Vec4> numbers; ///< When the text is a number, a vector, a colour or a truth value.
        Ease ease = Ease::Linear;    ///< Of the way to this key.
    };

    /// The keys of one field of one node.
    struct Track {
        static constexpr int AllAxes = -1;

        const Key& KeyAt(float time) const;
        Vec4 NumbersAt(float time) const;

        std::string path;
        std::string field;
        int axis = AllAxes;
        bool isRelative = false; ///< Added to the value that the field had before it was animated.
        bool isOptional = false; ///< The node may be missing.
        List<Key> keys;
        std::string place;
    };

    /// A call of a described method on the components beside the player.
    struct Call {
        float time = 0;
        std::string method;
        Json argument;
        std::string place;
    };

    static void Describe(Type<AnimationClip>& type);

    /// Reads an element's `length` and `loop`, and its tracks and events.
    AnimationClip(std::string name, const XmlElement& element);

    const std::string& Name() const { return _name; }

    /// In seconds.
    float Length() const { return _length; }
    bool IsLooping() const { return _isLooping; }
    const List<Track>& Tracks() const { return _tracks; }
    const List<Call>& Calls() const { return _calls; }

private:
    std::string _name;
    float _length = 0;
    bool _isLooping = false;
    List<Track> _tracks;
    List<Call> _calls;
};

} // namespace engine
