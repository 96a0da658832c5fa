#pragma once

#include "game/Game.h"

namespace game::services {

/// Tells the attribution service which groups the player belongs to.
class IAppsFlyerPlayerTagCollector : public virtual Object {
public:
    virtual std::string GetPlayerTag1() const = 0;
    virtual std::string GetPlayerTag2() const = 0;
    virtual std::string GetPlayerTag3() const = 0;
    virtual std::string GetPlayerTag4() const = 0;
};

/// Tells the attribution service how far the player has come.
class IAppsFlyerProgressCollector : public virtual Object {
public:
    virtual std::string GetCurrentGoal() const = 0;
};

} // namespace game::services
