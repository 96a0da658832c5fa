#pragma once

#include "game/Game.h"

namespace game {

class SeasonSaleStaticModel;

/// When a season sale was last bought.
struct SeasonSalePersistentModel {
    static void Describe(Type<SeasonSalePersistentModel>& type);

    std::string id;
    int lastPurchaseTimestamp = 0;
};

/// A season sale in this year's window. Times are the server's seconds.
class SeasonSaleModel : public virtual Object {
public:
    SeasonSaleModel() = default;
    explicit SeasonSaleModel(const SeasonSaleStaticModel& record);

    /// It is active inside its window, unless it was bought: ever, or for a repeatable one in this window.
    void SetSaleState(int now);
    void SetPurchasedTimestmap(int timestamp) { lastPurchasedTimestamp = timestamp; }
    SeasonSalePersistentModel GetPersistentModel() const { return {id, lastPurchasedTimestamp}; }

    std::string id;
    std::string visual_id;
    List<std::string> inApps;
    bool repeatable = false;
    float discount = 0;
    List<std::string> excludeParameters;

    int startTimestamp = 0;
    int finishTimestamp = 0;
    int lastPurchasedTimestamp = 0;
    bool isActive = false;
    int remainingTime = 0;
};

} // namespace game
