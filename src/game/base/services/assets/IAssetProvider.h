#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

/// Who releases an asset that has come from a bundle.
enum class CleanType { ON_EXIT_SCENE, MANUAL };

/// What is asked of the asset providers.
struct AssetRequest {
    std::string name;
    const ValueType& type;    ///< Of a reference to the class that is wanted.
    bool closeBundle = false; ///< A bundle that has to be opened for it is closed again at once.
    CleanType cleanType = CleanType::ON_EXIT_SCENE;
};

/// Finds pictures and other assets by name.
class IAssetProvider : public virtual Object {
public:
    /// Nothing when no source has it, or when what it has is of another class.
    template <class T>
    Ref<T> ProvideResourceByName(const std::string& name, bool closeBundle = false,
                                 CleanType cleanType = CleanType::ON_EXIT_SCENE) {
        return Provide({name, ValueTypeOf<Ref<T>>(), closeBundle, cleanType}).template As<T>();
    }
    /// The everyday case: a picture.
    Ref<Sprite> ProvideResourceByName(const std::string& name);

    /// Gives back what has come from the bundle of that name. False when no such bundle is open.
    virtual bool UnloadResource(const std::string& name) = 0;

protected:
    virtual Ref<Object> Provide(const AssetRequest& request) = 0;
};

/// Finds pictures in the hand-made `Atlas`.
class IProvideFromAtlas : public virtual Object {
public:
    virtual Ref<Sprite> ProvideSpriteFromAtlasByName(const std::string& name) = 0;
};

} // namespace game
