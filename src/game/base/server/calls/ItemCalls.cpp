/*
 * Maps the replies of the item and character calls and registers one installer for each of the two
 * groups.
 */
#include "game/base/server/calls/ItemCalls.h"

#include "game/base/server/CallFactory.h"

namespace game {

DESCRIBE(CallItemBase) {
    FIELDS(message);
    // The user goes through ReadPlayer under this name, not into a field of the call.
    type.Property("model", nullptr, &CallItemBase::ReadPlayer);
}

DESCRIBE(CallCharacterEvolve) {
    FIELDS(message, id);
}

REGISTER(DIItemServiceInstaller);

void DIItemServiceInstaller::InstallBindings(Container& container) {
    BindCalls<CallImproveItem, CallCraftItem>(container);
}

REGISTER(DICharacterServiceInstaller);

void DICharacterServiceInstaller::InstallBindings(Container& container) {
    container.Bind<CallCharacterEvolve>();
    BindCalls<CallCharacterEvolve>(container);
}

} // namespace game
