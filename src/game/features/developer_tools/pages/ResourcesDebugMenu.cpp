/*
 * Shows the current money of the park and adds one of three fixed amounts to it at a tap, both
 * through the injected currencies system, so the label reflects an addition when the page is next
 * drawn.
 */
#include "game/features/developer_tools/pages/ResourcesDebugMenu.h"

#include "engine/ui/immediate/Gui.h"
#include "game/base/kernel/format/ExtensionsUtil.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(ResourcesDebugMenu) {
    INJECT(marketSystem, _currenciesSystem);
}

ResourcesDebugMenu& ResourcesDebugMenu::Instance() {
    return TheGameEditorMenu<ResourcesDebugMenu>();
}

void ResourcesDebugMenu::DrawEditor() {
    // The page can be drawn before any park has injected it, or while no island is current, so
    // both are checked before the currencies system is touched.
    if (!marketSystem || !marketSystem->CurrentIslandModel()) {
        Gui::Box("The park has not been loaded");
        return;
    }
    Gui::Box("Money: " + ToShortUnitWithUnits(_currenciesSystem->GetAmount(CurrencyIds::Money)));
    for (const double amount : {SmallMoney, MediumMoney, LargeMoney}) {
        if (Gui::Button("Add " + ToShortUnitWithUnits(amount))) {
            _currenciesSystem->Add(CurrencyIds::Money, amount, {});
        }
    }
}

} // namespace game
