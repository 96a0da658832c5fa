/*
 * Adds the currency picked in a dropdown. Gems are requested from the server, and the header is
 * refreshed when the call succeeds, or an error popup is shown when it fails. Any other currency
 * is added at once through the currencies system, followed by the same refresh. The dropdown's
 * options and the ids behind them are filled together during initialisation.
 */
#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/ResourceCalls.h"
#include "game/features/developer_tools/ui/ShortcutControls.h"
#include "game/hud/header/Header.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

/// Gives the tester some gems, or as much of any other currency as can be counted.
class CurrencyShortcutsWidget : public BaseWidget {
public:
    // Sent to the server as the amount of each request.
    static constexpr int GemsPerTap = 200;

    static void Describe(Type<CurrencyShortcutsWidget>& type);

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;

private:
    void AddCurrency();
    void AskForGems();
    void RefreshHeader() { _uiSystem->GetHeader().RefreshResources(); }
    void ShowError() { _uiSystem->Popups->ShowLabelPopup("UI_LABEL_POPUP_TITLE", "ERROR_DESCRIPTION"); }

    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<CallFactory> _callFactory;
    Inject<GalvoraUISystem> _uiSystem;

    Ref<Dropdown> _currency;
    Ref<Button> _addButton;
    List<std::string> _currencyIds; ///< In the order of the options.
};

DESCRIBE(CurrencyShortcutsWidget) {
    INJECT(_currenciesSystem, _gameStaticModel, _callFactory, _uiSystem);
    FIELDS(_currency, _addButton);
}

void CurrencyShortcutsWidget::InitializeInternal() {
    _currencyIds = _gameStaticModel->resources.Keys();
    // The upper case is for display only. Refill gets one option per id in the same order, which
    // AddCurrency depends on.
    Refill(*_currency, _currencyIds.Select(ToUpper));
}

void CurrencyShortcutsWidget::SubscribeToEventsInternal() {
    Listen(_addButton->onClick, {this, &CurrencyShortcutsWidget::AddCurrency});
}

void CurrencyShortcutsWidget::AddCurrency() {
    // The option's position is the index into the ids, so the id keeps its own spelling.
    const std::string& id = _currencyIds[_currency->Value()];
    if (id == CurrencyIds::Gems) {
        AskForGems();
        return;
    }
    // The largest finite double, about 1.8e308.
    _currenciesSystem->Add(id, std::numeric_limits<double>::max(), {}, {}, /*skipEventProgressCheck=*/false,
                           "SHORTCUT");
    RefreshHeader();
}

// Nothing is added here before the server answers, and the header changes only through the success
// callback.
void CurrencyShortcutsWidget::AskForGems() {
    const Ref<CallAddPremium> call = _callFactory->Create<CallAddPremium>();
    call->SetCurrency(CurrencyIds::Gems);
    call->SetAmount(GemsPerTap);
    call->Call({this, &CurrencyShortcutsWidget::RefreshHeader}, {this, &CurrencyShortcutsWidget::ShowError});
}

} // namespace game
