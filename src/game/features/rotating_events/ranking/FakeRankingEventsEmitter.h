#pragma once

#include "game/Game.h"

namespace game {

/// Hears what happens to a ranking.
class IFakeRankingEventsEmitter : public virtual Object {
public:
    virtual void OnRankingCreated(const std::string& id) = 0;
    virtual void OnRankingDeleted(const std::string& id) = 0;
    virtual void OnRankingUpdated(const std::string& id) = 0;
};

/// Nothing in the park follows the rankings: the menus read them when they open.
class FakeRankingEventsEmitter : public IFakeRankingEventsEmitter {
public:
    void OnRankingCreated(const std::string& id) override {}
    void OnRankingDeleted(const std::string& id) override {}
    void OnRankingUpdated(const std::string& id) override {}
};

} // namespace game
