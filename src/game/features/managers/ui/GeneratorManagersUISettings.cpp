/*
 * Describes the fields of the managers' look settings and finds entries in them by rarity or by
 * spin. Display names are not stored: they are looked up under keys built from the rarity or the
 * spin id. The settings asset is bound in the container for injection into other classes.
 */
#include "game/features/managers/ui/GeneratorManagersUISettings.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/scene/Assets.h"

namespace game {

DESCRIBE(GeneratorManagerRaritySettings) {
    FIELDS(Rarity, Color1, Color2, Color3, FragmentIcon, FragmentIconBig);
}

std::string GeneratorManagerRaritySettings::Name() const {
    // The enum's own name is part of the key: COMMON gives UI_RARITY_COMMON, so renaming a value
    // also needs a new key.
    return Localization::Get("UI_RARITY_" + EnumName(Rarity));
}

DESCRIBE(ShopPackSettings) {
    FIELDS(spinId, titleColor, packIcon, packIconSingle, packIconMultiple);
}

std::string ShopPackSettings::Name() const {
    return Localization::Get("UI_" + ToUpper(spinId));
}

DESCRIBE(GeneratorManagersUISettings) {
    FIELDS(raritySettings, shopPackSettings, shopEventPackSettings);
}

Ref<GeneratorManagerRaritySettings> GeneratorManagersUISettings::GetRaritySettings(const std::string& rarity) const {
    // Case matters here, unlike for spin ids: "common" does not match COMMON.
    return raritySettings.FindOrDefault([&](const auto& entry) { return EnumName(entry->Rarity) == rarity; });
}

Ref<ShopPackSettings> GeneratorManagersUISettings::GetShopPackSettings(const std::string& spinId) const {
    const auto isSoldBySpin = [&](const Ref<ShopPackSettings>& pack) { return EqualsIgnoreCase(pack->spinId, spinId); };
    const Ref<ShopPackSettings> shopPack = shopPackSettings.FindOrDefault(isSoldBySpin);
    return shopPack ? shopPack : shopEventPackSettings.FindOrDefault(isSoldBySpin);
}

void GeneratorManagersUISettings::InstallBindings(Container& container) {
    container.BindInstance(Assets::Settings<GeneratorManagersUISettings>());
}

} // namespace game
