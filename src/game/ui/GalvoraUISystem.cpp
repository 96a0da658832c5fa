/*
 * Runs the park's HUD, header and menu stack, and holds the widgets that menus share. GetMenu
 * creates a menu on first use and keeps it by name; the show and hide callbacks then lock or free
 * the camera and the selection, reorder the header and send bus events. InitializeInternal comes
 * first, since it prepares the widgets and subscribes to the server's second tick, which refreshes
 * event progress and season sales. Showing and hiding the HUD share one stored sequence, and the
 * header's visibility depends on both _isHeaderShown and the menus in the stack.
 */
#include "game/ui/GalvoraUISystem.h"

#include "engine/render/Camera.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/scene/Assets.h"
#include "engine/scene/Scene.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/RectTransform.h"
#include "game/base/data/screens/SplashScreen.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/utils/ColorLibrary.h"
#include "game/base/server/ServerTimeController.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/offers/interstitials/IInterstitialEventsListener.h"
#include "game/features/prestige/ui/StellarPrestigeRevampMenu.h"
#include "game/features/prestige/ui/StellarResetMenu.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/hud/MainMenu.h"
#include "game/hud/header/Header.h"
#include "game/hud/navigation/UINavigationSystem.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/effects/QuestProgressFxUseCases.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/presentation/IProfitsWorldViewSystem.h"
#include "game/park/selection/SelectSystem.h"
#include "game/park/ui/employees/IEmployeesProgressSystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/animations/UIAnimations.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"
#include "game/ui/menus/PopupMenu.h"
#include "game/ui/popups/WaitingServerResponsePopup.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/themes/MenuThemeController.h"
#include "game/ui/widgets/focus/FocusOnElementWidget.h"
#include "game/ui/widgets/focus/FocusOnUIElementWidget.h"
#include "game/ui/widgets/notifications/NotificationsWidgetController.h"
#include "game/ui/widgets/popups/MissingResourcesPopupWidget.h"
#include "game/ui/widgets/stats/MoneyWidget.h"

namespace game {
namespace {

constexpr float MainMenuFadeSeconds = 0.2f;
constexpr float HeaderFadeSeconds = 0.2f;

// False for a menu that is not a MarketMenu, as well as for one that leaves the camera on.
bool HidesCamera(const Ref<Menu>& menu) {
    const Ref<MarketMenu> marketMenu = menu.As<MarketMenu>();
    return marketMenu && marketMenu->HideCameraOnShow();
}

/// Its menus leave the stack for that, to outlast the park's restart.
bool IsPrestigePlaying() {
    return Scenes::FindComponent<StellarPrestigeRevampMenu>() || Scenes::FindComponent<StellarResetMenu>();
}

} // namespace

DESCRIBE(GalvoraUISystem) {
    INJECT(_container, _colorLibrary, _messageBus, _marketSystem, _saveSystem, _selectSystem, _rotatingEventsService,
           _resourcesUIService, _interstitialEventsListener, _questProgressFxUseCases, _profitsWorldViewSystem);
    // The camera is picked by id, so the container needs a binding under exactly this name.
    INJECT_ID(_worldCamera, "World");
    FIELDS(Popups, EmployeesProgressSystem, _uiContainerGroup, _uiContainerGroupDuration, _employeeProgressArea,
           _header, _whiteFrontPanel, _missingResourcesPopupWidget, _notificationsWidgetController,
           _focusOnUIElementWidget, _focusOnElementWidget, _menuThemeController);
    OPTIONAL_FIELDS(_uiCamera); // The scene gives it, not the prefab.
}

// Its life.

void GalvoraUISystem::InitializeInternal() {
    _isHeaderShown = false;
    _header->Initialize();
    EmployeesProgressSystem->Initialize();
    EmployeesProgressSystem->SetVisibility(_profitsWorldViewSystem->IsShowing());
    _mainMenu->Initialize();
    _menuThemeController->Initialize();
    _missingResourcesPopupWidget->Initialize();
    _notificationsWidgetController->Initialize();
    InitializeSeasonSales();
    // The HUD starts hidden. Completing the sequence at once with its callbacks also runs its last
    // step, which switches the HUD's node off.
    HideMainMenu(0).Complete(Callbacks::Run);
    // Null means that no menu is open, so the header takes its state and order from the HUD, which
    // has been initialized above.
    RefreshHeaderOrder(nullptr);
    // Subscribing comes last, so no event reaches a widget that is not initialized yet.
    SubscribeToEvents();
}

void GalvoraUISystem::DisposeInternal() {
    // Events stop first, so none arrives while the menus and widgets are being disposed of.
    UnSubscribeToEvents();
    _header->Dispose();
    List<Ref<Menu>> menus{_mainMenu};
    menus.AddRange(_menus.Values());
    for (const Ref<Menu>& menu : menus) {
        if (menu && menu->IsInitialized()) {
            menu->Dispose();
        }
    }
    _missingResourcesPopupWidget->Dispose();
    _notificationsWidgetController->Dispose();
}

void GalvoraUISystem::SubscribeToEvents() {
    // Unsubscribing first keeps a second call from doubling the subscriptions, which would run the
    // second tick's refresh twice.
    UnSubscribeToEvents();
    _header->SubscribeToEvents();
    _messageBus->Subscribe<ServerTimeController::SecondElapsedEvent>({this, &GalvoraUISystem::OnServerSecondElapsed});
    _missingResourcesPopupWidget->SubscribeToEvents();
}

void GalvoraUISystem::UnSubscribeToEvents() {
    _missingResourcesPopupWidget->UnSubscribeToEvents();
    _messageBus->UnSubscribeAll(this);
    _header->UnSubscribeToEvents();
}

void GalvoraUISystem::TickInternal(float deltaTime) {
    _header->Tick(deltaTime);
}

void GalvoraUISystem::OnServerSecondElapsed() {
    // Switches the camera back on at the next tick if something left it off with no menu open.
    if (!HasMenuVisible()) {
        SetIsWorldCameraOn(true);
    }
    RefreshEventProgressMenus();
    RefreshSeasonSales();
}

void GalvoraUISystem::OnUpdate() {
    // Until the park has started there is nothing to save. An expansion and a journey hide or cover the HUD.
    const bool isHudThere = _mainMenu->IsInitialized() && _mainMenu->IsVisible() && !_mainMenu->IsTransitioning() &&
                            !_whiteFrontPanel->GetNode().IsActiveSelf();
    // HasMenuVisible cannot see the prestige menus, since they have left the stack, so they are
    // checked separately.
    if (isHudThere && IsBackKeyPressed() && !HasMenuVisible() && !Scenes::FindComponent<SplashScreen>() &&
        !IsPrestigePlaying()) {
        AskWhetherToQuit();
    }
}

void GalvoraUISystem::AskWhetherToQuit() {
    // The save comes before the question, so it happens even if the player stays, and the confirm
    // action only has to quit.
    _saveSystem->Save(false);
    Popups->ShowBinaryChoicePopup("QUIT_TITLE", "QUIT_DESCRIPTION", [] { Engine::Current().RequestQuit(); });
}

// The menus.

MarketMenu& GalvoraUISystem::GetMenu(const std::string& name) {
    // The prefab is loaded and built on the first request for a name. Later requests return the
    // same instance, in whatever state it was left.
    if (!_menus.Contains(name)) {
        const Ref<MarketMenu> menu =
            Instantiate(Assets::Load<MarketMenu>(name), _menusContainer->GetNode(), _container);
        menu->GetNode().SetName(name);
        // The menu is in the map before Initialize runs, so a request for the same name from in
        // there finds it and does not build a second one.
        _menus.Add(name, menu);
        menu->Initialize();
    }
    return *FindMenu(name);
}

// Unlike GetMenu this creates nothing, so a menu that nobody has asked for yet is not found.
Ref<MarketMenu> GalvoraUISystem::FindMenu(const std::string& name) const {
    return _menus.GetOr(name);
}

// Null both for a menu that was never created and for one that exists but is hidden.
Ref<MarketMenu> GalvoraUISystem::FindVisibleMenu(const std::string& name) const {
    const Ref<MarketMenu> menu = FindMenu(name);
    return menu && menu->IsVisible() ? menu : nullptr;
}

MainMenu& GalvoraUISystem::GetMainMenu() const {
    return *_mainMenu.Cast<MainMenu>();
}

Node& GalvoraUISystem::MainMenuNode() const {
    return _mainMenu->GetNode();
}

Header& GalvoraUISystem::GetHeader() const {
    return *_header;
}

// The stack.

Ref<MarketMenu> GalvoraUISystem::CurrentMenu() const {
    // Null if there is no such menu on top, which RefreshHeaderOrder reads as the HUD being in
    // front.
    return TopMostMenu().As<MarketMenu>();
}

// A transition or an ongoing navigation counts even with an empty stack, so OnUpdate and
// OnMenusSettled do not act in the gap between two menus.
bool GalvoraUISystem::HasMenuVisible() const {
    // Whoever leads the player to another menu closes this one first.
    return HasMenuInStack() || IsMenuTransitioning() ||
           _container->Resolve<UINavigationSystem>()->IsNavigationOngoing();
}

bool GalvoraUISystem::HasPopupVisible() const {
    return Popups->HasPopupVisible();
}

// Takes the park out of the player's hands as soon as a menu begins to appear. The selection
// filter and the camera lock last until OnMenuHideFinished finds the stack empty.
void GalvoraUISystem::OnMenuShowStarted(Menu& menu) {
    const Ref<MarketMenu> shown = Ref<Menu>(menu).Cast<MarketMenu>();
    shown->RefreshIslandElements(GetCurrentIslandId());
    _selectSystem->Filter(SelectController::eType::INVALID);
    WorldCameraMovement().Lock();
    // The waiting popup may come while the menu that had the header is still leaving.
    if (!shown.As<WaitingServerResponsePopup>()) {
        RefreshHeaderOrder(shown);
    }
    RefreshHeader();
}

void GalvoraUISystem::OnMenuShowFinished(Menu& menu) {
    const List<Ref<Menu>> open = MenusInStack();
    // The list runs from the top menu down, so Last is the bottom one. A popup over a menu that
    // hides the camera therefore leaves it off. The empty check comes first because an empty list
    // has no last entry.
    SetIsWorldCameraOn(open.IsEmpty() || !(HidesCamera(menu) || HidesCamera(open.Last())));
    const Ref<MarketMenu> shown = Ref<Menu>(menu).Cast<MarketMenu>();
    if (shown.As<PopupMenu>()) {
        _messageBus->Notify(PopUpOpenedEvent{shown});
    } else {
        _messageBus->Notify(MenuOpentEvent{shown});
    }
}

void GalvoraUISystem::OnMenuHideStarted(Menu& menu) {
    // Every menu in the stack is asked, so closing a popup does not switch the camera on while a
    // menu below still hides it.
    SetIsWorldCameraOn(!MenusInStack().Any(HidesCamera));
    RefreshHeader();
}

void GalvoraUISystem::OnMenuHideFinished(Menu& menu) {
    const Ref<MarketMenu> hidden = Ref<Menu>(menu).Cast<MarketMenu>();
    // With two menus open, closing the upper one keeps the camera locked and the selection
    // filtered; only the last to go frees them.
    if (!HasMenuInStack()) {
        WorldCameraMovement().Unlock();
        _selectSystem->Unfilter();
    }
    // The menu now on top takes over the header, or the HUD if none is left.
    RefreshHeaderOrder(CurrentMenu());
    if (hidden.As<PopupMenu>()) {
        _messageBus->Notify(PopUpClosedEvent{hidden});
    } else {
        _messageBus->Notify(MenuClosedEvent{hidden});
    }
}

void GalvoraUISystem::OnMenusSettled(Menu& closed) {
    const Ref<MarketMenu> menu = Ref<Menu>(closed).Cast<MarketMenu>();
    // The event goes out before the check below, since a subscriber may open a menu in answer to
    // it.
    _messageBus->Notify(MenusSettledEvent{menu});
    // What has come by itself just now is not for an ad to cover.
    if (HasMenuVisible()) {
        return;
    }
    // The ad listener is called only while the HUD is enabled, but the cached quest effects get
    // their turn either way.
    if (_isMainMenuEnabled) {
        _interstitialEventsListener->OnMainMenuGainFocus(*menu);
    }
    _questProgressFxUseCases->TryShowCache();
}

// Fits the header to the menu in front, with null meaning the HUD. The header lies one step above
// a menu but one step below a popup: at sorting order 10 a menu gives it 11 and a popup 9.
void GalvoraUISystem::RefreshHeaderOrder(const Ref<MarketMenu>& topMenu) {
    if (topMenu.As<WaitingServerResponsePopup>()) {
        // It is often gone before it can be seen, so the header stays as the menu below has it.
        const List<Ref<Menu>> menus = MenusInStack();
        // The stack is listed from the top, so the next index is the menu below. With the waiting
        // popup at 0, the header follows the menu at 1, or the HUD if there is nothing at 1.
        const int below = menus.FindIndex([&](const Ref<Menu>& menu) { return menu == topMenu; }) + 1;
        RefreshHeaderOrder(menus.HasIndex(below) ? menus[below].Cast<MarketMenu>() : nullptr);
        return;
    }
    const MarketMenu& front = topMenu ? *topMenu : GetMainMenu();
    _header->SetState(front.GetHeaderState());
    _header->SetInteractable(!topMenu || topMenu->HeaderInteractable());
    _header->SetSortingOrder(front.SortingOrder() + (topMenu.As<PopupMenu>() ? -1 : 1));
}

void GalvoraUISystem::SetIsWorldCameraOn(bool isOn) {
    _worldCamera->SetComponentEnabled(isOn);
}

// Builds a sequence that closes what lies above the target, top first: for a popup over a shop
// over a map, with the map as target, the popup goes and then the shop. If the target is not in
// the stack, the other menus are closed all the same. The walk ends at a menu that is moving, so
// that one and those below it stay.
Sequence GalvoraUISystem::CloseTo(Menu& target, bool instantly) {
    const Sequence sequence = NewSequence().SetLink(*this);
    for (const Ref<Menu>& menu : MenusInStack()) {
        if (menu->IsTransitioning()) {
            break;
        }
        if (menu == &target) {
            return sequence;
        }
        if (instantly) {
            // The instant hide is put off until the sequence gets here, whereas HideMenu is called
            // while the sequence is being built.
            sequence.AppendCallback({this, [this, menu] { HideMenuInstantly(*menu); }});
        } else {
            sequence.Append(HideMenu(*menu));
        }
    }
    Debug::Log("#UI# target menu " + target.GetNode().Name() + " not found on menus stack");
    return sequence;
}

Sequence GalvoraUISystem::HideAllMenus() {
    const Sequence sequence = NewSequence().SetId(UIConstants::SequenceId).SetLink(*this);
    // While a menu is on its way in, nothing is closed and the returned sequence is empty.
    if (!IsMenuComing()) {
        // The count is read once, so the loop takes as many steps as there were menus, whatever
        // HideTopMostMenu does to the stack meanwhile.
        for (int left = MenusInStack().Count(); left > 0; --left) {
            sequence.Append(HideTopMostMenu());
        }
    }
    return sequence;
}

void GalvoraUISystem::HideAllMenusInstantly() {
    for (const Ref<Menu>& menu : MenusInStack()) {
        // Menus above a moving one are already hidden by now; the moving one and those below it
        // stay.
        if (menu->IsTransitioning()) {
            return;
        }
        HideMenuInstantly(*menu);
    }
}

// The HUD and the header.

void GalvoraUISystem::DisableMainMenu() {
    // While this is false ShowMainMenu only calls its callback, so requests to show the HUD do not
    // bring it back.
    _isMainMenuEnabled = false;
    if (_mainMenu->IsVisible()) {
        HideMainMenu(MainMenuFadeSeconds);
    }
}

Sequence GalvoraUISystem::ShowMainMenu(float duration, const Action<>& onFinished) {
    if (!_isMainMenuEnabled) {
        // The callback runs even though nothing is shown, so a caller that waits for it can go on.
        onFinished();
        return NewSequence();
    }
    _mainMenu->Initialize();
    // Runs the last step of a hide that is still under way. Left alone, it would switch the node
    // off after this show had switched it on.
    FinishMainMenuMove();
    const auto begin = [this] {
        RefreshSeasonSales();
        MainMenuNode().SetActive(true);
        _mainMenu->GainFocus();
        GetMainMenu().RefreshIslandElements(GetCurrentIslandId());
    };
    _mainMenuMove = NewSequence().SetId(UIConstants::SequenceId).SetLink(*this);
    // The HUD subscribes to its events after the show animation, and onFinished comes after that.
    return _mainMenuMove.AppendCallback({this, begin})
        .Append(_mainMenu->Show())
        .AppendCallback({_mainMenu, &Menu::SubscribeToEvents})
        .AppendCallback(onFinished);
}

Sequence GalvoraUISystem::HideMainMenu(float duration) {
    FinishMainMenuMove();
    _mainMenuMove = NewSequence().SetId(UIConstants::SequenceId).SetLink(*this);
    // Focus is lost first and the node is switched off last, so the hide animation plays on an
    // active node.
    return _mainMenuMove.AppendCallback({_mainMenu, &Menu::LoseFocus})
        .Append(_mainMenu->Hide())
        .AppendCallback({this, [this] { MainMenuNode().SetActive(false); }});
}

/// A menu ignores orders while it moves, so a sheet that was closed quickly would leave the HUD hidden for good.
void GalvoraUISystem::FinishMainMenuMove() {
    // The field is emptied before the callbacks run, so a callback that starts another move does
    // not find the old one here and complete it again.
    std::exchange(_mainMenuMove, {}).Complete(Callbacks::Run);
}

void GalvoraUISystem::UpdateMainMenuNoAdsOffer() {
    GetMainMenu().SetupNoAdsOffer();
}

void GalvoraUISystem::OnBuyEvolution() {
    GetMainMenu().HideVipRewardWidget();
}

void GalvoraUISystem::RefreshEventProgressMenus() {
    if (!_rotatingEventsService->hasEvent()) {
        return;
    }
    // Only the HUD's own progress depends on its being visible; the ride banner below is refreshed
    // in either case.
    if (_mainMenu->IsVisible()) {
        GetMainMenu().RefreshRotatingEventProgress();
    }
    RefreshEventRideBanner();
}

Sequence GalvoraUISystem::ShowHeader(float duration, const Action<>& onFinished) {
    // The request is remembered even if the current menu keeps the header away, so RefreshHeader
    // can bring it in once that menu has closed. In that case onFinished is called at once.
    _isHeaderShown = true;
    if (!DoesMenuShowHeader()) {
        onFinished();
        return NewSequence();
    }
    return _header->Show(duration, onFinished);
}

Sequence GalvoraUISystem::HideHeader(float duration, const Action<>& onFinished) {
    // Clearing the flag keeps RefreshHeader from bringing the header back when a menu opens or
    // closes.
    _isHeaderShown = false;
    return _header->Hide(duration, onFinished);
}

void GalvoraUISystem::HideHeaderInstantly() {
    _isHeaderShown = false;
    _header->HideInstantly();
}

void GalvoraUISystem::RefreshHeader() {
    if (_isHeaderShown && DoesMenuShowHeader()) {
        _header->Show(HeaderFadeSeconds);
    } else {
        _header->Hide(HeaderFadeSeconds);
    }
}

// Popups have no say: the topmost menu that is not one decides, so a popup over a shop follows the
// shop. With only popups open, or nothing, the header may show.
bool GalvoraUISystem::DoesMenuShowHeader() const {
    const Ref<Menu> menu = MenusInStack().FindOrDefault([](const Ref<Menu>& each) { return !each.As<PopupMenu>(); });
    return !menu || menu.Cast<MarketMenu>()->ShowsHeader();
}

void GalvoraUISystem::RefreshMoneyType(const std::string& islandId) {
    const double money = _resourcesUIService->GetResourceAmountSynchedWithCache(eResource::MONEY, islandId);
    _header->GetMoneyGroupWidget().SetMoney(money, islandId);
}

void GalvoraUISystem::ShowCurrentMoneyType() {
    _header->GetMoneyGroupWidget().ShowCurrentMoneyType();
}

void GalvoraUISystem::ShowAllMoneyTypes() {
    _header->GetMoneyGroupWidget().ShowAllMoneyTypes();
}

void GalvoraUISystem::ShowExtraMoneyType(const std::string& id) {
    _header->GetMoneyGroupWidget().ShowExtraMoneyType(id);
}

// What many menus share.

std::string GalvoraUISystem::GetCurrentIslandId() const {
    return _marketSystem->Model()->currentIslandId;
}

Ref<Sprite> GalvoraUISystem::GetMoneySprite() const {
    return Sprite::Load("icon_money");
}

Ref<Sprite> GalvoraUISystem::GetCurrencySprite(eResource resource) const {
    switch (resource) {
    case eResource::GEMS:
        return Sprite::Load("icon_premium");
    case eResource::DISCOVERY_POINTS:
        return Sprite::Load("icon_discovery_points");
    case eResource::GACHAPON_TICKETS:
        return Sprite::Load("icon_gachapon_tickets");
    // MONEY has no case of its own and gets its icon here, like every resource not listed above.
    default:
        return GetMoneySprite();
    }
}

Ref<Sprite> GalvoraUISystem::GetButtonBackgroundSprite(const std::string& islandId) const {
    return Sprite::Load("button_green");
}

Color GalvoraUISystem::GetMoneyColor() const {
    return _colorLibrary->GetAssociatedColor("money_label_main");
}

// The controller is looked up through the camera's parents at each call, so the world camera has
// to sit under one.
CameraMovementController& GalvoraUISystem::WorldCameraMovement() const {
    return *_worldCamera->GetNode().GetComponentInParent<CameraMovementController>();
}

// The node is switched on when the sequence starts, not when it is built, and HideWhitePanel
// switches it off only after its animation. In between, OnUpdate takes the HUD as covered and does
// not ask about quitting.
Sequence GalvoraUISystem::ShowWhitePanel() {
    return _whiteFrontPanel->Show().OnStart({this, [this] { _whiteFrontPanel->GetNode().SetActive(true); }});
}

Sequence GalvoraUISystem::HideWhitePanel() {
    return _whiteFrontPanel->Hide().AppendCallback({this, [this] { _whiteFrontPanel->GetNode().SetActive(false); }});
}

Sequence GalvoraUISystem::FadeInUIContainer() {
    return GalvoreUIAnimations::FadeIn(*_uiContainerGroup, _uiContainerGroupDuration);
}

Sequence GalvoraUISystem::FadeOutUIContainer() {
    return GalvoreUIAnimations::FadeOut(*_uiContainerGroup, _uiContainerGroupDuration);
}

// Changes only the opacity of the area, while DestroyAllProgressWidgets acts on the widgets
// through their own system.
void GalvoraUISystem::ShowProgressWidgets(float duration) {
    Tweens::Fade(*_employeeProgressArea, 1, duration);
}

void GalvoraUISystem::HideProgressWidgets(float duration) {
    Tweens::Fade(*_employeeProgressArea, 0, duration);
}

void GalvoraUISystem::DestroyAllProgressWidgets() {
    EmployeesProgressSystem->HideAll();
}

// One widget serves all callers, so its listener and data are set and refreshed before it is
// shown. In another order it could appear with the content of the previous request.
void GalvoraUISystem::ShowMissingResourcesPopup(const Ref<IResourceUIModel>& resource,
                                                const std::string& localizationFormatKey,
                                                const Ref<IMissingResourcesPopupWidgetEventsListener>& listener) {
    _missingResourcesPopupWidget->SetListener(listener);
    _missingResourcesPopupWidget->SetData(resource, localizationFormatKey);
    _missingResourcesPopupWidget->Refresh();
    _missingResourcesPopupWidget->Show();
}

MissingResourcesPopupWidget& GalvoraUISystem::GetMissingResourcesPopupWidget() const {
    return *_missingResourcesPopupWidget;
}

NotificationsWidgetController& GalvoraUISystem::GetNotificationsWidgetController() const {
    return *_notificationsWidgetController;
}

FocusOnUIElementWidget& GalvoraUISystem::GetFocusOnUIElementWidget() const {
    return *_focusOnUIElementWidget;
}

FocusOnElementWidget& GalvoraUISystem::GetFocusOnElementWidget() const {
    return *_focusOnElementWidget;
}

MenuThemeController& GalvoraUISystem::ThemeController() const {
    return *_menuThemeController;
}

// Does nothing on an ordinary island. From an event island it leads back to the last unlocked
// island that is not one, and it sends the event before it asks for the change.
void GalvoraUISystem::ChangeIslandIfNecessary() {
    if (!_marketSystem->IsCurrentIslandEventIsland()) {
        return;
    }
    const std::string islandId = _marketSystem->GetLastNonEventIslandUnlockedId();
    _messageBus->Notify(ChangeIslandEvent{islandId});
    _marketSystem->ChangeIsland(islandId);
}

} // namespace game
