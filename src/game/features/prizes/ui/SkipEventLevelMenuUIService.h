#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

/// The progress that is missing to an event's next prize, and its price.
class ISkipEventLevelMenuUIModel : public virtual Object {
public:
    /// "SEASON_PASS" or "ROTATING_EVENT".
    virtual std::string Id() const = 0;
    virtual int PointsLeft() const = 0;
    virtual int TierBefore() const = 0;
    virtual int TierAfter() const { return TierBefore() + 1; }
    virtual int GemCost() const = 0;
    virtual Ref<Sprite> ProgressIcon() const = 0;
    virtual std::string Description() const = 0;
    /// The season or the event of the offer is over.
    virtual bool HasEnded() const { return false; }
};

/// Sells the next level of the season pass or of the rotating event for gems.
class ISkipEventLevelMenuUIService : public virtual Object {
public:
    virtual Ref<ISkipEventLevelMenuUIModel> GetSeasonPassMenuUIModel() = 0;
    virtual Ref<ISkipEventLevelMenuUIModel> GetRotatingEventMenuUIModel() = 0;
    virtual void SendSkipSeasonPassOpenedEvent(const ISkipEventLevelMenuUIModel& model) = 0;
    /// Closes the menu once the level is bought.
    virtual void OnBuyButtonClicked(const ISkipEventLevelMenuUIModel& model) = 0;
};

} // namespace game
