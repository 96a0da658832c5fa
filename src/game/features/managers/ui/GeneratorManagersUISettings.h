#pragma once

#include "game/features/managers/eGeneratorManagerRarity.h"

namespace engine {
class Sprite;
}

namespace game {

/// How the menus show the managers of one rarity.
class GeneratorManagerRaritySettings : public virtual Object {
public:
    static void Describe(Type<GeneratorManagerRaritySettings>& type);

    std::string Name() const;

    eGeneratorManagerRarity Rarity = eGeneratorManagerRarity::COMMON;
    Color Color1;
    Color Color2;
    Color Color3;
    Ref<Sprite> FragmentIcon;
    Ref<Sprite> FragmentIconBig;
};

/// How the shop shows a pack of managers.
class ShopPackSettings : public virtual Object {
public:
    static void Describe(Type<ShopPackSettings>& type);

    std::string Name() const;

    std::string spinId; ///< The spin that sells it.
    Color titleColor;
    Ref<Sprite> packIcon;
    Ref<Sprite> packIconSingle;
    Ref<Sprite> packIconMultiple;
};

/// The looks of the managers and their packs.
class GeneratorManagersUISettings : public virtual Object {
public:
    static void Describe(Type<GeneratorManagersUISettings>& type);

    /// The first match, or nothing.
    Ref<GeneratorManagerRaritySettings> GetRaritySettings(const std::string& rarity) const;

    /// Ignores case, and looks among the shop's packs before the events'.
    Ref<ShopPackSettings> GetShopPackSettings(const std::string& spinId) const;

    static void InstallBindings(Container& container);

    Array<Ref<GeneratorManagerRaritySettings>> raritySettings;
    Array<Ref<ShopPackSettings>> shopPackSettings;
    Array<Ref<ShopPackSettings>> shopEventPackSettings;
};

} // namespace game
