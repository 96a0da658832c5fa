/*
 * Declares two badge conditions over the same service count: one yields a plain mark across
 * rarities, the other a number for a single rarity.
 */
#pragma once

#include "game/features/managers/eGeneratorManagerRarity.h"
#include "game/ui/badges/BasicAlertConditions.h"

namespace game {

class IGeneratorManagersUIService;

/// Some manager can be upgraded.
class NewManagersAlertCondition : public MarkingAlertCondition {
public:
    static void Describe(Type<NewManagersAlertCondition>& type);

    bool ShouldBadgeBeVisible() override;

private:
    Inject<IGeneratorManagersUIService> _managersUIService;
};

/// Managers of one rarity that can be upgraded.
class GeneratorManagersAlertCondition : public CountingAlertCondition {
public:
    static void Describe(Type<GeneratorManagersAlertCondition>& type);

    int GetAlertAmount() override;

    // A described field, so each badge can have its own rarity; it stays COMMON if nothing sets
    // it.
    eGeneratorManagerRarity rarity = eGeneratorManagerRarity::COMMON;

private:
    Inject<IGeneratorManagersUIService> _managersUIService;
};

} // namespace game
