#pragma once

#include "game/Game.h"

namespace game {

/// The rates at which one resource is exchanged for another.
class ConversorGameStaticModel : public virtual Object {
public:
    static void Describe(Type<ConversorGameStaticModel>& type);

    std::string id;
    std::string sink_resource_id;
    std::string earn_resource_id;
    Array<int> earn_amount_intervals;
    Array<int> sink_resource_per_amount_intervals;
};

} // namespace game
