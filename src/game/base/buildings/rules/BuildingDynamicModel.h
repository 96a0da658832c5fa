#pragma once

#include "engine/core/Type.h"

namespace game {

using namespace engine;

/// One building in the world. Its times are whole seconds.
class BuildingDynamicModel : public virtual Object {
public:
    static void Describe(Type<BuildingDynamicModel>& type);

    std::string id;
    std::string templateId;
    int level = 0; ///< -1 while its first construction runs.
    int storedResources = 0;
    int lastProductionTime = 0;
    int startBuildTime = 0;
    int bIsBuilding = 0; ///< 1 or 0.
    int bIsBoosted = 0;  ///< 1 or 0.
    int boostStartTime = 0;
    int position = 0;
};

} // namespace game
