#pragma once

#include "game/Game.h"

namespace game {

/// One try of a call, for a developer to look at.
class ServerCallDebugEntry {
public:
    static constexpr int NoCode = -99;

    const std::string& response() const { return _response; }

    /// Also takes the two codes from it, as far as it has them.
    void SetResponse(std::string text);

    std::string url;
    std::string route;
    float time = 0;
    std::string call;
    int response_code = 0; ///< The HTTP status.
    int errorCode = NoCode;
    int resultCode = NoCode;

private:
    std::string _response;
};

/// The latest calls of a development run, oldest first. None of them holds the session.
class ServerCallDebugModel {
public:
    static constexpr int MostCalls = 500;

    static ServerCallDebugModel& instance() { return PerRun<ServerCallDebugModel>(); }

    void Add(ServerCallDebugEntry entry);
    void Clear() { calls.Clear(); }

    List<ServerCallDebugEntry> calls;
};

} // namespace game
