/*
 * Sends a gift's amounts as JSON text in a single parameter.
 */
#include "game/base/server/calls/CallGiveItemOnce.h"

#include "engine/core/JsonMapper.h"

namespace game {

void CallGiveItemOnce::SetData(const Map<std::string, int>& amountsByItem) {
    AddParameter("data", ToJson(amountsByItem).ToString());
}

void CallGiveItemOnce::OnInject() {
    CallBase::OnInject();
    // Adds the parameter even when no caller sets amounts.
    SetData({});
}

} // namespace game
