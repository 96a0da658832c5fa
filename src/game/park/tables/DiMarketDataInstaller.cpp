/*
 * Registers the park's table models, the user model, the store system, the save system and the
 * save and load calls in the container.
 */
#include "game/park/tables/DiMarketDataInstaller.h"

#include "game/base/server/CallFactory.h"
#include "game/boot/saves/SaveCalls.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/store/InGameSystem.h"
#include "game/park/model/GalvoreUserModel.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(DiMarketDataInstaller) {
    FIELDS(saveSystem);
}

void DiMarketDataInstaller::InstallBindings(Container& container) {
    container.BindWithInterfaces<MarketGameStaticModel>().Eager();
    container.BindWithInterfaces<MarketGameDynamicModel>().Eager();
    container.Bind<GalvoreUserModel, UserModel>();
    // Binds the object this installer already holds, so saveSystem has to be filled before
    // InstallBindings runs.
    container.BindInstance(saveSystem);
    container.BindWithInterfaces<InGameSystem>();
    BindCalls<CallSaveData, CallLoadData>(container);
}

} // namespace game
