#pragma once

#include "game/park/model/IslandModel.h"

namespace game {

class CurrentQuestModel;

/// The live state of the whole park.
class MarketModel : public virtual Object {
public:
    /// Empty until the island of `currentIslandId` has been added.
    Ref<IslandModel> currentIslandModel() const { return islands.GetOr(currentIslandId); }

    Map<std::string, Ref<IslandModel>> islands; ///< In the order in which they were reached.
    std::string currentIslandId;
    std::string islandToGo; ///< A journey is pending while it is not the current island.
    Map<std::string, double> statistics;
    Map<std::string, Array<Ref<CurrentQuestModel>>> activeQuestsByGroup;
    int flashSaleEndTimestamp = 0;
    double elapsedTime = 0; ///< The seconds of play since the park was loaded.
};

} // namespace game
