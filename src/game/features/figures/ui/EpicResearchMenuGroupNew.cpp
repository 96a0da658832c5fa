/*
 * Turns a list of research ids into card models through the UI service and hands them to the pool.
 */
#include "game/features/figures/ui/EpicResearchMenuGroupNew.h"

#include "game/features/figures/ui/IEpicResearchesUIService.h"

namespace game {

DESCRIBE(EpicResearchMenuGroupNew) {
    INJECT(_epicResearchesUIService);
}

void EpicResearchMenuGroupNew::SetData(const List<std::string>& researchIds) {
    ShowWidgets(researchIds.Select(
        [this](const std::string& id) { return _epicResearchesUIService->GetEpicResearchWidgetUIModel(id); }));
}

// Names the node after its research, which tells the cards apart.
void EpicResearchMenuGroupNew::SpawnWidgetInternal(EpicResearchWidgetNew& card) {
    card.GetNode().SetName(card.Model()->Id());
}

} // namespace game
