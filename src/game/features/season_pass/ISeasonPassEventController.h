#pragma once

#include "game/features/season_pass/SeasonPassEventModel.h"

namespace game {

class ISeasonPassOfferController;

/// One season pass: its points, its claims and its offers. A tier is one of `PassTiers`.
class ISeasonPassEventController : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual Ref<SeasonPassEventModel> Model() const = 0;

    /// Both ends of its season count.
    virtual bool IsActive() const = 0;
    /// In seconds; negative after the end.
    virtual int GetTimeLeftActive() const = 0;

    /// Multiplies them by the booster, and saves.
    virtual void AddPoints(int points, const std::string& sourceId) = 0;
    /// 0 when every step is reached.
    virtual int GetPointsToReachNextReward() const = 0;
    /// Switches the booster on. After the season's end it is the next season's.
    virtual void PurchaseMultiplier() = 0;

    // A reward is unclaimed while the player could claim it: reached, on a track that is owned, and not yet claimed.
    virtual bool CanClaimReward(const std::string& rewardId) const = 0;
    virtual List<std::string> GetUnclaimedRewards(const std::string& tierId) const = 0;
    int GetUnclaimedRewardsCount(const std::string& tierId) const { return GetUnclaimedRewards(tierId).Count(); }
    bool HasUnclaimedRewardsForTier(const std::string& tierId) const { return GetUnclaimedRewardsCount(tierId) > 0; }
    virtual int UnclaimedRewardsAmount() const = 0;
    bool HasAnyUnclaimedRewards() const { return UnclaimedRewardsAmount() > 0; }
    virtual bool HasClaimedAnyReward() const = 0;

    // The prizes are granted as soon as the server answers. Presenting them is up to the caller.
    using Prizes = IRewardController::Prizes;
    using OnClaimed = IRewardController::OnClaimed;
    virtual void ClaimReward(const std::string& rewardId, const OnClaimed& onSuccess, const Action<>& onFailure) = 0;
    virtual void ClaimTierRewards(const std::string& tierId, const OnClaimed& onSuccess, const Action<>& onFailure) = 0;

    /// The spin that follows the last reward of the last track.
    virtual bool CanClaimFinalReward() const = 0;
    virtual void ClaimFinalReward(const Action<>& onSuccess = {}, const Action<>& onFailure = {}) = 0;

    // The offers for a limited time, by their products.
    virtual Map<std::string, Ref<ISeasonPassOfferController>> SeasonOffers() const = 0;
    virtual Ref<ISeasonPassOfferController> GetEngagedOfferController() const = 0;
    virtual Ref<ISeasonPassOfferController> GetEndOfferController() const = 0;
    /// The one to show now, if any. That of the season's end comes first.
    virtual Ref<ISeasonPassOfferController> GetAvailableOffer() const = 0;
    virtual bool HasAnyOfferAvailable() const = 0;
    virtual void PurchaseOffer(const std::string& offerId, const Action<>& onPurchased, const Action<>& onFailed = {},
                               const Action<>& onCancelled = {}) = 0;

    /// The pack that opens the premium track now: that of the offer, while one does.
    virtual std::string PremiumInAppId() const = 0;
    virtual bool DoesInAppGivePremium(const std::string& inAppId) const = 0;
    virtual bool DoesInAppGiveElite(const std::string& inAppId) const = 0;
    virtual bool DoesInAppGivePoints(const std::string& inAppId) const = 0;
};

} // namespace game
