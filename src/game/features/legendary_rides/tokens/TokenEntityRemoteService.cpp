/*
 * Sends the requests that raise an entity's level, with tokens alone or with gems added. Both go
 * through Send, which adds the id and reports the outcome by that id.
 */
#include "game/features/legendary_rides/tokens/TokenEntityRemoteService.h"

#include "game/base/server/CallBase.h"
#include "game/base/server/CallFactory.h"

namespace game {

void CallBuyLevelUpTokenEntity::SetPrice(int price) {
    AddParameter("price", price);
}

DESCRIBE(TokenEntityRemoteService) {
    INJECT(_callFactory, _tokenEntitySystem);
}

// Makes no check of its own; TokenEntitySystem::LevelUp has compared the tokens before it comes
// here.
void TokenEntityRemoteService::LevelUp(const std::string& id, Reply onSuccess, Reply onError) {
    Send(*_callFactory->Create<CallLevelUpTokenEntity>(), id, onSuccess, onError);
}

void TokenEntityRemoteService::PremiumLevelUp(const std::string& id, Reply onSuccess, Reply onError) {
    if (!_tokenEntitySystem->Get(id)) {
        onError(id);
        return;
    }
    Send(*_callFactory->Create<CallBuyLevelUpTokenEntity>(), id, onSuccess, onError);
}

void TokenEntityRemoteService::Send(CallBase& call, const std::string& id, Reply onSuccess, Reply onError) {
    call.AddParameter("staticId", id);
    // Copies are captured so that both outlive this method's arguments.
    call.Call({this, [id, onSuccess] { onSuccess(id); }}, {this, [id, onError] { onError(id); }});
}

} // namespace game
