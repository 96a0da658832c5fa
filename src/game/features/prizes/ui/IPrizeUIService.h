#pragma once

#include "game/features/prizes/ui/IPrizeUIModel.h"

namespace game {

class RotatingEventRewardStaticModel;
class SeasonPassRewardStaticModel;

/// Turns the rewards of the events' tables into prizes that a list can show.
class IPrizeUIService : public virtual Object {
public:
    /// `overWriteColorHex`, such as "FFFFFF", replaces the colour of the prize's kind.
    virtual PrizeData GetPrizeData(const RotatingEventRewardStaticModel& reward,
                                   const std::string& overWriteColorHex = {}) const = 0;
    virtual Ref<IPrizeUIModel> GetPrizeUIModel(const RotatingEventRewardStaticModel& reward,
                                               const std::string& overWriteColorHex = {}) const = 0;

    virtual PrizeData GetPrizeData(const SeasonPassRewardStaticModel& reward) const = 0;
    virtual Ref<IPrizeUIModel> GetPrizeUIModel(const SeasonPassRewardStaticModel& reward) const = 0;
};

} // namespace game
