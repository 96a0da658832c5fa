/*
 * Lists the described fields of the account calls that have some, and adds the player's id on
 * injection, so that callers need not set it.
 */
#include "game/base/server/calls/UserCalls.h"

#include "game/base/data/user/UserModel.h"

namespace game {

DESCRIBE(CallCheckLink) {
    FIELDS(playerLevel);
}

DESCRIBE(CallUserUpdateToken) {
    FIELDS(session);
}

DESCRIBE(CallEcho) {
    FIELDS(message);
}

void CallUserUpdateToken::OnInject() {
    AddParameter("id_user", _container->Resolve<UserModel>()->id_user);
    // The constructor passes `Session::None`, so the session is added by hand here.
    AddSession();
    AddParameter("platform", "ANDROID");
}

void CallRefreshSession::OnInject() {
    AddParameter("id_user", _container->Resolve<UserModel>()->id_user);
}

} // namespace game
