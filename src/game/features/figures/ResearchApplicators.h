#pragma once

#include "game/features/figures/PremiumResearchStaticModel.h"

namespace game {

class CheckoutSystem;
class GalvoraProgressGoalsAdapter;
class IGameAnalyticsCustomDimensionsService;
class IProgressGoalsExtraDataSystem;

/// What owning a type of research does to the park. It is applied every time that the player's record is refreshed.
class ApplicatorBase : public virtual Object {
public:
    static void Describe(Type<ApplicatorBase>& type);

    virtual void Apply(const PremiumResearchDynamicModel& owned, const PremiumResearchStaticModel& research) = 0;

protected:
    bool IsCurrentIslandEventIsland() const;

    Inject<MarketSystem> _marketSystem;
};

/// Has the generators that a research improves show it.
class ApplicatorShopVisuals : public ApplicatorBase {
public:
    void Apply(const PremiumResearchDynamicModel& owned, const PremiumResearchStaticModel& research) override;
};
class ApplicatorShopSpeed : public ApplicatorShopVisuals {};
class ApplicatorShopEarnings : public ApplicatorShopVisuals {};
class ApplicatorShopEntranceEarnings : public ApplicatorShopVisuals {};

/// Gives the event island its two premium entrances.
class ApplicatorEventShopEntranceEarnings : public ApplicatorBase {
public:
    static void Describe(Type<ApplicatorEventShopEntranceEarnings>& type);

    void Apply(const PremiumResearchDynamicModel& owned, const PremiumResearchStaticModel& research) override;

private:
    Inject<CheckoutSystem> _checkoutSystem;
};

/// Tells the analytics that the player has removed the ads.
class ApplicatorNoAds : public ApplicatorBase {
public:
    static void Describe(Type<ApplicatorNoAds>& type);

    void Apply(const PremiumResearchDynamicModel& owned, const PremiumResearchStaticModel& research) override;

private:
    Inject<GalvoraProgressGoalsAdapter> _progressGoalsAdapter;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraData;
    Inject<IGameAnalyticsCustomDimensionsService> _customDimensionsService;
};

/// Builds a premium ride that has been bought.
class ApplicatorPremiumResearchGenerator : public ApplicatorBase {
public:
    void Apply(const PremiumResearchDynamicModel& owned, const PremiumResearchStaticModel& research) override;
};

} // namespace game
