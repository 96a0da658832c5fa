/*
 * Shows an island's money as a number and a separate unit, along with its production per minute.
 * The group remembers the current island's id, reads the balance from the market and passes it to
 * the inner widget. Amounts are pushed in by calls, so a changed balance appears only after
 * another call.
 */
#include "game/ui/widgets/stats/MoneyWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/ExtensionsUtil.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(MoneyWidget) {
    FIELDS(_moneyIcon, _moneyLabel, _moneyUnitLabel);
}

bool MoneyWidget::SetMoney(double money) {
    std::string unit;
    const std::string number = ToShortUnit(money, unit);
    // The unit is written before the early return, so it is brought up to date even when the
    // number reads the same.
    _moneyUnitLabel->SetText(unit);
    if (number == _moneyLabel->Text()) {
        return false;
    }
    _moneyLabel->SetText(number);
    return true;
}

DESCRIBE(MoneyGroupWidget) {
    INJECT(_marketSystem, _tutorialSystem);
    FIELDS(_moneyWidget, _moneyGeneration, _moneyGenerationLabel);
}

void MoneyGroupWidget::SetCurrentIsland(const std::string& id) {
    // The id must be stored first, since ShowCurrentMoneyType reads it.
    _currentId = id;
    ShowCurrentMoneyType();
}

void MoneyGroupWidget::ShowCurrentMoneyType() {
    _moneyWidget->GetNode().SetActive(true);
    ShowExtraMoneyType(_currentId);
}

void MoneyGroupWidget::ShowExtraMoneyType(const std::string& id) {
    // _currentId is left alone, so ShowCurrentMoneyType can bring back the island's own balance.
    SetMoney(_marketSystem->GetMoney(id));
}

void MoneyGroupWidget::SetMoney(double money, const std::string& id) {
    _moneyWidget->SetMoney(money);
}

void MoneyGroupWidget::HideAll() {
    _moneyWidget->GetNode().SetActive(false);
}

void MoneyGroupWidget::ShowMoneyGeneration() {
    // The wish is stored apart from the node's state, so a refresh during the basic tutorial hides
    // the node without losing it.
    _showsGeneration = true;
    RefreshGeneration();
}

void MoneyGroupWidget::HideMoneyGeneration() {
    _showsGeneration = false;
    RefreshGeneration();
}

void MoneyGroupWidget::RefreshGeneration() {
    // The first tutorial hurries the park along, so what it earns then would look like a loss afterwards.
    _moneyGeneration->SetActive(_showsGeneration && !_tutorialSystem->IsBasicTutorialPlaying());
    const double perMinute = _marketSystem->CurrentIslandModel()->CalculateIslandProductionPerMinute();
    const std::string amount = "<color=#6EFF7B>" + ToShortUnitWithUnits(perMinute) + "</color>";
    _moneyGenerationLabel->SetText(Format(Localization::Get("CM_PER_MIN", "COMMON"), amount));
}

} // namespace game
