#pragma once

#include "game/Game.h"

namespace game {

class GameplaySystem;
class IGameDynamicModel;
class IVideoSkipService;
class MarketSystem;
class TutorialSystem;
class UnaskedOffers;

/// What the interstitials ask of the rest of the game. Times are in seconds.
class IInterstitialVariablesService : public virtual Object {
public:
    virtual float GetInterstitialMinTime() const = 0;
    /// What a rewarded video adds to that.
    virtual float GetInterstitialExtraTimeAfterInterstitial() const = 0;
    virtual int GetSecondaryInterstitialMinTime() const = 0;
    virtual bool HasNoAds() const = 0;
    /// A beginner is left alone, and so is a player who is being greeted, in a tutorial or before a gacha, or who has
    /// just been made an offer.
    virtual bool MeetRequirements() const = 0;
};

class InterstitialVariablesService : public IInterstitialVariablesService {
public:
    static void Describe(Type<InterstitialVariablesService>& type);

    float GetInterstitialMinTime() const override;
    float GetInterstitialExtraTimeAfterInterstitial() const override;
    int GetSecondaryInterstitialMinTime() const override;
    bool HasNoAds() const override;
    bool MeetRequirements() const override;

private:
    bool IsBeginner() const;
    bool IsHostAboutToSpeak() const;

    Inject<MarketSystem> _marketSystem;
    Inject<IGameDynamicModel> _gameDynamicModel;
    Inject<IVideoSkipService> _videoSkipService;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<GameplaySystem> _gameplaySystem;
    Inject<UnaskedOffers> _unaskedOffers;
};

} // namespace game
