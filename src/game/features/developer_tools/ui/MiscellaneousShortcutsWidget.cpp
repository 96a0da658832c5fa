/*
 * Gives each button one cheat: two add to statistics kept by MarketSystem, two work the piggy
 * bank, and one adds points to the current season pass. The statistics and the points take their
 * amount from the same input field, read at the moment of the press. The labels show the two
 * statistics and are written again when the widget is enabled and after a statistic is added.
 */
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/NumberExtensions.h"
#include "game/features/developer_tools/ui/ShortcutControls.h"
#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/features/season_pass/SeasonPassPointsUseCases.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

/// Adds days, videos and points of the season pass by the amount that the tester types, and works the piggy bank.
class MiscellaneousShortcutsWidget : public BaseWidget {
public:
    // The same keys are used to add to a statistic and to read it back for its label, so the two
    // stay in step.
    static constexpr const char* LOGIN_DAYS = "DAYS_LOGIN";
    static constexpr const char* ADS_SEEN = "ADS_SEEN";

    static void Describe(Type<MiscellaneousShortcutsWidget>& type);

protected:
    // The counts can change while the widget is disabled, so the labels are read afresh each time
    // it comes back.
    void OnEnable() override { RefreshLabels(); }
    void SubscribeToEventsInternal() override;

private:
    /// Adds at least 1.
    void AddStatistic(const std::string& key);
    void AddSeasonPassPoints();
    void RefreshLabels();

    Inject<MarketSystem> _marketSystem;
    Inject<IPiggyBankSystem> _piggyBankSystem;
    Inject<SeasonPassPointsUseCases> _seasonPassPointsUseCases;

    Ref<Button> _addLoginDayButton;
    Ref<Label> _loginDayLabel;
    Ref<Button> _addAdsSeenButton;
    Ref<Label> _adsSeenLabel;
    Ref<Button> _resetPiggyButton;
    Ref<Button> _addPiggyButton;
    Ref<Button> _addSeasonPassPointsButton;
    Ref<InputField> _amountField;
};

DESCRIBE(MiscellaneousShortcutsWidget) {
    INJECT(_marketSystem, _piggyBankSystem, _seasonPassPointsUseCases);
    FIELDS(_addLoginDayButton, _loginDayLabel, _addAdsSeenButton, _adsSeenLabel, _resetPiggyButton, _addPiggyButton,
           _addSeasonPassPointsButton, _amountField);
}

void MiscellaneousShortcutsWidget::SubscribeToEventsInternal() {
    Listen(_addLoginDayButton->onClick, {this, [this] { AddStatistic(LOGIN_DAYS); }});
    Listen(_addAdsSeenButton->onClick, {this, [this] { AddStatistic(ADS_SEEN); }});
    Listen(_resetPiggyButton->onClick, {this, [this] { _piggyBankSystem->ResetBank(); }});
    Listen(_addPiggyButton->onClick, {this, [this] { _piggyBankSystem->AddIncome(); }});
    Listen(_addSeasonPassPointsButton->onClick, {this, &MiscellaneousShortcutsWidget::AddSeasonPassPoints});
}

void MiscellaneousShortcutsWidget::AddStatistic(const std::string& key) {
    // A blank field or "abc" reads as 0 and is raised to 1, "-5" also becomes 1, and "7" stays 7.
    // A press therefore moves the count up.
    _marketSystem->AddToStatistic(key, std::max(IntegerOf(*_amountField), 1));
    RefreshLabels();
}

void MiscellaneousShortcutsWidget::AddSeasonPassPoints() {
    // Unlike AddStatistic, this has no lower limit of 1: a blank field passes 0 on. The labels
    // show no season pass points, so they need no refresh.
    _seasonPassPointsUseCases->AddPointsToCurrentSeasonPass(IntegerOf(*_amountField), /*addToCache=*/false, "SHORTCUT");
}

void MiscellaneousShortcutsWidget::RefreshLabels() {
    _loginDayLabel->SetText("Days login: " + ToDotSeparated(_marketSystem->GetStatistic(LOGIN_DAYS), "N0"));
    _adsSeenLabel->SetText("Ads seen: " + ToDotSeparated(_marketSystem->GetStatistic(ADS_SEEN), "N0"));
}

} // namespace game
