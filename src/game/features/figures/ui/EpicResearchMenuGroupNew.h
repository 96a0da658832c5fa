/*
 * Declares a pool of figure cards that is filled from research ids, with the models made on the
 * way.
 */
#pragma once

#include "game/features/figures/ui/EpicResearchWidgetNew.h"
#include "game/features/figures/ui/EpicResearchWidgetUIModel.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace game {

class IEpicResearchesUIService;

/// A card for each of a list of figures.
class EpicResearchMenuGroupNew : public WidgetPool<EpicResearchWidgetNew, IEpicResearchWidgetUIModel> {
public:
    static void Describe(Type<EpicResearchMenuGroupNew>& type);

    void SetData(const List<std::string>& researchIds);
    // Takes no ids, so a changed list has to go through SetData instead.
    void Refresh() { RefreshWidgets(); }

protected:
    void SpawnWidgetInternal(EpicResearchWidgetNew& card) override;

private:
    Inject<IEpicResearchesUIService> _epicResearchesUIService;
};

} // namespace game
