/*
 * Fills the developers' record of calls: it keeps a reply's text, picks the two codes out of it
 * and holds the list at its limit.
 */
#include "game/base/server/ServerCallDebugModel.h"

#include "game/base/kernel/diagnostics/Debug.h"

namespace game {
namespace {

// Takes 5 as well as "5". A missing key leaves the code untouched, so it stays at NoCode.
void ReadCode(const Json& reply, const char* key, int& code) {
    if (const Json* value = reply.Find(key)) {
        const std::optional<int> parsed = ParseInt(value->IsText() ? value->AsText() : value->ToString());
        if (!parsed) {
            throw JsonMappingError("The reply's \"{}\" is no whole number", key);
        }
        code = *parsed;
    }
}

} // namespace

void ServerCallDebugEntry::SetResponse(std::string text) {
    // Stored before parsing, so that a reply that is no JSON can still be looked at.
    _response = std::move(text);
    try {
        const Json reply = Json::Parse(_response);
        if (!reply.IsObject()) {
            throw JsonMappingError("The reply is no JSON object");
        }
        ReadCode(reply, "result", resultCode);
        ReadCode(reply, "errorCode", errorCode);
    } catch (const JsonError& error) {
        // An error would be reported in another call, whose reply could be just as bad.
        Debug::LogWarning(error.what());
    }
}

void ServerCallDebugModel::Add(ServerCallDebugEntry entry) {
    // With 500 entries held, the oldest goes before the new one comes in.
    if (calls.Count() == MostCalls) {
        calls.RemoveAt(0);
    }
    calls.Add(std::move(entry));
}

} // namespace game
