/*
 * Declares the conditions that feed the season pass badges with a number. Those that derive from
 * CountingAlertCondition supply a count alone, while the tier's condition is a component that also
 * decides whether its badge is visible. That one needs its tier through SetData before its count
 * means anything.
 */
#pragma once

#include "game/ui/badges/BasicAlertConditions.h"
#include "game/ui/badges/TargetedAlertIndicators.h"

namespace game {

class ISeasonPassEventSystem;
class ISeasonPassQuestsService;
class IUISeasonPassRewardsService;

/// Quests of the season pass that can be claimed.
class SeasonPassQuestsAlertCondition : public CountingAlertCondition {
public:
    static void Describe(Type<SeasonPassQuestsAlertCondition>& type);

    int GetAlertAmount() override;

private:
    Inject<ISeasonPassQuestsService> _questsService;
};

/// Rewards of the season pass that can be claimed.
class SeasonPassRewardsAlertCondition : public CountingAlertCondition {
public:
    static void Describe(Type<SeasonPassRewardsAlertCondition>& type);

    int GetAlertAmount() override;

private:
    Inject<IUISeasonPassRewardsService> _rewardsService;
};

// This and the next class add nothing to their base: they give the same count under a type of
// their own, so that the two can be told apart by type.
class NewSeasonPassQuestsAlertCondition : public SeasonPassQuestsAlertCondition {};
class NewSeasonPassRewardsAlertCondition : public SeasonPassRewardsAlertCondition {};

/// Both together.
class SeasonPassAlertCondition : public CountingAlertCondition {
public:
    static void Describe(Type<SeasonPassAlertCondition>& type);

    int GetAlertAmount() override;

private:
    Inject<IUISeasonPassRewardsService> _rewardsService;
    Inject<ISeasonPassQuestsService> _questsService;
};

/// The rewards of one tier.
class SeasonPassTierRewardsAlertCondition : public Component, public ITierBadgeConditional {
public:
    static void Describe(Type<SeasonPassTierRewardsAlertCondition>& type);

    // Takes effect at the next query. A later call replaces the tier, so one instance can serve
    // several in turn.
    void SetData(const std::string& tierId) override { _tierId = tierId; }
    bool ShouldBadgeBeVisible() override;
    int GetAlertAmount() override;

private:
    Inject<ISeasonPassEventSystem> _seasonPassSystem;
    Inject<IUISeasonPassRewardsService> _rewardsService;
    // Handed to the rewards service as it stands, with no check here that such a tier exists.
    std::string _tierId;
};

} // namespace game
