/*
 * Declares the check, the purchase and the gem finish of a timed construction, all addressed by
 * zone.
 */
#pragma once

#include "game/Game.h"

namespace game::modules {

/// Starting and finishing a timed construction.
class ConstructionTimeUseCases : public virtual Object {
public:
    bool CanPurchaseStartConstruction(const std::string& zone, bool setPrice, double priceToSet,
                                      int levelsAmount) const;
    // Takes the same arguments as the check, so both can judge one purchase.
    bool TryToPurchaseStartConstruction(const std::string& zone, bool setPrice, double priceToSet, int levelsAmount);
    void FinishConstructionWithGems(const std::string& zone, const Action<>& onSuccess, const Action<>& onFail);
};

} // namespace game::modules
