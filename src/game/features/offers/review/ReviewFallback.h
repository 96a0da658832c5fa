#pragma once

#include "game/Game.h"

namespace game {

class GalvoraUISystem;
class GameSettings;

/// The game's own request for a review, where the platform has no sheet.
class IReviewFallback : public virtual Object {
public:
    /// Until the player has once accepted.
    virtual bool ShouldShowReview() const = 0;
    virtual void RequestReview() = 0;
};

class ReviewFallback : public IReviewFallback {
public:
    static void Describe(Type<ReviewFallback>& type);

    bool ShouldShowReview() const override;
    void RequestReview() override;

private:
    void OnAccepted();

    Inject<GalvoraUISystem> _uiSystem;
    Inject<GameSettings> _gameSettings;
};

} // namespace game
