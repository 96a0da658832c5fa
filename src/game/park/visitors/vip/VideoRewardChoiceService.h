#pragma once

#include "game/Game.h"

namespace game {

class CallFactory;
class GalvoraUISystem;
class GameplaySystem;
class MarketGameStaticModel;
class MarketSystem;
class MoneyVanStaticModel;
class NoAdsItemsService;
class NoAdsSaleController;
class PopupsSystem;
class PremiumResearchSystem;
class ServerTimeController;
class TutorialSystem;
class VideoAdSystem;
class VIPRewards;

/// Draws rewards of an investor's size, and runs the popup that offers money or gems for a video.
class VideoRewardChoiceService : public virtual Object {
public:
    static void Describe(Type<VideoRewardChoiceService>& type);

    /// On a new day the count of shows starts over.
    void Init();

    // Rewards.

    double GetMoneyRewardByRandomMultiplier() const;
    int SelectRandomRewardTier(const MoneyVanStaticModel& vipTemplate) const;
    float CalculateRandomVIPMoneyMultiplierReward(const MoneyVanStaticModel& vipTemplate, int tier) const;
    double CalculateMoneyReward(float multiplier) const;
    double IncreaseRewardByTemplateMultiplier(double amount) const;
    int GenerateRandomGemsAmount(int tier) const;

    // The popup.

    bool AreMinimumRequirementsAcquired() const;

    /// While the player is busy it also puts off a popup that is about to be due.
    bool CanSpawnVIPRewardChoicePopup();
    void AddDelayToElapsedTime(float seconds);
    void ShowRewardChoice();
    void EnableRewardChoicePopup(bool isEnabled) { IsRewardChoiceHidden = !isEnabled; }
    void HideRewardChoice();
    void ClaimMoneyReward(double money, const Ref<Node>& origin);
    void ClaimTokensReward(int gems, const Ref<Node>& origin);

    bool IsRewardChoiceHidden = true;
    int RewardChoiceCurrentSessionShownTimes = 0;

    // In seconds.
    float ElapsedTimeSinceLastRewardChoicePopupShown = 0;
    float InitialRewardChoiceShowDelay = 0;
    float NextRewardChoiceShowDelay = 0;

private:
    const MoneyVanStaticModel& Template() const;
    bool IsOfferAllowed() const;
    bool IsPlayerBusy() const;

    Inject<GalvoraUISystem> _uiSystem;
    Inject<PopupsSystem> _popupsSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<GameplaySystem> _gameplaySystem;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<CallFactory> _callFactory;
    Inject<ServerTimeController> _serverTime;
    Inject<VideoAdSystem> _videoAdSystem;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Inject<NoAdsSaleController> _noAdsSaleController;
    Inject<NoAdsItemsService> _noAdsItemsService;
    Inject<VIPRewards> _rewards;
};

} // namespace game
