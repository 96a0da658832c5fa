/*
 * Answers whether the menus should show a prestige alert with a fixed no, through a bound UI
 * service.
 */
#include "game/features/prestige/ui/IStellarPrestigeUIService.h"

#include "game/ui/UIServices.h"

namespace game {

class PendingStellarPrestigeUIService : public IStellarPrestigeUIService {
public:
    bool ShouldShowPrestigeAlert() const override { return false; }
};

BIND_UI_SERVICE(IStellarPrestigeUIService, PendingStellarPrestigeUIService);

} // namespace game
