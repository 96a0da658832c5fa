// Not built yet: what the menus show of the permanent boosters.

#include "game/ui/shop/permanent_boosters/IPermanentBoostersUIService.h"

#include "game/ui/core/installers/UIServices.h"

namespace game::ui {
namespace {

class PendingPermanentBoostersUIService : public IPermanentBoostersUIService {
public:
    Ref<IPermanentBoostersMultiPurposeWidgetUIModel> GetUIModel() const override { return nullptr; }
};

} // namespace

BIND_UI_SERVICE(IPermanentBoostersUIService, PendingPermanentBoostersUIService);

} // namespace game::ui
