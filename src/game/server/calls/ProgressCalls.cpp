/*
 * Adds the session and the app version to a goal report before handing both callbacks to the base
 * call.
 */
#include "game/server/calls/ProgressCalls.h"

#include "game/data/settings/GameSettings.h"

namespace game::server {

void CallGoalReport::Call(CallAction actionOnOk, CallAction actionOnFail) {
    AddSession();
    AddParameter("app_version", ToText(_gameSettings->APP_VERSION));
    CallBase::Call(std::move(actionOnOk), std::move(actionOnFail));
}

} // namespace game::server
