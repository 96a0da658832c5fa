#pragma once

#include "game/park/visitors/vans/MoneyVanStaticModel.h"

namespace game {

class IslandModel;
class MarketGameStaticModel;

// The records that tune the investors' visits.
namespace VIPTemplates {

/// That of the island's evolution, or of the nearest before it that has one, or else the general one. Throws when
/// there is none at all.
MoneyVanStaticModel& Find(const MarketGameStaticModel& staticModel, const IslandModel& island);

int SelectRandomRewardTier(const MoneyVanStaticModel& vipTemplate);

/// The seconds of the island's production that a visit of this tier is worth, before any bonus.
float SelectRandomMoneyMultiplier(const MoneyVanStaticModel& vipTemplate, int tier);

} // namespace VIPTemplates

} // namespace game
