#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

class IRideStatsWidgetUIModel;

/// One general figure of the park, already in words.
class IStatWidgetUIModel : public virtual Object {
public:
    virtual Ref<Sprite> Icon() const = 0;
    virtual std::string Label() const = 0;
    virtual std::string Value() const = 0;
};

/// The report on the current island, worked out when it is read.
class IStatsMenuUIModel : public virtual Object {
public:
    virtual std::string TotalIncome() const = 0;
    virtual List<Ref<IStatWidgetUIModel>> Stats() const = 0;

    /// The built rides, and then the token rides that stand in slots.
    virtual List<Ref<IRideStatsWidgetUIModel>> Rides() const = 0;
};

/// Serves the statistics menu.
class IStatsMenuUIService : public virtual Object {
public:
    virtual Ref<IStatsMenuUIModel> GetMenuUIModel() const = 0;
};

} // namespace game
