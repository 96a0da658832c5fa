#pragma once

#include "game/Game.h"

namespace game {

/// Asks the player to rate the game in the store.
class IReviewSystem : public virtual Object {
public:
    virtual void PrepareReview() = 0;
    /// With the store's own sheet, or else with a popup that leads to the store's page.
    virtual void RequestReview() = 0;
};

/// Binds the review prompt.
struct ReviewModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
