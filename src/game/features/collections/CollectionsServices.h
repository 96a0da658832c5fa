#pragma once

#include "game/Game.h"

namespace game {

class GalvoraSpinsAdapter;
class GalvoraUISystem;
class ICollectionController;
class IRewardsUIService;
class MarketSystem;
class SaveSystem;
class ServerTimeController;

/// Pays the spin of a collection's reward, or of the final one.
class ICollectionsClaimService : public virtual Object {
public:
    /// Calls back with whether it was paid, and then shows the prizes.
    virtual void ClaimReward(const std::string& spinReward, const Action<bool>& onFinalRewardClaimed) = 0;
};

class CollectionsClaimService : public ICollectionsClaimService {
public:
    static void Describe(Type<CollectionsClaimService>& type);

    void ClaimReward(const std::string& spinReward, const Action<bool>& onFinalRewardClaimed) override;

private:
    Inject<GalvoraSpinsAdapter> _spinsAdapter;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<SaveSystem> _saveSystem;
};

/// Tells the statistics, the menus and the log what has happened to the collections.
class ICollectionsEventsEmitter : public virtual Object {
public:
    virtual void OnCollectibleAdded(const std::string& collectibleId, const std::string& collectionId, int amount) = 0;
    virtual void OnCollectionRewardClaimed(const ICollectionController& collection) = 0;
    virtual void OnCollectionFinalRewardClaimed() = 0;
    virtual void OnCollectionsReset() = 0;
};

class CollectionsEventsEmitter : public ICollectionsEventsEmitter {
public:
    static void Describe(Type<CollectionsEventsEmitter>& type);

    void OnCollectibleAdded(const std::string& collectibleId, const std::string& collectionId, int amount) override;
    void OnCollectionRewardClaimed(const ICollectionController& collection) override;
    void OnCollectionFinalRewardClaimed() override;
    void OnCollectionsReset() override;

private:
    void RefreshMenus();

    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraUISystem> _uiSystem;
};

/// When the collections are emptied, in the server's seconds.
class ICollectionsResetConditionsService : public virtual Object {
public:
    virtual int GetCurrentTime() const = 0;
    /// The last second of this month, in UTC.
    virtual int GetNextResetTime() const = 0;
};

class CollectionsResetConditionsService : public ICollectionsResetConditionsService {
public:
    static void Describe(Type<CollectionsResetConditionsService>& type);

    int GetCurrentTime() const override;
    int GetNextResetTime() const override;

private:
    Inject<ServerTimeController> _serverTime;
};

} // namespace game
