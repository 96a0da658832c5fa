/*
 * Declares a warehouse for statistics that adds nothing to the common one.
 */
#pragma once

#include "game/base/data/warehouses/DataWarehouse.h"
#include "game/base/frameworks/statistics/Statistic.h"

namespace game {

class StatisticsWarehouse : public DataWarehouse<Statistic> {};

} // namespace game
