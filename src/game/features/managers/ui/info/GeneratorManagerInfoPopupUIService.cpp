/*
 * Connects the manager popup to the rest of the managers' UI. One service wraps the manager's
 * widget model for the popup and answers whether the next level brings automation. A separate
 * listener reacts when the popup goes away, by bringing the list of managers up to date.
 */
#include "game/features/managers/ui/info/GeneratorManagerInfoPopupUIService.h"

#include "game/features/managers/GeneratorManagersUseCases.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"
#include "game/features/managers/ui/list/GeneratorManagersMenu.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"

namespace game {

namespace {

class GeneratorManagerInfoPopupUIModel : public IGeneratorManagerInfoPopupUIModel {
public:
    explicit GeneratorManagerInfoPopupUIModel(Ref<IGeneratorManagerWidgetModel> manager)
        : _manager(std::move(manager)) {}

    // The id is taken from the wrapped model, so the popup's id and the manager it draws cannot
    // differ.
    std::string Id() const override { return _manager->ManagerId(); }
    Ref<IGeneratorManagerWidgetModel> GeneratorManagerWidgetModel() const override { return _manager; }

private:
    Ref<IGeneratorManagerWidgetModel> _manager;
};

class GeneratorManagerInfoPopupUIService : public IGeneratorManagerInfoPopupUIService {
public:
    static void Describe(Type<GeneratorManagerInfoPopupUIService>& type) { INJECT(_managersService); }

    Ref<IGeneratorManagerInfoPopupUIModel> GetInfoPopupUIModel(const std::string& managerId) override {
        // Each call wraps the model in a new object, which holds a reference to it for as long as
        // the popup keeps it.
        return New<GeneratorManagerInfoPopupUIModel>(_managersService->GetGeneratorManagerModel(managerId));
    }

    bool ShouldShowNextLevelAutomatizationPanel(const std::string& managerId) const override {
        return _managersService->IsManagerUnlockingAutomationOnNextLevel(managerId);
    }

private:
    Inject<IGeneratorManagersUIService> _managersService;
};

class GeneratorManagerInfoPopupEventsListener : public IGeneratorManagerInfoPopupEventsListener {
public:
    static void Describe(Type<GeneratorManagerInfoPopupEventsListener>& type) { INJECT(_uiSystem, _useCases); }

    void OnCloseButtonClicked() override {
        // The popup may have been opened without the list behind it, so the list is refreshed only
        // if it is visible. Its cards then show a manager who was hired or promoted in the popup.
        if (const auto menu = _uiSystem->FindVisibleMenu<GeneratorManagersMenu>()) {
            menu->Refresh();
        }
    }

    void OnLevelUpManager(const std::string& managerId) { _useCases->LevelUpManager(managerId); }
    void OnGachaponButtonClicked() {
        LeaveFor({this, [this] { _uiSystem->ShowGachaponMenu(); }});
    }
    void OnShopMenuButtonClicked() {
        LeaveFor({this, [this] { _uiSystem->ShowShopMenu(); }});
    }

private:
    void LeaveFor(const Action<>& openOther) {
        _uiSystem->Popups->HideCurrentPopup();
        _uiSystem->HideTopMostMenu(openOther);
    }

    Inject<GalvoraUISystem> _uiSystem;
    Inject<GeneratorManagersUseCases> _useCases;
};

} // namespace

// The popup gets both classes injected through their interfaces, as neither can be named outside
// this unnamed namespace.
REGISTER(GeneratorManagerInfoPopupUIService);
REGISTER(GeneratorManagerInfoPopupEventsListener);
BIND_UI_SERVICE(IGeneratorManagerInfoPopupUIService, GeneratorManagerInfoPopupUIService);
BIND_UI_SERVICE(IGeneratorManagerInfoPopupEventsListener, GeneratorManagerInfoPopupEventsListener);

} // namespace game
