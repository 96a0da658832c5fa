#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Button;
class Label;
} // namespace engine

namespace game {

class ICostRebalanceService;
class MarketSystem;

/// Shows a tester what multiplies the island's production and its prices.
class MultipliersShortcutsWidget : public BaseWidget {
public:
    static void Describe(Type<MultipliersShortcutsWidget>& type);

    void RefreshLog();

protected:
    void InitializeInternal() override { RefreshLog(); }
    void SubscribeToEventsInternal() override;

private:
    Inject<ICostRebalanceService> _costRebalanceService;
    Inject<MarketSystem> _marketSystem;
    Ref<Button> _refreshButton;
    Ref<Label> _logLabel;
};

} // namespace game
