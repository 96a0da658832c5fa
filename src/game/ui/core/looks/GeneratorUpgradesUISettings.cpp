/*
 * Declares the fields of the upgrades' looks and finds a look by the upgrade's name.
 */
#include "game/ui/core/looks/GeneratorUpgradesUISettings.h"

#include "engine/render/sprites/Sprite.h"

namespace game::ui {

DESCRIBE(UpgradeUISettings) {
    FIELDS(type, nameKey, icon, miniIcon, miniIconColor, backgroundColor);
}

DESCRIBE(GeneratorUpgradesUISettings) {
    FIELDS(upgradesSettings);
}

// Entries hold the enum value, so its name is compared: "RIDE_SPEED" finds the entry for
// `eGeneratorUpgrade::RIDE_SPEED`, while a name that differs in case finds nothing.
Ref<UpgradeUISettings> GeneratorUpgradesUISettings::GetSettings(const std::string& type) const {
    return upgradesSettings.FindOrDefault([&](const auto& entry) { return EnumName(entry->type) == type; });
}

} // namespace game::ui
