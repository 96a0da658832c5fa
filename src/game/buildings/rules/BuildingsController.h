#pragma once

#include "game/buildings/rules/ResourceStaticModel.h"

namespace game::buildings {

/// Amounts of resources, and their prices in the premium one.
class ResourcesWarehouse {
public:
    int GetPremium() const;
    std::string GetPremiumId() const;
    int CalculateConversionToPremium(const std::string& resource, int amount) const;
};

/// The rules of building.
class BuildingsController : public virtual Object {
public:
    ResourcesWarehouse resources;
};

} // namespace game::buildings
