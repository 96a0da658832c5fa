/*
 * Gives the warehouse of statistics a class of its own to bind.
 */
#pragma once

#include "game/data/warehouses/DataWarehouse.h"
#include "game/frameworks/statistics/Statistic.h"

namespace game::data {

class StatisticsWarehouse : public DataWarehouse<Statistic> {};

} // namespace game::data
