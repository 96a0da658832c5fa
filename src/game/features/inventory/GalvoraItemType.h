#pragma once

#include "game/Game.h"

namespace game {

/// A kind of item of the park, by the exact text that the table of items uses.
struct GalvoraItemType {
    static const GalvoraItemType TimeWarp, NoAdsItem, NoAdsItemTemporal, DraftBooster, Booster;

    const char* Id;
};

inline const GalvoraItemType GalvoraItemType::TimeWarp{"TimeWarp"};
inline const GalvoraItemType GalvoraItemType::NoAdsItem{"NoAdsItem"};
inline const GalvoraItemType GalvoraItemType::NoAdsItemTemporal{"noads_temporal"};
inline const GalvoraItemType GalvoraItemType::DraftBooster{"DraftBooster"};
inline const GalvoraItemType GalvoraItemType::Booster{"Booster"};

/// Whether the shop marks a kind of item as new.
struct InventoryItemModel {
    bool IsRecentlyAdquired() const { return recently_adquired; }
    void SetRecentlyAdquiredState(bool isRecent) { recently_adquired = isRecent; }

    std::string modelId;
    bool recently_adquired = false;
};

} // namespace game
