/*
 * Declares the controller that runs one season pass on top of its SeasonPassEventModel: the
 * season's state, points, claims, offers and saving. The pass's fixed settings come from the
 * model's static record through Record(), progress lives in the model, and the offer controllers
 * are kept here. The event system obtains a controller from the factory, calls Initialize, and
 * after that ticks its offers, loads its saved data and hands it recovered purchases.
 */
#pragma once

#include "game/features/season_pass/ISeasonPassEventController.h"
#include "game/features/season_pass/SeasonPassPersistentData.h"
#include "game/features/season_pass/calendars/EventState.h"

namespace game {

// Forward declarations are enough because this header uses these types solely inside Inject or
// Ref. Code that calls into them has to include their own headers.
class CallFactory;
class GalvoraSpinsAdapter;
class IRewardsUIService;
class ISeasonPassEventEnableService;
class ISeasonPassEventsEmitter;
class ISeasonPassQuestsService;
class ITemporaryEventData;
class ITemporaryEventDataService;
class LocalGachaPrizeModelService;
class PremiumResearchSystem;
class SaveSystem;
class SeasonPassOfferController;
class ServerTimeController;
class WaitingService;

/// Its source of dates starts a season; a season ends by the clock alone.
class SeasonPassEventController : public ISeasonPassEventController, public IEventConditionsChecker {
public:
    static void Describe(Type<SeasonPassEventController>& type);
    // Takes the model alone. The services arrive through the Inject fields, so work that needs
    // them belongs in Initialize, which the event system calls right after the factory returns.
    explicit SeasonPassEventController(const Ref<SeasonPassEventModel>& model) : _model(model) {}

    void Initialize() override;
    // Ignores deltaTime, since the offer check takes no elapsed time and adds nothing up between
    // frames. The event system's own Tick calls CheckOfferActivations directly and does not pass
    // through here, so work added to this method would not run from there.
    void Tick(float deltaTime) override { CheckOfferActivations(); }
    // Hands out the controller's own model, not a copy. Its progress fields are public, so a write
    // by the caller changes this pass at once.
    Ref<SeasonPassEventModel> Model() const override { return _model; }

    void CheckEventStartActiveConditions(const Action<int>& onConditionMet, const Action<>& onNotConditionMet,
                                         int startActiveTimestamp) override;
    void SwitchState(EventState state);
    // Decides which pass counts as current: the event system takes the first controller in its map
    // that returns true here.
    bool IsActive() const override;
    bool IsInActiveTimestamp(int timestamp) const;
    int GetTimeLeftActive() const override;

    void AddPoints(int points, const std::string& sourceId) override;
    /// Adds the last goal, so that every step is reached.
    void AddPointsToFull();
    int GetPointsToReachNextReward() const override;
    void PurchaseMultiplier() override;

    bool CanClaimReward(const std::string& rewardId) const override;
    List<std::string> GetUnclaimedRewards(const std::string& tierId) const override;
    int UnclaimedRewardsAmount() const override;
    bool HasClaimedAnyReward() const override;
    void ClaimReward(const std::string& rewardId, const OnClaimed& onSuccess, const Action<>& onFailure) override;
    void ClaimTierRewards(const std::string& tierId, const OnClaimed& onSuccess, const Action<>& onFailure) override;
    bool CanClaimFinalReward() const override;
    void ClaimFinalReward(const Action<>& onSuccess, const Action<>& onFailure) override;

    void CheckOfferActivations();
    // The entries are typed by interface while _seasonOffers holds the concrete class, so the
    // caller gets a separate map. Adding or removing entries in it does not alter the controller's
    // own offers.
    Map<std::string, Ref<ISeasonPassOfferController>> SeasonOffers() const override;
    Ref<ISeasonPassOfferController> GetEngagedOfferController() const override;
    Ref<ISeasonPassOfferController> GetEndOfferController() const override;
    Ref<ISeasonPassOfferController> GetAvailableOffer() const override;
    // The offerId is the in-app id of the offer, as the two wrappers below show by passing ids
    // from the static record.
    bool IsSeasonOfferAvailable(const std::string& offerId) const;
    bool IsEngagedOfferAvailable() const { return IsSeasonOfferAvailable(Record().engagedOfferInAppId); }
    bool IsEndSeasonOfferAvailable() const { return IsSeasonOfferAvailable(Record().endSeasonOfferInAppId); }
    // Asks about the engaged offer first and about the end-of-season one if that is not available.
    // A further kind of offer would go unnoticed here until it is added to this condition.
    bool HasAnyOfferAvailable() const override { return IsEngagedOfferAvailable() || IsEndSeasonOfferAvailable(); }
    void PurchaseOffer(const std::string& offerId, const Action<>& onPurchased, const Action<>& onFailed,
                       const Action<>& onCancelled) override;

    /// Does what would have followed a purchase, had the game not ended in between.
    void OnPurchaseRecovered(const std::string& inAppId);

    std::string PremiumInAppId() const override;
    bool DoesInAppGivePremium(const std::string& inAppId) const override;
    bool DoesInAppGiveElite(const std::string& inAppId) const override;
    bool DoesInAppGivePoints(const std::string& inAppId) const override;

    void Save();
    // The result has to carry the pass's id. On load the event system matches that id against its
    // controllers and passes over a record for which it finds none.
    SeasonPassPersistentData GeneratePersistentData() const;
    // Runs after Initialize, because the event system puts a controller into its map, where
    // loading looks for it, once Initialize has returned.
    void LoadPersistentData(const SeasonPassPersistentData& record);

private:
    // Dereferences both handles without a check, so the controller needs a model with a static
    // record from construction on. The reference stays good while the model holds that record.
    const GalvoraSeasonPassEventStaticModel& Record() const { return *_model->StaticModel(); }
    void CreateOffers();
    void OnEventStarted();
    void TakeSeasonFromSource();
    // Takes a reward that has already been found. A lookup by id through the model can come back
    // empty, so that case must be settled before this call.
    bool CanClaim(const IRewardController& reward) const;
    void GrantTier(const std::string& tierId, const List<std::string>& rewardIds, const Prizes& prizes);
    void GrantFinalReward();

    Inject<Container> _container;
    Inject<ISeasonPassEventsEmitter> _eventsEmitter;
    Inject<ISeasonPassEventEnableService> _enableService;
    Inject<ITemporaryEventDataService> _temporaryEventDataService;
    Inject<ISeasonPassQuestsService> _questsService;
    // Also injected into the event system, which saves its contents along with the passes and
    // overwrites them as a whole on load.
    Inject<SeasonPassPaidAhead> _paidAhead;
    Inject<SaveSystem> _saveSystem;
    Inject<ServerTimeController> _serverTime;
    Inject<CallFactory> _callFactory;
    Inject<GalvoraSpinsAdapter> _spinsAdapter;
    Inject<LocalGachaPrizeModelService> _localPrizes;
    Inject<PremiumResearchSystem> _researchSystem;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<WaitingService> _waitingService;

    Ref<SeasonPassEventModel> _model;
    Ref<ITemporaryEventData> _temporaryEventData;
    Map<std::string, Ref<SeasonPassOfferController>> _seasonOffers;
};

class ISeasonPassEventControllerFactory : public virtual Object {
public:
    // The event system calls Initialize on the result itself. An implementation that did so as
    // well would make it run twice.
    virtual Ref<SeasonPassEventController> Create(const Ref<SeasonPassEventModel>& model) = 0;
};

class SeasonPassControllerFactory : public ISeasonPassEventControllerFactory {
public:
    static void Describe(Type<SeasonPassControllerFactory>& type);

    Ref<SeasonPassEventController> Create(const Ref<SeasonPassEventModel>& model) override;

private:
    Inject<Container> _container;
};

} // namespace game
