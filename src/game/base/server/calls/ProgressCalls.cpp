/*
 * Completes a goal report with the session and the app's version when it is called.
 */
#include "game/base/server/calls/ProgressCalls.h"

#include "game/base/data/settings/GameSettings.h"

namespace game {

void CallGoalReport::Call(CallAction actionOnOk, CallAction actionOnFail) {
    // The constructor passes Session::None, so the session is added here.
    AddSession();
    AddParameter("app_version", ToText(_gameSettings->APP_VERSION));
    CallBase::Call(std::move(actionOnOk), std::move(actionOnFail));
}

} // namespace game
