#pragma once

#include "game/Game.h"
#include "game/base/kernel/diagnostics/Debug.h"

namespace game {

/// Lends out scene objects by kind (visitors, cars, popups) and takes them back, so that play seldom creates one.
/// A kind bears the name of its template. The park's pool is injected with `INJECT_ID(_pool, "gameplay")`.
class SceneObjectPool : public Component {
public:
    static constexpr const char* GameplayId = "gameplay";

    static void Describe(Type<SceneObjectPool>& type);

    /// Makes the minimum of every kind, the first time that it is called.
    void Init();

    /// An active object of a kind, or none when no template has that name.
    Ref<Node> getObject(const std::string& kind);
    void unloadObject(const Ref<Node>& object);

    /// The same for the component that a kind is wanted for.
    template <class T>
    Ref<T> Provide(const std::string& kind) {
        const Ref<Node> object = getObject(kind);
        const Ref<T> component = object ? object->GetComponent<T>() : nullptr;
        if (!object) {
            Debug::LogError("No object with name " + kind + " found in pool");
        } else if (!component) {
            Debug::LogError("Object from pool with name " + kind + " has no component of type " + ClassName(typeid(T)));
            unloadObject(object);
        }
        return component;
    }

    /// Destroys the free objects that the purgeable kinds have above their minimum.
    void Purge();

private:
    Ref<Node> CreateInstance(int templateIndex);
    int MinimumOf(int templateIndex) const;

    Inject<Container> _container;
    Array<Ref<Node>> templates;
    Array<int> cantidadMinima; ///< The minimum of each template.
    Vec3 poolPosition{};
    List<std::string> includeInPurge;

    Map<std::string, List<Ref<Node>>> objetos;
    Map<std::string, int> name2index;
    bool _initialized = false;
};

} // namespace game
