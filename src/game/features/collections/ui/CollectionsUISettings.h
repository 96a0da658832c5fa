#pragma once

#include "game/features/collections/eCollectionRarity.h"

namespace game {

/// The colours of the collectibles of one rarity.
class RarityUISettings : public virtual Object {
public:
    static void Describe(Type<RarityUISettings>& type);

    eCollectionRarity rarity = eCollectionRarity::COMMON;
    Array<Color> rarityColors;
};

/// The looks of the collections.
class CollectionsUISettings : public virtual Object {
public:
    static void Describe(Type<CollectionsUISettings>& type);

    /// The first match, or nothing.
    Ref<RarityUISettings> FindRaritySettings(const std::string& rarity) const;

    Array<Ref<RarityUISettings>> raritySettings;
};

} // namespace game
