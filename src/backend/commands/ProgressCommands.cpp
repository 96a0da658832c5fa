// How far the player has come, and what the game reports on the way.

#include "backend/Commands.h"
#include "backend/storage/PlayerStore.h"

namespace backend {
namespace {

/// Keeps a report with those of its optional texts that it has.
void Report(Request& request, const char* kind, Json body) {
    for (const char* name :
         {"extra_body", "extra_info", "player_tag_1", "player_tag_2", "player_tag_3", "player_tag_4", "app_version"}) {
        if (request.parameters[name].IsText()) {
            body.Set(name, request.parameters[name]);
        }
    }
    request.store.AddReport(request.GetPlayer().Id(), request.now, kind, body.ToString());
}

void SetProgress(Request& request) {
    const std::string chapter = request.Text("chapter");
    request.GetPlayer().EditRecord("progress", chapter) =
        Json::MakeObject({{"id", chapter}, {"currentLevel", request.Integer("current_level")}});
}

/// The time of the first report is the one that counts.
void ReachGoal(Request& request) {
    const std::string goal = request.Text("goal_id");
    Json& goals = request.GetPlayer().Notes("goals");
    if (!goals.Has(goal)) {
        goals.Set(goal, request.now);
    }
}

void ReportGoal(Request& request) {
    Report(request, "goal", Json::MakeObject({{"goal", request.Text("goal")}}));
}

void ReportEvent(Request& request) {
    Report(request, "event_goal", Json::MakeObject({{"event", request.Text("event")}}));
}

void ReportAd(Request& request) {
    Report(request, "ad", Json::MakeObject({{"revenue", request.Number("revenue")}}));
}

void ReportNoAds(Request& request) {
    Report(request, "no_ads", Json::MakeObject());
}

/// The server stores the events of any call, so these two have nothing left to do.
void ReceiveEvents(Request&) {}

const Commands Registered = {
    {"Progress/Set", SetProgress},
    {"Goal/Reach", ReachGoal},
    {"ProgressGoal/ProgressGoalReached", ReportGoal},
    {"ProgressGoal/EventGoalCompleted", ReportEvent},
    {"ProgressGoal/AdViewed", ReportAd},
    {"ProgressGoal/NoAdsConverted", ReportNoAds},
    {"GameDataEvents/SendEvents", ReceiveEvents},
    {"GameDataEvents/SendEventsAnonymous", ReceiveEvents, Access::Anyone},
};

} // namespace
} // namespace backend
