/*
 * Maps each active perk to a card model, in the order in which ActivePerks lists them.
 */
#include "game/features/managers_event/perks/ui/PerksCollectionMenuService.h"

#include "game/features/managers_event/perks/IPerksSystem.h"
#include "game/features/managers_event/perks/PerkBaseController.h"
#include "game/features/managers_event/perks/ui/PerkCardWidgetModel.h"
#include "game/ui/UIServices.h"

namespace game {

DESCRIBE(PerksCollectionMenuService) {
    INJECT(_container, _perksSystem);
}

List<Ref<IPerkCardWidgetModel>> PerksCollectionMenuService::PerkModels() const {
    return _perksSystem->ActivePerks().Select([this](const Ref<IPerkController>& perk) {
        // Only the id is passed on, and the model looks up the perk again by itself. The cast to
        // the interface gives the result the list's element type.
        return Ref<IPerkCardWidgetModel>(_container->Create<PerkCardWidgetModel>(perk->Model()->Id()));
    });
}

BIND_UI_SERVICE(IPerksCollectionMenuService, PerksCollectionMenuService);

} // namespace game
