#pragma once

#include "game/features/researches/ui/PermanentResearchWidget.h"
#include "game/ui/widgets/pools/PooledWidgets.h"

namespace game {

class GemSpendingService;

/// Keeps a row for every permanent research, and buys the levels that the rows ask for.
class PermanentResearchesMenuController : public Component, public IPermanentResearchesEventsListener {
public:
    static void Describe(Type<PermanentResearchesMenuController>& type);

    /// Gives the rows back to the park's pool, and takes fresh ones.
    void RebuildWidgets();
    void RefreshWidgets();
    void OnUpgradeButtonClick(const IPermanentResearchWidgetModel& model) override;

private:
    Inject<SceneObjectPool> _gameplayPool;
    Inject<IResearchesSystem> _researchesSystem;
    Inject<Container> _container;
    Inject<GemSpendingService> _gemSpending;
    Ref<Node> _widgetsParent;
    PooledWidgets<PermanentResearchWidget> _widgets;
};

} // namespace game
