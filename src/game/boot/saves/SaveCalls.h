#pragma once

#include "game/base/server/CallBase.h"

namespace game {

/// Stores a named text, such as the save, with the server.
class CallSaveData : public CallBase {
public:
    CallSaveData() : CallBase("/Save/SaveData", Session::WhenMade) {}

    void SetDataTime(int timestamp) { AddParameter("data_time", std::to_string(timestamp)); }
    void SetDataName(const std::string& name) { AddParameter("data_name", name); }
    void SetBody(const std::string& text) { AddParameter("body", text); }
};

/// Fetches such a text.
class CallLoadData : public CallBase {
public:
    static void Describe(Type<CallLoadData>& type);
    CallLoadData() : CallBase("/Save/LoadData", Session::WhenMade) {}

    void SetDataName(const std::string& name) { AddParameter("data_name", name); }

    std::string body;

protected:
    bool ShouldSendBiGameEvents() const override { return false; }
};

} // namespace game
