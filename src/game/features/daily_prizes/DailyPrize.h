#pragma once

#include "game/Game.h"

namespace game {

class QuestDynamicModel;
class QuestStaticModel;

/// One day of the calendar, which is a quest that the server completes.
class IDailyPrize : public virtual Object {
public:
    /// Of the player's record, by which it is claimed.
    virtual std::string Id() const = 0;
    virtual std::string StaticId() const = 0;
    virtual int RewardOnDay() const = 0;
    virtual std::string Description() const = 0;
    virtual bool CanBeClaimed() const = 0;
    /// The server forgets the record of a day that has been claimed.
    virtual bool Claimed() const = 0;
};

class DailyPrize : public IDailyPrize {
public:
    DailyPrize(Ref<QuestStaticModel> staticModel, Ref<QuestDynamicModel> dynamicModel)
        : _staticModel(std::move(staticModel)), _dynamicModel(std::move(dynamicModel)) {}

    std::string Id() const override;
    std::string StaticId() const override;
    int RewardOnDay() const override;
    std::string Description() const override;
    bool CanBeClaimed() const override;
    bool Claimed() const override;

private:
    Ref<QuestStaticModel> _staticModel;
    Ref<QuestDynamicModel> _dynamicModel;
};

} // namespace game
