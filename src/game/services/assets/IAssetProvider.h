#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game::services {

/// Finds pictures by name.
class IAssetProvider : public virtual Object {
public:
    /// Nothing when no source has it.
    virtual Ref<Sprite> ProvideResourceByName(const std::string& name) = 0;
};

} // namespace game::services
