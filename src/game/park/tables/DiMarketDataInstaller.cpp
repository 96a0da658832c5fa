#include "game/park/tables/DiMarketDataInstaller.h"

#include "game/modules/shared/user/GalvoreUserModel.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game::park {

REGISTER(DiMarketDataInstaller);

void DiMarketDataInstaller::InstallBindings(Container& container) {
    container.BindWithInterfaces<MarketGameStaticModel>().Eager();
    container.BindWithInterfaces<MarketGameDynamicModel>().Eager();
    container.Bind<GalvoreUserModel, UserModel>();
}

} // namespace game::park
