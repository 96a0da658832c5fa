#include "game/park/generators/model/GeneratorProductionMultipliersConfig.h"

#include "game/Game.h"

// Only the developers' tools walk these records by name, so they are described here and their header stays plain.

namespace game {
namespace {

void DescribeCommon(TypeInfo& info) {
    Type<GeneratorCommonMultipliersConfig> type(info);
    FIELDS(forceVideo, video, islandGates, premiumResearches);
}

void DescribeCategory(TypeInfo& info) {
    Type<GeneratorCategoryMultipliersConfig> type(info);
    FIELDS(market, prestige, production, premiumResearches, chainedFanaticism, generatorManager, collection, cashier,
           legendaryRideBonus, simulateNextMultipliers);
}

void DescribeProduction(TypeInfo& info) {
    Type<GeneratorProductionMultipliersConfig> type(info);
    FIELDS(commonConfig, categoryConfig, draftBoosters, premiumBonus);
}

[[maybe_unused]] const bool AreRegistered[] = {
    RegisterType(typeid(GeneratorCommonMultipliersConfig), DescribeCommon, nullptr),
    RegisterType(typeid(GeneratorCategoryMultipliersConfig), DescribeCategory, nullptr),
    RegisterType(typeid(GeneratorProductionMultipliersConfig), DescribeProduction, nullptr),
};

} // namespace
} // namespace game
