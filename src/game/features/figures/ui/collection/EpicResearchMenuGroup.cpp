/*
 * Keeps a list of figure ids and the pooled widgets made from it. SetData changes only the ids,
 * ResetWidgets rebuilds the widgets from them, and Refresh redraws the widgets that exist without
 * reordering them.
 */
#include "game/features/figures/ui/collection/EpicResearchMenuGroup.h"

#include "game/base/kernel/pools/SceneObjectPool.h"

namespace game {

DESCRIBE(EpicResearchMenuGroup) {
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    FIELDS(_researchMenuGroupParent, _poolString);
}

void EpicResearchMenuGroup::CreateResearchMenuWidgets() {
    for (const std::string& id : _researchesIDs) {
        EpicResearchMenuWidget& widget = _researchWidgets.Take(*_gameplayPool, _poolString, *_researchMenuGroupParent);
        widget.SetResearchData(id);
        if (widget.IsResearchActive()) {
            // Each owned figure moves ahead of those before it: if a and c of a, b, c are owned, c
            // stands before a.
            widget.GetNode().SetAsFirstSibling();
        }
    }
}

void EpicResearchMenuGroup::ResetWidgets() {
    UnloadResearchMenuWidgets();
    CreateResearchMenuWidgets();
}

// With the ids gone, ResetWidgets makes nothing until SetData is called again.
void EpicResearchMenuGroup::UnloadWidgets() {
    UnloadResearchMenuWidgets();
    _researchesIDs.Clear();
}

void EpicResearchMenuGroup::Refresh() {
    for (const Ref<EpicResearchMenuWidget>& widget : _researchWidgets.All()) {
        widget->RefreshResearch();
        widget->RefreshVisuals();
    }
}

} // namespace game
