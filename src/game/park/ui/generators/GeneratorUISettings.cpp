/*
 * Describes the settings that hold the looks of figures and upgrade cards, and finds the record
 * for one of them. Both searches go through the array in order.
 */
#include "game/park/ui/generators/GeneratorUISettings.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/UIParticles.h"

namespace game {

DESCRIBE(GeneratorStatsUISettings::StatUISettings) {
    FIELDS(stat, nameKey, icon, fx);
}

DESCRIBE(GeneratorStatsUISettings) {
    FIELDS(statsSettings);
}

Ref<GeneratorStatsUISettings::StatUISettings> GeneratorStatsUISettings::GetSettings(eStat stat) const {
    return statsSettings.FindOrDefault([&](const auto& entry) { return entry->stat == stat; });
}

DESCRIBE(GeneratorUpgradesUISettings::UpgradeUISettings) {
    FIELDS(type, nameKey, icon, miniIcon, miniIconColor, backgroundColor);
}

DESCRIBE(GeneratorUpgradesUISettings) {
    FIELDS(upgradesSettings);
}

Ref<GeneratorUpgradesUISettings::UpgradeUISettings>
GeneratorUpgradesUISettings::GetSettings(const std::string& upgradeName) const {
    // The key is the enum's name as text, spelled exactly as the upgrade models return it from
    // Type(). Renaming an enum value changes both sides at once.
    return upgradesSettings.FindOrDefault([&](const auto& entry) { return EnumName(entry->type) == upgradeName; });
}

} // namespace game
