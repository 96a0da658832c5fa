#pragma once

#include "game/Game.h"

namespace game {

/// The offer of the general manager.
class GeneralManagerController : public virtual Object {
public:
    void Initialize();

    int finishOfferTimeStamp = 0;
    bool IsDiscountActive() const;
};

} // namespace game
