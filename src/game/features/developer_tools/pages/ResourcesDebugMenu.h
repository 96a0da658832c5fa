#pragma once

#include "game/base/frameworks/overlay/IGameEditorMenu.h"

namespace game {

class ICurrenciesSystem;
class MarketSystem;

/// The overlay's page that shows the island's money and adds to it. Each park injects it as it starts.
class ResourcesDebugMenu : public IGameEditorMenu {
public:
    static constexpr double SmallMoney = 1e13;
    static constexpr double MediumMoney = 1e65;
    static constexpr double LargeMoney = 1e129;

    static void Describe(Type<ResourcesDebugMenu>& type);
    static ResourcesDebugMenu& Instance();

    std::string name() const override { return "Resources"; }
    bool showInMenuBar() const override { return true; }
    void Enable() override {}
    void Disable() override {}
    void DrawEditor() override;
    void DrawGizmos() override {}

private:
    Inject<MarketSystem> marketSystem;
    Inject<ICurrenciesSystem> _currenciesSystem;
};

} // namespace game
