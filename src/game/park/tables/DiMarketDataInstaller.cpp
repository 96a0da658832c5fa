#include "game/park/tables/DiMarketDataInstaller.h"

#include "game/modules/offers/in_game/InGameSystem.h"
#include "game/modules/shared/user/GalvoreUserModel.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/server/CallFactory.h"
#include "game/server/saves/SaveCalls.h"
#include "game/server/saves/SaveSystem.h"

namespace game::park {

DESCRIBE(DiMarketDataInstaller) {
    FIELDS(saveSystem);
}

void DiMarketDataInstaller::InstallBindings(Container& container) {
    container.BindWithInterfaces<MarketGameStaticModel>().Eager();
    container.BindWithInterfaces<MarketGameDynamicModel>().Eager();
    container.Bind<GalvoreUserModel, UserModel>();
    container.BindInstance(saveSystem);
    container.BindWithInterfaces<InGameSystem>();
    BindCalls<CallSaveData, CallLoadData>(container);
}

} // namespace game::park
