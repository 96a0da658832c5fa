#pragma once

#include "engine/core/Type.h"

namespace game {

using namespace engine;

/// A resource, and what an amount of it is worth in the premium one.
class ResourceStaticModel : public virtual Object {
public:
    static void Describe(Type<ResourceStaticModel>& type);

    std::string id;
    std::string resource;
    bool is_worker = false;
    int initial = 0;
    bool premium = false;
    bool is_primary = false;
    bool interpolate_conversion = false; ///< Prices follow a line through the bounds instead of steps.
    Array<int> premium_conversion_range; ///< Ascending bounds of amounts.
    Array<int> premium_conversion_value; ///< The premium price at each bound.
    std::string icon;
    int min_warehouse_capacity = 0;
};

} // namespace game
