/*
 * Poses nodes and components by writing the values of a clip's tracks into their fields. `Pose`
 * finds or makes a casting for the clip, which holds a channel pointer per track in track order,
 * and lets each channel show its track at the given time. Channels belong to the puppet and are
 * shared by tracks of the same field, across clips too, so the value at rest is read once, before
 * the first change. `Restore` writes those values back. A channel's owner must be checked before
 * the channel is used, as nodes and components can go away in between.
 */
#include "engine/animation/Puppet.h"

#include "engine/core/Log.h"
#include "engine/scene/Authored.h"
#include "engine/scene/Component.h"
#include "engine/tween/Tweens.h"

namespace engine {

using Track = AnimationClip::Track;

/// One animated field of one node or component.
class PuppetChannel {
public:
    virtual ~PuppetChannel() = default;

    virtual void Show(const Track& track, float time) = 0;
    // Does nothing by default, so a text field keeps what its last key set.
    virtual void Restore() {}
    virtual bool NeedsNumbers() const { return false; }

    // Tells whether the field still exists. `NumberChannel` keeps a bare address beside it, which
    // must not be used once this is empty.
    Weak<Object> owner;
    std::string fieldName;
};

namespace {

/// How to reach a field as numbers. `field` is null for the placement of a node.
struct NumberAccess {
    Vec4 (*get)(void* object, const Field* field);
    void (*set)(void* object, const Field* field, Vec4 value);
    bool isStepped = false;

    /// Angles do not read back as they were set, so the channel remembers them.
    bool isRemembered = false;
};

template <Vec3 (Node::*Get)() const, void (Node::*Set)(Vec3)>
NumberAccess PlacementAccess() {
    return {[](void* node, const Field*) { return Vec4((static_cast<Node*>(node)->*Get)(), 0); },
            [](void* node, const Field*, Vec4 value) { (static_cast<Node*>(node)->*Set)(value); }};
}

std::optional<NumberAccess> NodeAccess(const std::string& field) {
    if (field == "position") {
        return PlacementAccess<&Node::LocalPosition, &Node::SetLocalPosition>();
    }
    if (field == "scale") {
        return PlacementAccess<&Node::LocalScale, &Node::SetLocalScale>();
    }
    if (field == "rotation") {
        NumberAccess access = PlacementAccess<&Node::LocalEulerAngles, &Node::SetLocalEulerAngles>();
        access.isRemembered = true;
        return access;
    }
    if (field == "active") {
        return NumberAccess{
            [](void* node, const Field*) { return Vec4(static_cast<Node*>(node)->IsActiveSelf() ? 1.0f : 0.0f); },
            [](void* node, const Field*, Vec4 value) { static_cast<Node*>(node)->SetActive(value.x != 0); }, true};
    }
    return std::nullopt;
}

// The lambdas capture nothing, since they must convert to the function pointers of `NumberAccess`;
// the field is handed in on each call. Accessors are used where the field has them, and otherwise
// its memory directly. A bool is stepped, as there is nothing between its two values.
template <class T>
NumberAccess FieldAccess() {
    const auto get = [](void* object, const Field* field) {
        T value{};
        if (field->get) {
            field->get(field->getter, field->In(object), &value);
        } else if (!field->IsProperty()) {
            value = *static_cast<T*>(field->In(object));
        }
        return Vec4(ToTweenValue(value));
    };
    const auto set = [](void* object, const Field* field, Vec4 numbers) {
        T value{};
        if constexpr (std::is_same_v<T, bool>) {
            value = numbers.x != 0;
        } else {
            value = FromTweenValue<T>(numbers);
        }
        if (field->set) {
            field->set(field->setter, field->In(object), &value);
        } else if (!field->IsProperty()) {
            *static_cast<T*>(field->In(object)) = value;
        }
    };
    return {get, set, std::is_same_v<T, bool>};
}

// Tries the types in turn until one is exactly the field's. A reference matches none of them, so
// it gets no number access and is set from text by a `TextChannel`.
template <class T, class... More>
std::optional<NumberAccess> AccessAmong(const Field& field) {
    if (!field.type->IsReference() && *field.type->type == typeid(T)) {
        return FieldAccess<T>();
    }
    if constexpr (sizeof...(More) > 0) {
        return AccessAmong<More...>(field);
    }
    return std::nullopt;
}

/// A field that glides from key to key.
class NumberChannel final : public PuppetChannel {
public:
    NumberChannel(Object& object, const Field* field, NumberAccess access)
        : _object(AddressOf(object)),
          _field(field),
          _access(access),
          _rest(access.get(_object, field)),
          _shown(_rest) {}

    void Show(const Track& track, float time) override {
        // The key's numbers are read unchecked here, because `ChannelOf` turns away tracks with a
        // key that lacks them.
        Vec4 value = _access.isStepped ? *track.KeyAt(time).numbers : track.NumbersAt(time);
        if (track.isRelative) {
            // With a rest position of (0, 2, 0), a relative key of (0, 1, 0) shows (0, 3, 0).
            value += _rest;
        }
        if (track.axis == Track::AllAxes) {
            _shown = value;
        } else {
            // A track of one axis must leave the others alone. Most fields are read again, which
            // keeps what other code has set on those axes. Rotation starts from the numbers last
            // shown instead: after one track sets x to 30, another can set y to 90 and x is still
            // 30.
            _shown = _access.isRemembered ? _shown : _access.get(_object, _field);
            _shown[track.axis] = value[track.axis];
        }
        _access.set(_object, _field, _shown);
    }

    void Restore() override {
        _shown = _rest;
        _access.set(_object, _field, _rest);
    }

    bool NeedsNumbers() const override { return true; }

private:
    // Members are initialised in this order, and `_rest` is read through `_object`, so `_object`
    // must stay ahead of it.
    void* _object;
    const Field* _field;
    NumberAccess _access;
    Vec4 _rest;
    Vec4 _shown;
};

/// A field that changes at each key, such as a text or a sprite.
class TextChannel final : public PuppetChannel {
public:
    explicit TextChannel(const Field& field) : _field(field) {}

    void Show(const Track& track, float time) override {
        const AnimationClip::Key* key = &track.KeyAt(time);
        // The field is set when the key changes, not on each pose, so a value set by other code
        // lasts until the next key. Remembering the key first means that a text refused by
        // `SetField` is not tried again while the same key holds.
        if (std::exchange(_shown, key) != key) {
            WithPlace(track.place, [&] { SetField(*owner, _field, key->text); });
        }
    }

private:
    const Field& _field;
    const AnimationClip::Key* _shown = nullptr;
};

bool IsOfClass(const TypeInfo& type, std::string_view className) {
    return type.name == className ||
           type.bases.Any([&](const std::type_info* base) { return ClassName(*base) == className; });
}

/// `name` is "field" or "Class.field"; the newest component that fits is taken.
std::unique_ptr<PuppetChannel> MakeChannel(Node& node, const std::string& name) {
    const auto named = [](std::unique_ptr<PuppetChannel> channel, Object& owner, const std::string& fieldName) {
        channel->owner = owner;
        channel->fieldName = fieldName;
        return channel;
    };
    // The node's own fields win over those of components. A component's "position" is reached by
    // naming its class too, as in "Class.position", which `NodeAccess` does not know.
    if (const std::optional<NumberAccess> access = NodeAccess(name)) {
        return named(std::make_unique<NumberChannel>(node, nullptr, *access), node, name);
    }

    const size_t dot = name.find('.');
    const std::string fieldName = dot == std::string::npos ? name : name.substr(dot + 1);
    // Components are searched from the last to the first. A name without a class takes the first
    // that has the field; with one, the component's class or one of its bases must match as well.
    for (int index = node.Components().Count() - 1; index >= 0; --index) {
        Component& component = *node.Components()[index];
        const TypeInfo& type = TypeInfo::Of(component);
        const Field* field = type.FindField(fieldName);
        if (!field || (dot != std::string::npos && !IsOfClass(type, name.substr(0, dot)))) {
            continue;
        }
        if (const auto access = AccessAmong<float, double, int, bool, Vec2, Vec3, Vec4, Color>(*field)) {
            return named(std::make_unique<NumberChannel>(component, field, *access), component, fieldName);
        }
        return named(std::make_unique<TextChannel>(*field), component, fieldName);
    }
    throw Error("{} has no field \"{}\"", node.Path(), name);
}

Ref<Node> FindPart(Node& root, const std::string& path) {
    if (path.empty() || path == ".") {
        return root;
    }
    const Ref<Node> node = root.Find(path);
    return node ? node : root.FindDescendant(path);
}

} // namespace

Puppet::Puppet(Node& root) : _root(root) {}

Puppet::~Puppet() = default;

void Puppet::Pose(const AnimationClip& clip, float time) {
    // An index stays valid if setting a field leads to another `Pose` that adds a casting; a
    // reference into `_castings` might not.
    const size_t casting = CastingOf(clip);
    for (int index = 0; index < clip.Tracks().Count(); ++index) {
        const Track& track = clip.Tracks()[index];
        PuppetChannel*& channel = _castings[casting].channels[index];
        // A track whose channel is null is skipped from then on and not looked up again.
        if (channel && !channel->owner) {
            channel = ChannelOf(track); // The part was replaced, as when a figure gets another model.
        }
        if (channel) {
            channel->Show(track, time);
        }
    }
}

void Puppet::Restore() {
    for (size_t index = 0; index < _channels.size(); ++index) {
        if (_channels[index]->owner) {
            _channels[index]->Restore();
        }
    }
}

size_t Puppet::CastingOf(const AnimationClip& clip) {
    const auto known = std::ranges::find(_castings, &clip, &Casting::clip);
    if (known != _castings.end()) {
        return static_cast<size_t>(known - _castings.begin());
    }
    Casting casting{&clip};
    for (const Track& track : clip.Tracks()) {
        casting.channels.push_back(ChannelOf(track));
    }
    _castings.push_back(std::move(casting));
    return _castings.size() - 1;
}

PuppetChannel* Puppet::ChannelOf(const Track& track) {
    const Ref<Node> node = FindPart(_root, track.path);
    // An optional track may lack its node without an error; a missing field on a node that exists
    // is still one.
    if (!node && track.isOptional) {
        return nullptr;
    }
    std::unique_ptr<PuppetChannel> made;
    const bool isFound = Guarded(track.place, [&] {
        if (!node) {
            throw Error("there is no \"{}\" below {}", track.path, _root.Path());
        }
        made = MakeChannel(*node, track.field);
        if (made->NeedsNumbers() && track.keys.Any([](const AnimationClip::Key& key) { return !key.numbers; })) {
            throw Error("the keys of \"{}\" must be numbers", track.field);
        }
    });
    if (!isFound) {
        return nullptr;
    }

    // Tracks of one field share its channel, and so its value at rest.
    for (const std::unique_ptr<PuppetChannel>& channel : _channels) {
        // The channel just made is dropped if the field has one already. Had an earlier clip moved
        // a field from 0 to 5, the new channel would take 5 for its value at rest, and `Restore`
        // would put back the wrong number.
        if (channel->owner == made->owner && channel->fieldName == made->fieldName) {
            return channel.get();
        }
    }
    return _channels.emplace_back(std::move(made)).get();
}

} // namespace engine
