#pragma once

#include "game/features/store/OfferTakingResult.h"

namespace game {

/// Takes the offer of a sale, and grants what the park adds to the server's prizes.
class GalvoraSalesSystem : public virtual Object {
public:
    void Purchase(const std::string& id, const Action<const OfferTakingResult&>& onSuccess, const Action<>& onFailure);
};

} // namespace game
