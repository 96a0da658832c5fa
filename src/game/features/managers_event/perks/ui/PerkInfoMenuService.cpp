/*
 * Builds the card model through the container and not with a plain constructor, because the model
 * needs its injected services to find the perk.
 */
#include "game/features/managers_event/perks/ui/PerkInfoMenuService.h"

#include "game/features/managers_event/perks/ui/PerkCardWidgetModel.h"
#include "game/ui/UIServices.h"

namespace game {

DESCRIBE(PerkInfoMenuService) {
    INJECT(_container);
}

Ref<IPerkCardWidgetModel> PerkInfoMenuService::GetPerkModel(const std::string& perkId) const {
    return _container->Create<PerkCardWidgetModel>(perkId);
}

BIND_UI_SERVICE(IPerkInfoMenuService, PerkInfoMenuService);

} // namespace game
