#pragma once

#include "game/features/offers/ProductOffer.h"
#include "game/features/offers/no_ads/TimedOfferConfig.h"

namespace game {

class InAppStaticModel;
class IslandStaticModel;
class MarketGameDynamicModel;
class MarketGameStaticModel;
class MarketSystem;
class ServerTimeController;

/// The base of an island's permanent upgrade that is sold cheaper once: from a start of the park that finds the player
/// at a certain evolution, for some time.
class TimedOfferController : public virtual Object {
public:
    static void Describe(Type<TimedOfferController>& type);

    /// Comes after the save was loaded. Opens the discount if it is due.
    void Initialize();
    void SetupTimed();
    bool TimedHasBeenSetup() const { return finishOfferTimeStamp != 0; }
    const TimedOfferConfig& Config() const { return _config; }

    /// It holds on its own island only, and until the upgrade is owned.
    bool IsDiscountActive() const;
    /// Negative when it is over, or has never opened.
    int GetLimitOfferRemainingTime() const;
    /// The share taken off.
    float GetDiscountForCurrent() const;

    /// The current island's pack at its full price.
    virtual std::string RegularInAppId() const = 0;
    /// The pack that sells the upgrade now.
    virtual std::string GetInAppId() const;
    virtual Ref<InAppStaticModel> GetInAppStaticModel() const;
    virtual ProductOffer CurrentOffer() const { return {GetInAppId(), RegularInAppId(), GetDiscountForCurrent()}; }

    int finishOfferTimeStamp = 0;

protected:
    virtual TimedOfferConfig ReadConfig() const = 0;
    virtual bool CanOpen() const { return true; }
    virtual bool IsOwned() const = 0;

    const IslandStaticModel& CurrentIsland() const;
    std::string Variable(const std::string& name) const;

    Inject<MarketSystem> _marketSystem;

private:
    Inject<MarketGameStaticModel> _staticModel;
    Inject<MarketGameDynamicModel> _dynamicModel;
    Inject<ServerTimeController> _serverTime;

    TimedOfferConfig _config;
};

} // namespace game
