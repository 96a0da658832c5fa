/*
 * Declares read-only lookups for the rotating events: the event, its rewards and its ranking
 * rewards, each found by a string id. Callers can depend on the interface alone, while the
 * implementing class gets its table model by injection.
 */
#pragma once

#include "game/Game.h"

namespace game {

// Forward declarations are enough here because the signatures name these models only inside Ref
// and Inject. Code that reads a model's members needs that model's own header.
class MarketGameStaticModel;
class RotatingEventRankingRewardStaticModel;
class RotatingEventRewardStaticModel;
class RotatingEventStaticModel;

/// Reads the events' tables. An id that is not there gives nothing.
class IRotatingEventsStaticModelService : public virtual Object {
public:
    virtual Ref<RotatingEventStaticModel> Find(const std::string& id) const = 0;
    virtual List<Ref<RotatingEventRewardStaticModel>> FindAllRewards() const = 0;
    virtual Ref<RotatingEventRewardStaticModel> FindReward(const std::string& id) const = 0;
    // Ranking rewards have a lookup and a type of their own, so FindAllRewards does not list them.
    virtual Ref<RotatingEventRankingRewardStaticModel> FindRankingReward(const std::string& id) const = 0;
};

/// Reads the park's tables.
class RotatingEventsStaticModelService : public IRotatingEventsStaticModelService {
public:
    static void Describe(Type<RotatingEventsStaticModelService>& type);

    Ref<RotatingEventStaticModel> Find(const std::string& id) const override;
    List<Ref<RotatingEventRewardStaticModel>> FindAllRewards() const override;
    Ref<RotatingEventRewardStaticModel> FindReward(const std::string& id) const override;
    Ref<RotatingEventRankingRewardStaticModel> FindRankingReward(const std::string& id) const override;

private:
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
