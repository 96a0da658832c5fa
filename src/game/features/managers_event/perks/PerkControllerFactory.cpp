/*
 * Builds the controller for one perk from its static model. The static model is wrapped in a new
 * PerkModel, its controller type picks the class, and the container creates that class around the
 * model. A new rule needs its own case here, or its perks fall through to the default and add no
 * points.
 */
#include "game/features/managers_event/perks/PerkControllerFactory.h"

#include "game/features/managers_event/perks/GalvoraPerkController.h"
#include "game/features/managers_event/perks/PerkBaseController.h"
#include "game/features/managers_event/perks/PerkControllers.h"
#include "game/features/managers_event/perks/PerkModel.h"
#include "game/features/managers_event/perks/PerkStaticModel.h"

namespace game {

DESCRIBE(PerkControllerFactory) {
    INJECT(_container);
}

Ref<IPerkController> PerkControllerFactory::CreateController(const Ref<IPerkStaticModel>& staticModel) const {
    using enum ePerkControllerType;
    // Each call makes its own model with an amount of 0, so two controllers made from one static
    // model do not share their copies.
    const Ref<IPerkModel> model = New<PerkModel>(staticModel);
    switch (staticModel->ControllerType()) {
    case MANAGER_SUM_POINTS:
        // The controllers have injected fields, which is why the container creates them; the model
        // goes to the constructor that they inherit.
        return _container->Create<ManagerSumPointsPerkController>(model);
    case GENERATOR_EXIT_SUM_POINTS:
        return _container->Create<GeneratorExitSumPointsPerkController>(model);
    case MANAGER_ONLY_SUM_MULT_POINTS:
        return _container->Create<ManagerOnlySumMultPointsPerkController>(model);
    case MANAGER_CONSECU_SUM_MULT_POINTS:
        return _container->Create<ManagerConsecuSumMultPointsPerkController>(model);
    case MANAGER_SUM_POINTS_PER_LEVEL:
        return _container->Create<ManagerSumPointsPerLevelPerkController>(model);
    case MANAGER_RARITY_TOTAL_SUM_POINTS:
        return _container->Create<ManagerRarityTotalSumPointsPerkController>(model);
    case EXTRA_POINTS_VISITORS:
        return _container->Create<ExtraPointsVisitorsPerkController>(model);
    case ALL_MANAGERS_SUM_POINTS:
        return _container->Create<AllManagersSumPointsPerkController>(model);
    case MANAGERS_UNLOCKED_MULT:
        return _container->Create<ManagersUnlockedMultPerkController>(model);
    // This one adds to the joined multipliers, whereas MANAGERS_UNLOCKED_MULT gives a multiplier
    // of its own.
    case MANAGER_SUM_MULT:
        return _container->Create<ManagersSumMultPerkController>(model);
    case MULT_WITHOUT_MANAGER:
        return _container->Create<MultWithoutManagerPerkController>(model);
    case ALL_VISITORS_MULT:
        return _container->Create<AllVisitorsMultPerkController>(model);
    case VISITORS_MULT:
        return _container->Create<VisitorsMultPerkController>(model);
    case MANAGER_SUM_POINTS_PER_TIER:
        return _container->Create<ManagerSumPointsPerTierPerkController>(model);
    default:
        // Types such as FORCE_ALL_MANAGERS_RARITY end here. Their controller keeps the neutral
        // answers of PerkBaseController, 0 for points and 1 for the multiplier, and their effect
        // is read through PerkEffects.
        return _container->Create<GalvoraPerkController>(model);
    }
}

} // namespace game
