// Not built yet: the seasonal sales. None is ever active.

#include "game/modules/offers/season_sales/GalvoraSeasonSaleEventListener.h"

#include "game/ui/core/installers/UIServices.h"

namespace game::modules {

BIND_UI_SERVICE(GalvoraSeasonSaleEventListener, GalvoraSeasonSaleEventListener);

bool GalvoraSeasonSaleEventListener::IsAnySaleActive() const {
    return false;
}

} // namespace game::modules
