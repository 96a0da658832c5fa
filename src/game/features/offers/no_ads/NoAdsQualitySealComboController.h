#pragma once

#include "game/Game.h"

namespace game {

/// The offer of no ads together with the quality seal.
class NoAdsQualitySealComboController : public virtual Object {
public:
    void Initialize();

    int finishOfferTimeStamp = 0;
    bool IsDiscountActive() const;
};

} // namespace game
