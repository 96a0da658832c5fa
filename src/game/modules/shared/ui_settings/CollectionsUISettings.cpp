#include "game/modules/shared/ui_settings/CollectionsUISettings.h"

namespace game::modules {

DESCRIBE(RarityUISettings) {
    FIELDS(rarity, rarityColors);
}

DESCRIBE(CollectionsUISettings) {
    FIELDS(raritySettings);
}

Ref<RarityUISettings> CollectionsUISettings::FindRaritySettings(const std::string& rarity) const {
    return raritySettings.FindOrDefault([&](const auto& entry) { return EnumName(entry->rarity) == rarity; });
}

} // namespace game::modules
