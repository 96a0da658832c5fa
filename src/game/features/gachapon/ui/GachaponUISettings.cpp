/*
 * Registers the gachapon's icon settings as described fields, and picks from them by id or at
 * random.
 */
#include "game/features/gachapon/ui/GachaponUISettings.h"

#include "engine/render/sprites/Sprite.h"

namespace game {

DESCRIBE(GachaponBallUISettings) {
    FIELDS(ballIcon);
}

DESCRIBE(GachaponResourceUISettings) {
    FIELDS(id, icon);
}

DESCRIBE(GachaponUISettings) {
    FIELDS(ballSettings, resourceSettings);
}

Ref<GachaponResourceUISettings> GachaponUISettings::FindResourceSettings(const std::string& resourceId) const {
    // Ids must match exactly, including upper and lower case.
    return resourceSettings.FindOrDefault([&](const auto& entry) { return entry->id == resourceId; });
}

Ref<GachaponBallUISettings> GachaponUISettings::GetRandomBallSettings() const {
    // Expects at least one entry in ballSettings to pick from.
    return ballSettings[Random::Range(0, ballSettings.Count())];
}

} // namespace game
