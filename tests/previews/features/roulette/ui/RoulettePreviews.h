/*
 * Lets a preview show the roulette menu from values assigned by hand. Getters return public fields
 * unchanged, so counts, costs and flags are independent and have to be kept consistent by whoever
 * fills them.
 */
#pragma once

#include "game/features/roulette/ui/RouletteMenuUIModel.h"

// Models that show these menus and widgets without a park.

namespace game {

class TestRouletteMenuUIModel : public IRouletteMenuUIModel {
public:
    Ref<IUIRouletteModel> rouletteModel() const override { return wheel; }
    bool IsAvailable() const override { return isAvailable; }
    bool HasPaidSpin() const override { return hasPaidSpin; }
    float GemsCost() const override { return gemsCost; }
    int AvailableSpins() const override { return availableSpins; }
    int TotalSpins() const override { return totalSpins; }
    int TimeToNextRefresh() const override { return timeToNextRefresh; }
    // Ignores kind: one flag answers for all purchase types, so a preview cannot enable just one
    // of them.
    bool HasPurchaseType(eRoulettePurchaseType kind) const override { return hasPurchaseType; }

    Ref<IUIRouletteModel> wheel;
    bool isAvailable = false;
    bool hasPaidSpin = false;
    float gemsCost = 0;
    int availableSpins = 0;
    int totalSpins = 0;
    int timeToNextRefresh = 0;
    bool hasPurchaseType = false;
};

} // namespace game
