#pragma once

#include "engine/scene/Node.h"

namespace engine {

/// Authored things by address. Each is loaded once in a run and then shared.
///
/// A `Node` or a component is a prefab: the address is its file's name in content/prefabs. A class with a loader of its
/// own (sprites, models, sounds) is asked. Anything else is a settings file of that name in content/settings.
class Assets {
public:
    /// Throws a `ContentError` when there is no such asset.
    template <class T>
    static Ref<T> Load(const std::string& address) {
        return Load(ValueTypeOf<Ref<T>>(), address).template Cast<T>();
    }

    /// The settings file that is named after the class.
    template <class T>
    static Ref<T> Settings() {
        return Load<T>(ClassName(typeid(T)));
    }

    static bool HasPrefab(const std::string& address);

    /// Builds the nodes that an XML text describes, as a prefab. Tests use it for small fixtures.
    static Ref<Node> ParsePrefab(std::string_view xml);

    static Ref<Object> Load(const ValueType& reference, const std::string& address);
};

/// A field that names an asset without loading it, for what is large or seldom needed, like a menu's prefab.
template <class T>
struct Asset {
    std::string address;

    explicit operator bool() const { return !address.empty(); }
    Ref<T> Load() const { return Assets::Load<T>(address); }

    friend Json WriteJson(const Asset& asset) { return asset.address; }
    friend void ReadJson(const Json& json, Asset& asset) { asset.address = json.AsText(); }
};

} // namespace engine
