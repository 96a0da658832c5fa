/*
 * Exposes the rarity colours as described fields and finds an entry by comparing its enum's name
 * with the given text, letter case included.
 */
#include "game/features/collections/ui/CollectionsUISettings.h"

namespace game {

DESCRIBE(RarityUISettings) {
    FIELDS(rarity, rarityColors);
}

DESCRIBE(CollectionsUISettings) {
    FIELDS(raritySettings);
}

Ref<RarityUISettings> CollectionsUISettings::FindRaritySettings(const std::string& rarity) const {
    return raritySettings.FindOrDefault([&](const auto& entry) { return EnumName(entry->rarity) == rarity; });
}

} // namespace game
