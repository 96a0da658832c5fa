#pragma once

#include "game/Game.h"

namespace game {

class GalvoraUISystem;
class GameplaySystem;
class IGalvoraInAppPurchaseAdapter;
class MarketSystem;
class TutorialSystem;
class UINavigationSystem;

/// Says whether the player is free for something that he has not asked for, such as a prize, a warning or a new event.
/// Whoever has that to show waits until the park is idle: `co_await Until([this] { return _parkActivity->IsIdle(); });`
/// Only an offer asks `UnaskedOffers` instead.
class ParkActivity : public virtual Object {
public:
    static void Describe(Type<ParkActivity>& type);

    /// Nothing is open, playing or being bought, so that the player may be shown something.
    bool IsIdle() const;
    /// Something is playing or being bought. An open menu that waits for its player does not count.
    bool IsBusy() const;

private:
    Inject<GalvoraUISystem> _uiSystem;
    Inject<GameplaySystem> _gameplaySystem;
    Inject<IGalvoraInAppPurchaseAdapter> _inAppPurchaseAdapter;
    Inject<MarketSystem> _marketSystem;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<UINavigationSystem> _uiNavigationSystem;
};

} // namespace game
