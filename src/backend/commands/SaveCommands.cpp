// The server's copy of the park's save.

#include "backend/GameServer.h"
#include "backend/prizes/Claims.h"
#include "engine/core/Text.h"

namespace backend {
namespace {

constexpr const char* MainSave = "Save";
constexpr const char* BackupSave = "Backup_main";

std::string SaveName(const Request& request) {
    const std::string name = request.Text("data_name");
    Require(name == MainSave || name == BackupSave, Code::BadParameters, "there is no save of that name");
    return name;
}

/// False for a save that the game had given up, and that arrives after a later one. Within a session, "ts" grows from
/// call to call.
bool TryTakeItsTurn(Request& request) {
    Json& saves = request.GetPlayer().Notes("saves");
    const double turn = request.Number("ts");
    if (saves.Has("latestTurn") && turn < saves["latestTurn"].AsDouble()) {
        return false;
    }
    saves.Set("latestTurn", turn);
    return true;
}

/// Null unless it is a whole number, since each later call of the player reads it.
Json TimeOf(const Json& save) {
    const std::optional<int> time = ParseInt(save["timestamp"].ToString());
    return time ? Json(*time) : Json();
}

void SaveData(Request& request) {
    const std::string name = SaveName(request);
    const int time = request.Amount("data_time");
    const std::string body = request.Text("body", GameServer::LargestRequestBytes);
    const Json save = request.Object("body");
    Require(!save.Members().IsEmpty(), Code::BadParameters, "an empty save must not replace a park");

    if (name == MainSave && !TryTakeItsTurn(request)) {
        return;
    }
    request.store.StoreSave(request.GetPlayer().Id(), name, body);
    if (name == MainSave) {
        request.GetPlayer().EditProfile().Set("data_save_time", time);
        request.GetPlayer().Notes("saves").Set("copyTime", TimeOf(save));
        Claims(request).End(save["claims"]);
    }
}

void LoadData(Request& request) {
    const std::optional<std::string> body = request.store.FindSave(request.GetPlayer().Id(), SaveName(request));
    Require(body.has_value(), Code::ErrorDownloadingGameData, "the player has no such save");
    request.reply.Set("body", *body);
}

const Commands Registered = {{"Save/SaveData", SaveData}, {"Save/LoadData", LoadData}};

} // namespace
} // namespace backend
