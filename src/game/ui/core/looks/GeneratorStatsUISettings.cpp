/*
 * Declares the fields of the figures' looks and finds a look by its figure with a linear search.
 * Only `fx` may be left unset.
 */
#include "game/ui/core/looks/GeneratorStatsUISettings.h"

#include "engine/render/sprites/Sprite.h"

namespace game::ui {

DESCRIBE(StatUISettings) {
    FIELDS(stat, nameKey, icon);
    OPTIONAL_FIELDS(fx);
}

DESCRIBE(GeneratorStatsUISettings) {
    FIELDS(statsSettings);
}

Ref<StatUISettings> GeneratorStatsUISettings::GetSettings(eStat stat) const {
    return statsSettings.FindOrDefault([&](const auto& entry) { return entry->stat == stat; });
}

} // namespace game::ui
