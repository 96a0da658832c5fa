#pragma once

#include "game/Game.h"

namespace game {

struct PurchaseConfirmationData;

/// Words the questions that come before gems are spent on a building, and asks them.
class IGeneratorsPurchaseConfirmationDataUIService : public virtual Object {
public:
    /// Its time and its price keep falling while the player thinks.
    virtual PurchaseConfirmationData GetConfirmationDataCompleteConstructionTime(const std::string& rideId) = 0;
    /// Finishes a construction for gems, if the player confirms it.
    virtual void AskToFinishConstruction(const std::string& rideId, const Action<>& onFinished = {}) = 0;
};

} // namespace game
