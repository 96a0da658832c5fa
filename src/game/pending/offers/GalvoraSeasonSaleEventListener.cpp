// Not built yet: the seasonal sales. None is ever active.

#include "game/features/offers/season_sales/GalvoraSeasonSaleEventListener.h"

#include "game/ui/UIServices.h"

namespace game {

BIND_UI_SERVICE(GalvoraSeasonSaleEventListener, GalvoraSeasonSaleEventListener);

bool GalvoraSeasonSaleEventListener::IsAnySaleActive() const {
    return false;
}

} // namespace game
