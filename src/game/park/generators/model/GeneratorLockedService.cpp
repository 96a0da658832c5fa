/*
 * Tells how far a ride may be levelled, in level and in speed, before its manager or the island's
 * evolution holds it back. Both kinds of level take the same path: FindRecordWithCaps picks the
 * record, its list gives one cap per manager level, and GetCap or GetManagerLevelToPass reads that
 * list. Without a record the list is empty, and the ride's own maximum applies. The installer at
 * the end binds this service and its sister services to their interfaces.
 */
#include "game/park/generators/model/GeneratorLockedService.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/park/common/StatisticsConstants.h"
#include "game/park/generators/model/GeneratorLevelUpPriceService.h"
#include "game/park/generators/model/GeneratorMaxLevelService.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/model/GeneratorSalaryPriceService.h"
#include "game/park/generators/model/GeneratorSpeedLevelUpPriceService.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

namespace {

constexpr int NoIslandProgress = -1;

// Returns the first manager level whose cap lies above the given level. With caps 10, 25 and 50,
// level 10 needs manager level 1, as 10 is not below 10; level 50 passes none of them and gives 3,
// one past the list. An empty list gives 0.
int GetManagerLevelToPass(const List<int>& caps, int level) {
    const int managerLevel = caps.FindIndex([&](int cap) { return level < cap; });
    return managerLevel >= 0 ? managerLevel : caps.Count();
}

} // namespace

DESCRIBE(GeneratorLockedService) {
    INJECT(_marketSystem, _gameStaticModel, _managersSystem);
}

// A ride that needs evolution 3 is locked on an island at 2 and open at 3; parking is never locked
// this way.
bool GeneratorLockedService::IsShopLockedByEvolution(const GeneratorModelBase& generator) const {
    return !generator.IsParking() && generator.island->evolution < generator.MinEvolutionNeeded();
}

// Returns the highest level allowed, not a flag.
int GeneratorLockedService::GetLevelLockedByManager(const GeneratorModelBase& generator) const {
    return GetCap(generator, GetMaxLevelPerManagerLevel(generator), generator.MaxLevel());
}

int GeneratorLockedService::GetNextManagerLevelNeededToLevelUp(const GeneratorModelBase& generator) const {
    return GetManagerLevelToPass(GetMaxLevelPerManagerLevel(generator), generator.Level());
}

int GeneratorLockedService::GetSpeedLevelLockedByManager(const GeneratorModelBase& generator) const {
    return GetCap(generator, GetMaxSpeedLevelPerManagerLevel(generator), generator.MaxSpeedLevel());
}

int GeneratorLockedService::GetNextManagerLevelNeededToLevelUpSpeed(const GeneratorModelBase& generator) const {
    return GetManagerLevelToPass(GetMaxSpeedLevelPerManagerLevel(generator), generator.SpeedLevel());
}

bool GeneratorLockedService::HasManagerAssociated(const GeneratorModelBase& generator) const {
    return !generator.StaticModel()->generator_manager_associated.empty();
}

List<int> GeneratorLockedService::GetMaxLevelPerManagerLevel(const GeneratorModelBase& generator) const {
    const Ref<GeneratorStaticModelBase> record = FindRecordWithCaps(generator);
    return record ? record->max_level_per_manager_level : Array<int>();
}

List<int> GeneratorLockedService::GetMaxSpeedLevelPerManagerLevel(const GeneratorModelBase& generator) const {
    const Ref<GeneratorStaticModelBase> record = FindRecordWithCaps(generator);
    return record ? record->max_speed_level_per_manager_level : Array<int>();
}

Ref<GeneratorStaticModelBase> GeneratorLockedService::FindRecordWithCaps(const GeneratorModelBase& generator) const {
    if (!HasManagerAssociated(generator)) {
        return nullptr;
    }
    // A ride with an override id brings its own caps; for others they depend on the player's
    // island progress.
    if (!generator.OverrideId().empty()) {
        return generator.StaticModel();
    }
    const int progress = GetManagerIslandProgressStatistic();
    const Ref<IslandStaticModel> island = _gameStaticModel->islandModels.Values().FindOrDefault(
        [&](const auto& record) { return record->index == progress; });
    // Without the statistic there are no caps, even if some island had the index -1.
    if (progress == NoIslandProgress || !island) {
        return nullptr;
    }
    for (const auto& [id, record] : _gameStaticModel->generatorStaticModelsCommon) {
        // The caps come from the common record of the same arena whose build_cost_type is the id
        // of the island reached, which need not be the ride's own record.
        if (record->arena == generator.Arena() && record->build_cost_type == island->id) {
            return record;
        }
    }
    return nullptr;
}

int GeneratorLockedService::GetManagerIslandProgressStatistic() const {
    return ToInt(_marketSystem->GetStatistic(StatisticsConstants::MANAGER_ISLAND_PROGRESS, NoIslandProgress));
}

// The manager's level is the index into the caps. With caps 10, 25 and 50 and a maximum of 100, a
// manager at level 1 allows 25, and one at level 3, past the list, allows 100. A cap of 0 also
// means the maximum, as does a manager that cannot be found.
int GeneratorLockedService::GetCap(const GeneratorModelBase& generator, const List<int>& caps, int uncapped) const {
    if (caps.IsEmpty()) {
        return uncapped;
    }
    const Ref<IGeneratorManagerController> manager =
        _managersSystem->Find(generator.StaticModel()->generator_manager_associated);
    if (!manager) {
        return uncapped;
    }
    const int managerLevel = manager->Model()->Level();
    const int cap = ArrayUtils::SafeGet(caps, managerLevel);
    return cap != 0 && managerLevel < caps.Count() ? cap : uncapped;
}

void GeneratorModelServicesInstaller::InstallBindings(Container& container) {
    container.Bind<IGeneratorMaxLevelService>().To<GeneratorMaxLevelService>();
    container.Bind<IGeneratorLockedService>().To<GeneratorLockedService>();
    container.Bind<IGeneratorLevelUpPriceService>().To<GeneratorLevelUpPriceService>();
    container.Bind<IGeneratorSpeedLevelUpPriceService>().To<GeneratorSpeedLevelUpPriceService>();
    container.Bind<IGeneratorSalaryPriceService>().To<GeneratorSalaryPriceService>();
}

} // namespace game
