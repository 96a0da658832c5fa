#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

/// The look of one island on the map.
class IslandUISettings : public virtual Object {
public:
    static void Describe(Type<IslandUISettings>& type);

    std::string islandId;
    Ref<Sprite> diorama;
    Color nameTabColor;
    Ref<Sprite> brandIcon;
    Color islandTabColor;
};

/// The looks of the islands on the map.
class WorldMapUISettings : public virtual Object {
public:
    static void Describe(Type<WorldMapUISettings>& type);

    /// Those of the first island for one that has none.
    Ref<IslandUISettings> GetIslandSettings(const std::string& islandId) const;

    Array<Ref<IslandUISettings>> islandSettings;
};

} // namespace game
