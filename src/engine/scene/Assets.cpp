/*
 * Finds, builds and keeps authored objects for the length of a run. A request goes to the class's
 * own loader, to a settings file or to a prefab, and the result is stored so that later requests
 * share it. Loading can re-enter the cache, because settings and prefabs may name further assets
 * while they are being read.
 */
#include "engine/scene/Assets.h"

#include "engine/core/Engine.h"
#include "engine/core/JsonMapper.h"
#include "engine/scene/PrefabBuilder.h"

namespace engine {

namespace {

class AssetCache : public EngineService {
public:
    Ref<Object> Load(const ValueType& reference, const std::string& address) {
        const TypeInfo& type = TypeInfo::Of(*reference.type);
        if (type.load) {
            // The type's name is part of the key, so a sprite and a sound may share an address.
            const std::string key = type.name + ":" + address;
            return _loaded.Contains(key) ? _loaded.At(key) : _loaded.Set(key, type.load(address));
        }
        const bool isPrefab = type.Is(typeid(Node)) || type.Is(typeid(Component));
        // Nodes and components skip the settings folder. Any other type tries it first and then
        // falls back to a prefab, whose root or one of whose components may fit the type.
        if (const auto path = isPrefab ? std::nullopt : Content::Find("settings", address, ".json")) {
            return LoadSettings(reference, *path);
        }
        if (!Assets::HasPrefab(address)) {
            throw ContentError(address, fmt::format("There is no {} of this name for a {}",
                                                    isPrefab ? "prefab" : "settings file", type.name));
        }
        return PartOfPrefab(reference, address);
    }

    /// The root is known before its references are bound, so two prefabs may refer to each other.
    Ref<Node> BuildPrefab(const std::string& key, const XmlElement& element) {
        PrefabBuilder builder;
        // Must precede Finish: a reference that leads back here then finds the root in the map
        // instead of building it again without end.
        const Ref<Node> root = _prefabs.Set(key, builder.Build(element));
        builder.Finish();
        return root;
    }

    int PrefabCount() const { return _prefabs.Count(); }

    /// A prefab's components own each other, so letting go of the root would not free them.
    ~AssetCache() override {
        for (const auto& [key, root] : _prefabs) {
            if (root) {
                RetireSubtree(*root);
            }
        }
    }

private:
    static void RetireSubtree(Node& node) {
        for (const Ref<Node>& child : node.Children()) {
            RetireSubtree(*child);
        }
        for (const Ref<Component>& component : node.Components()) {
            Retire(*component);
        }
        Retire(node);
    }

    Ref<Object> PartOfPrefab(const ValueType& reference, const std::string& address) {
        // Load has checked that the prefab exists, so there is a path to dereference.
        const std::string path = *Content::Find("prefabs", address, ".xml");
        const Ref<Node> root =
            _prefabs.Contains(path) ? _prefabs.At(path) : BuildPrefab(path, {.tag = address, .place = path + ":1"});
        // The root goes first, then its components in order, and the first that fits wins.
        // Components of child nodes are not searched.
        if (reference.cast(root.Get())) {
            return root;
        }
        for (const Ref<Component>& component : root->Components()) {
            if (reference.cast(component.Get())) {
                return component;
            }
        }
        throw ContentError(path, "Its root has no " + ClassName(*reference.type));
    }

    Ref<Object> LoadSettings(const ValueType& reference, const std::string& path) {
        if (!_loaded.Contains(path)) {
            const AnyValue settings(ValueTypeOf<Ref<Object>>());
            // The requested reference may be of another kind than Ref, but the new object needs an
            // owner while it is read and stored.
            ValueType owning = reference;
            owning.kind = ValueType::Kind::Ref;
            JsonOptions options{.contentFile = path};
            options.resolve = [](const std::string& text, const ValueType& inner) {
                return text.empty() ? nullptr : Assets::Load(inner, text);
            };
            ReadValue(Content::ReadJson(path), owning, settings.Get(), options);
            _loaded.Set(path, owning.GetReference(settings.Get()));
        }
        return _loaded.At(path);
    }

    Map<std::string, Ref<Object>> _loaded;
    Map<std::string, Ref<Node>> _prefabs;
};

} // namespace

Ref<Object> Assets::Load(const ValueType& reference, const std::string& address) {
    return PerRun<AssetCache>().Load(reference, address.starts_with('@') ? address.substr(1) : address);
}

bool Assets::HasPrefab(const std::string& address) {
    return Content::Find("prefabs", address, ".xml").has_value();
}

Ref<Node> Assets::ParsePrefab(std::string_view xml) {
    AssetCache& cache = PerRun<AssetCache>();
    // The map only grows, so its count is a fresh key: two calls with the same text give two
    // prefabs.
    return cache.BuildPrefab(std::to_string(cache.PrefabCount()), XmlElement::Parse(xml, "prefab"));
}

} // namespace engine
