#pragma once

#include "game/base/data/items/ItemStaticModel.h"
#include "game/features/boosters/BoostTimes.h"
#include "game/features/inventory/GalvoraItemType.h"

namespace game {

class DraftBoosterStaticModel;
class GalvoraItemStaticModel;
class MarketGameStaticModel;

/// The timer of one multiplier in one park.
class DraftBoosterGroupModel : public virtual Object {
public:
    static constexpr const char* DefaultPark = "default";
    static constexpr const char* EventPark = "event";

    bool IsActive() const { return remainingTime > 0; }
    void CountDown(double seconds) { remainingTime = std::max(remainingTime - std::max(seconds, 0.0), 0.0); }

    std::string park = DefaultPark;
    float multiplier = 1;
    double remainingTime = 0; ///< In seconds.
    BoostTimes times;
};

/// One kind of booster: its rows of the tables, and whether it is new to the player.
struct DraftBoosterModel {
    float Multiplier() const;
    int Duration() const;
    std::string Icon() const;
    int ShopGroup() const;
    bool IsRecentlyAdquired() const { return inventoryItemModel.IsRecentlyAdquired(); }

    Ref<DraftBoosterStaticModel> StaticModel;
    Ref<GalvoraItemStaticModel> ItemStaticModel; ///< Empty when no item has its id.
    InventoryItemModel inventoryItemModel;
};

/// Looks up the rows of a kind of booster.
class DraftBoosterModelFactory : public virtual Object {
public:
    static void Describe(Type<DraftBoosterModelFactory>& type);

    DraftBoosterModel Create(const std::string& boosterId) const;

private:
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
