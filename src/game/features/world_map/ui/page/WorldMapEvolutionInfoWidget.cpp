/*
 * Passes the listener down to the state widgets under the panel, inactive ones included, so that a
 * face shown later already has it; each face holds it weakly.
 */
#include "game/features/world_map/ui/page/WorldMapEvolutionInfoWidget.h"

#include "game/features/world_map/ui/WorldMapUIService.h"
#include "game/ui/utils/Parallax.h"

namespace game {

DESCRIBE(WorldMapEvolutionInfoBaseState) {
    INJECT(_worldMapUIService);
    OPTIONAL_PARTS(_sliderParallaxEffect);
}

REGISTER(WorldMapEvolutionInfoWidget);

void WorldMapEvolutionInfoWidget::SetListenerInternal(const Ref<IWorldMapEvolutionInfoWidgetEventsListener>& listener) {
    for (const auto& state : GetNode().GetComponentsInChildren<WorldMapEvolutionInfoBaseState>(Inactive::Include)) {
        state->SetListener(listener);
    }
}

} // namespace game
