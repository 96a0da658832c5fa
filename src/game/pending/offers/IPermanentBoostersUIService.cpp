// Not built yet: what the menus show of the permanent boosters.

#include "game/features/offers/permanent_boosters/ui/IPermanentBoostersUIService.h"

#include "game/ui/UIServices.h"

namespace game {
namespace {

class PendingPermanentBoostersUIService : public IPermanentBoostersUIService {
public:
    Ref<IPermanentBoostersMultiPurposeWidgetUIModel> GetUIModel() const override { return nullptr; }
};

} // namespace

BIND_UI_SERVICE(IPermanentBoostersUIService, PendingPermanentBoostersUIService);

} // namespace game
