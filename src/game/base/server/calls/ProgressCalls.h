#pragma once

// The calls that report how far the player has come.

#include "game/base/server/CallBase.h"

namespace game {

/// Stores the step that the player has reached in a chapter, such as a tutorial.
class CallProgressSet : public CallBase {
public:
    CallProgressSet() : CallBase("Progress/Set", Session::WhenSent, FillsDynamicData) {}

    void SetChapter(const std::string& chapter) { AddParameter("chapter", chapter); }
    void SetCurrentLevel(int currentLevel) { AddParameter("current_level", currentLevel); }
};

/// A base for the reports of a goal, which carry the player's tags and the app's version.
class CallGoalReport : public CallBase {
public:
    void SetExtraBody(const std::string& extraBody) { AddParameter("extra_body", extraBody); }
    /// The tags are numbered from 1 to 4.
    void SetPlayerTag(int number, const std::string& tag) { AddParameter("player_tag_" + std::to_string(number), tag); }

    void Call(CallAction actionOnOk = {}, CallAction actionOnFail = {}) override;

protected:
    explicit CallGoalReport(std::string command) : CallBase(std::move(command), Session::None) {}
};

/// Reports a goal of the park.
class CallProgressGoalReached : public CallGoalReport {
public:
    CallProgressGoalReached() : CallGoalReport("/ProgressGoal/ProgressGoalReached") {}

    void SetGoal(const std::string& goal) { AddParameter("goal", goal); }
};

/// Reports a completed event.
class CallEventGoalCompleted : public CallGoalReport {
public:
    CallEventGoalCompleted() : CallGoalReport("/ProgressGoal/EventGoalCompleted") {}

    void SetEvent(const std::string& event) { AddParameter("event", event); }
};

/// Reports a watched advertisement.
class CallAdViewed : public CallBase {
public:
    CallAdViewed() : CallBase("/ProgressGoal/AdViewed", Session::WhenSent, FillsDynamicData) {}

    void SetRevenue(double revenue) { AddParameter("revenue", revenue); }
    void SetExtraInfo(const std::string& extraInfo) { AddParameter("extra_info", extraInfo); }
};

/// Reports that the player has bought the removal of advertisements.
class CallNoAdsConverted : public CallBase {
public:
    CallNoAdsConverted() : CallBase("/ProgressGoal/NoAdsConverted", Session::WhenSent) {}
};

} // namespace game
