#pragma once

#include "game/base/server/CallBase.h"

namespace game {

/// Tells the server that the player has reached a goal.
class CallReach : public CallBase {
public:
    CallReach() : CallBase("/Goal/Reach", Session::WhenMade) {}

    void SetGoalId(const std::string& goalId) { AddParameter("goal_id", goalId); }
};

} // namespace game
