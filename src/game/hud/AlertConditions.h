#pragma once

#include "game/features/season_pass/ui/SeasonPassAlertConditions.h"
#include "game/ui/badges/AlertIndicator.h"

namespace game {

class ICollectionsSystem;
class IEpicResearchesUIService;
class IGachaponService;
class IMainMenuUIService;
class IOrderSystem;
class IRotatingEventQuestsSystem;
class IRouletteSystem;
class IVipCampaignService;
class MarketSystem;
class RotatingEventsService;
class TutorialSystem;
class VideoDailyCounterSpinUseCases;

/// A condition whose badge shows "!".
class MarkingAlertCondition : public Component, public IBadgeConditional {
public:
    int GetAlertAmount() override { return 0; }
};

/// A completed collection has a reward.
class CollectionAlertCondition : public MarkingAlertCondition {
public:
    static void Describe(Type<CollectionAlertCondition>& type);

    bool ShouldBadgeBeVisible() override;

private:
    Inject<ICollectionsSystem> _collectionsSystem;
};

/// The shop's free box of managers is ready.
class FreeSpinShopAlertCondition : public MarkingAlertCondition {
public:
    static void Describe(Type<FreeSpinShopAlertCondition>& type);

    bool ShouldBadgeBeVisible() override;

private:
    Inject<MarketSystem> _marketSystem;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<VideoDailyCounterSpinUseCases> _spinUseCases;
};

/// Tickets for the gachapon.
class GachaponAlertCondition : public CountingAlertCondition {
public:
    static void Describe(Type<GachaponAlertCondition>& type);

    int GetAlertAmount() override;

private:
    Inject<IGachaponService> _gachaponService;
};

/// The spins that the roulette has left.
class NewRouletteSpinsAlertCondition : public Component, public IBadgeConditional {
public:
    static void Describe(Type<NewRouletteSpinsAlertCondition>& type);

    bool ShouldBadgeBeVisible() override;
    int GetAlertAmount() override;

private:
    Inject<IRouletteSystem> _rouletteSystem;
};

/// A premium car has levels that the player has not seen.
class PremiumCarsAlertCondition : public MarkingAlertCondition {
public:
    static void Describe(Type<PremiumCarsAlertCondition>& type);

    bool ShouldBadgeBeVisible() override;

private:
    Inject<IEpicResearchesUIService> _epicResearchesUIService;
};

/// The video of the marketing campaign can be watched.
class VipCampaignRewardAlertCondition : public MarkingAlertCondition {
public:
    static void Describe(Type<VipCampaignRewardAlertCondition>& type);

    bool ShouldBadgeBeVisible() override;

private:
    Inject<IMainMenuUIService> _mainMenuUIService;
    Inject<IVipCampaignService> _vipCampaignService;
};

/// The rewards of the marketing campaign, once one can be claimed.
class VipRewardsAlertCondition : public Component, public IBadgeConditional {
public:
    static void Describe(Type<VipRewardsAlertCondition>& type);

    bool ShouldBadgeBeVisible() override;
    int GetAlertAmount() override;

private:
    Inject<IVipCampaignService> _vipCampaignService;
};

/// Prizes of the rotating event that can be claimed.
class RotatingEventPrizesAlertCondition : public CountingAlertCondition {
public:
    static void Describe(Type<RotatingEventPrizesAlertCondition>& type);

    int GetAlertAmount() override;

private:
    Inject<RotatingEventsService> _rotatingEventsService;
};

/// Quests of the rotating event that can be claimed.
class RotatingEventQuestsAlertCondition : public CountingAlertCondition {
public:
    static void Describe(Type<RotatingEventQuestsAlertCondition>& type);

    int GetAlertAmount() override;

private:
    Inject<IRotatingEventQuestsSystem> _questsSystem;
};

/// The order in progress has been finished.
class OrdersAlertCondition : public Component, public IBadgeConditional {
public:
    static void Describe(Type<OrdersAlertCondition>& type);

    bool ShouldBadgeBeVisible() override;
    int GetAlertAmount() override { return 1; }

private:
    Inject<IOrderSystem> _orderSystem;
};

} // namespace game
