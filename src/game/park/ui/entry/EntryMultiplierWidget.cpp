/*
 * Runs the strip with the multiplier toggles and the button that levels all the lanes. A pressed
 * toggle goes to the model and then to the listener, while a refresh goes the other way and
 * selects the toggle that matches the model. A flag keeps the second path from setting off the
 * first.
 */
#include "game/park/ui/entry/EntryMultiplierWidget.h"

#include "game/park/ui/entry/IEntryMenuUIService.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/submenus/MarketToggleButton.h"
#include "game/ui/widgets/prices/ButtonPriceReactive.h"

namespace game {

DESCRIBE(EntryMultiplierWidget::MultiplierButtonInfo) {
    FIELDS(Button, Multiplier);
}

DESCRIBE(EntryMultiplierWidget) {
    FIELDS(_priceButton, _upgradeButton, _toggleButtonInfo);
}

void EntryMultiplierWidget::InitializeInternal() {
    for (const MultiplierButtonInfo& toggle : _toggleButtonInfo) {
        toggle.Button->Initialize();
    }
}

void EntryMultiplierWidget::SubscribeToEventsInternal() {
    for (const MultiplierButtonInfo& toggle : _toggleButtonInfo) {
        // The enum's value is the number of levels itself, so x5 gives 5. The handler keeps its
        // own copy, since the loop is long over when it runs.
        const int multiplier = static_cast<int>(toggle.Multiplier);
        Listen(toggle.Button->onSelected,
               {this, [this, multiplier](MarketToggleButton&) { OnToggleSelected(multiplier); }});
    }
    Listen(_upgradeButton->onClick, {this, [this] { _listener->OnUpgradeAllClicked(); }});
}

void EntryMultiplierWidget::RefreshInternal() {
    RefreshPrice();
    // Selecting a toggle from code may raise onSelected as a press does, and the model and the
    // listener must not take that for a choice.
    _ignoreCallbacks = true;
    for (const MultiplierButtonInfo& toggle : _toggleButtonInfo) {
        if (static_cast<int>(toggle.Multiplier) == _model->SelectedMultiplier()) {
            toggle.Button->Select();
        }
    }
    _ignoreCallbacks = false;
}

// Runs on each tick as well as on a refresh, so the price follows the lanes while the menu is
// open.
void EntryMultiplierWidget::RefreshPrice() {
    _priceButton->SetRequiredPrice(_model->TotalUpgradeCost());
    if (_model->AllBuiltCheckoutsAreMaxLevel()) {
        _priceButton->ShowAsMaxReached();
    } else {
        _priceButton->ShowAsNormal();
    }
}

void EntryMultiplierWidget::OnToggleSelected(int multiplier) {
    if (!_ignoreCallbacks) {
        // The model comes first, so that a listener asking for the total gets it at the new
        // multiplier.
        _model->SetSelectedMultiplier(multiplier);
        _listener->OnMultiplierSelected(multiplier);
    }
}

} // namespace game
