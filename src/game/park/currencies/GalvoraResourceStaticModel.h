#pragma once

#include "game/Game.h"
#include "game/base/buildings/rules/ResourceStaticModel.h"

namespace game {

/// A row of the park's table of resources.
class GalvoraResourceStaticModel : public ResourceStaticModel {
public:
    static void Describe(Type<GalvoraResourceStaticModel>& type);

    std::string gachaIcon;
};

} // namespace game
