#pragma once

#include "game/Game.h"

namespace game {

/// The colours in which one island is presented.
class IslandMenuSettings : public virtual Object {
public:
    static void Describe(Type<IslandMenuSettings>& type);

    std::string id;
    List<Color> lineColors;
    Color backgroundColor;
    Ref<Node> rayFxTemplate;
    Color gradientColor;
    Color panelColor;
};

/// The looks of the menu that presents a new island.
class NewIslandMenuUISettings : public virtual Object {
public:
    static void Describe(Type<NewIslandMenuUISettings>& type);

    /// The default for an island without a look of its own.
    Ref<IslandMenuSettings> GetIslandSettings(const std::string& islandId) const {
        return _settings.GetOr(islandId, _defaultSetting);
    }

private:
    Map<std::string, Ref<IslandMenuSettings>> _settings;
    Ref<IslandMenuSettings> _defaultSetting;
};

} // namespace game
