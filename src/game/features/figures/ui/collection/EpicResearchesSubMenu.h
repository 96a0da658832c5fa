#pragma once

#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/ui/submenus/SubMenu.h"

namespace game {

class EpicResearchMenuGroup;
class GeneratorModelBase;
class IEpicResearchesUIService;
class MarketButton;

/// A page with the figures of one type or category, and the ways to the machines and to the collection. It opens on the
/// premium cars.
class EpicResearchesSubMenu : public SubMenu {
public:
    static void Describe(Type<EpicResearchesSubMenu>& type);

    void ResetResearchMenuGroupByType(eResearchType type);
    void ResetResearchMenuGroupByCategory(eResearchCategory category, const Ref<GeneratorModelBase>& generator);
    void ResetResearches();
    void UnloadWidgets();
    void Refresh() override;

protected:
    void PreShow() override { ResetResearchMenuGroupByType(eResearchType::PREMIUM_CAR); }
    void PostHide() override { Dispose(); }
    void InitializeInternal() override;
    void DisposeInternal() override { UnloadWidgets(); }
    void SubscribeToEventsInternal() override;
    void UnSubscribeToEventsInternal() override;

private:
    void OnGetMoreFiguresClicked();
    void OnFigureCollectionClicked();

    Inject<IEpicResearchesUIService> _epicResearchesUIService;
    Ref<EpicResearchMenuGroup> _epicResearchMenuGroup;
    Ref<MarketButton> _getMoreFiguresButton;
    Ref<MarketButton> _figureCollectionButton;
};

} // namespace game
