/*
 * Downloads the list of A/B tests when the widget is enabled, offers it in two dropdowns and asks
 * the server to put the user into the chosen variant. DownloadTests keeps trying until a reply
 * arrives, ReadTests parses it, and ShowTests fills the first dropdown, whose selection decides
 * what ShowVariants puts into the second. The button sends the choice, and its callback saves and
 * restarts the game.
 */
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/CoreServerSettings.h"
#include "game/base/server/calls/UserCalls.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/developer_tools/ui/ShortcutControls.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "platform/device/Http.h"

namespace game {

/// One variant of an A/B test.
struct ABTest {
    std::string test;
    std::string variant;
};

/// Lists the server's A/B tests, puts the tester into a variant, and restarts the game into it.
class ABTestsShortcutsWidget : public BaseWidget {
public:
    static void Describe(Type<ABTestsShortcutsWidget>& type);

protected:
    void OnEnable() override;
    void SubscribeToEventsInternal() override;

private:
    /// Tries until it has a reply, or the widget is hidden.
    Routine DownloadTests();
    void ShowTests();
    void ShowVariants();
    void ForceABTest();
    void OnForced();

    Inject<CallFactory> _callFactory;
    Inject<CoreServerSettings> _serverSettings;
    Inject<RestartManager> _restartManager;
    Inject<SaveSystem> _saveSystem;

    Ref<Dropdown> _testDropdown;
    Ref<Dropdown> _variantDropdown;
    Ref<Button> _forceButton;
    // Unset until a reply has been read. ShowTests and ShowVariants dereference it and must not
    // run earlier.
    std::optional<List<ABTest>> _currentTests;
};

namespace {

constexpr double SecondsBetweenTries = 5;

/// Reads "test/variant,test/variant". None when an entry has no variant.
std::optional<List<ABTest>> ReadTests(const std::string& reply) {
    List<ABTest> tests;
    for (const std::string& entry : Split(reply, ',')) {
        const List<std::string> pieces = Split(entry, '/');
        // One bad entry rejects the whole reply. "shop/a,shop/b" gives two entries, "shop/a,hud"
        // gives none, and in "shop/a/b" the third piece is ignored.
        if (pieces.Count() < 2) {
            return std::nullopt;
        }
        tests.Add({pieces[0], pieces[1]});
    }
    return tests;
}

} // namespace

DESCRIBE(ABTestsShortcutsWidget) {
    INJECT(_callFactory, _serverSettings, _restartManager, _saveSystem);
    FIELDS(_testDropdown, _variantDropdown, _forceButton);
}

void ABTestsShortcutsWidget::OnEnable() {
    // Tests already read are kept when the widget is shown again. After an interrupted download or
    // an unreadable reply the value is still unset, so the next showing starts over.
    if (!_currentTests) {
        StartRoutine(DownloadTests());
    }
}

void ABTestsShortcutsWidget::SubscribeToEventsInternal() {
    Listen(_testDropdown->onValueChanged, {this, &ABTestsShortcutsWidget::ShowVariants});
    Listen(_forceButton->onClick, {this, &ABTestsShortcutsWidget::ForceABTest});
}

Routine ABTestsShortcutsWidget::DownloadTests() {
    const std::string token = _serverSettings->GeoIpToken();
    const std::string url = _serverSettings->serverURL() + "ABTests/GetData?p=" + token;
    platform::HttpResponse response = co_await platform::Http::Get(url);
    while (response.HasFailed()) {
        // An error may quote the address.
        Debug::LogError("Unable to obtain ab tests:" + Replace(response.Error(), token, "***"));
        // Waits before the next request, so that a server in trouble is not called in a tight
        // loop.
        co_await RealSeconds(SecondsBetweenTries);
        response = co_await platform::Http::Get(url);
    }
    _currentTests = ReadTests(response.body);
    // An unreadable reply is not requested again here, and the dropdowns stay as they were.
    if (_currentTests) {
        ShowTests();
    }
}

void ABTestsShortcutsWidget::ShowTests() {
    List<std::string> names;
    for (const ABTest& entry : *_currentTests) {
        // The list has an entry per variant, so a test's name can occur several times:
        // "shop/a,shop/b,hud/x" offers "shop" and "hud".
        if (!names.Contains(entry.test)) {
            names.Add(entry.test);
        }
    }
    Refill(*_testDropdown, names);
    // Called directly, so that the variants match the selected test without relying on Refill to
    // raise onValueChanged.
    ShowVariants();
    // Enabled only now that there is something to choose from.
    _testDropdown->SetIsInteractable(true);
    _variantDropdown->SetIsInteractable(true);
}

void ABTestsShortcutsWidget::ShowVariants() {
    // SelectedText may hold nothing. An empty optional equals no string, so the variants then come
    // out empty.
    const auto isOfSelectedTest = [this](const ABTest& entry) { return entry.test == SelectedText(*_testDropdown); };
    Refill(*_variantDropdown, _currentTests->Where(isOfSelectedTest).Select(std::mem_fn(&ABTest::variant)));
}

void ABTestsShortcutsWidget::ForceABTest() {
    const std::optional<std::string> test = SelectedText(*_testDropdown);
    const std::optional<std::string> variant = SelectedText(*_variantDropdown);
    // Without a test and a variant there is nothing to send, for instance when the button is
    // tapped before the download is done.
    if (!test || !variant) {
        return;
    }
    const Ref<CallForceABTest> call = _callFactory->Create<CallForceABTest>();
    call->SetAbTest(*test);
    call->SetVariant(*variant);
    call->Call({this, &ABTestsShortcutsWidget::OnForced});
}

void ABTestsShortcutsWidget::OnForced() {
    // Saved first, so that the restart does not begin before the current state has been handed to
    // the save system.
    _saveSystem->Save();
    _restartManager->Restart();
}

} // namespace game
