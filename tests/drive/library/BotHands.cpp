/*
 * Carries out the bot's decisions with taps, drags and the back key. Most actions start from
 * CloseMenus, which forgets the open building; OpenBuilding remembers its zone and menu, so
 * further purchases there need no reopening. MenuInTheWay uses the same memory to tell the hands'
 * own menu from an interruption. Places in the park are dragged into the clear middle of the
 * screen before they are tapped. A false result means that some step was not reached, and the
 * caller may try again in a later turn.
 */
#include "drive/library/BotHands.h"

#include "drive/library/ParkProbe.h"
#include "engine/render/Camera.h"
#include "engine/ui/UISpace.h"
#include "engine/ui/events/EventSystem.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/base/services/video/VideoAdSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/vault/GeneratorVaultReadyView.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/entry/EntryHireSlotWidget.h"

namespace drive {

using namespace game;

namespace {

constexpr double MenuSeconds = 0.5;
constexpr double MapSeconds = 1;
constexpr double LongestFlightSeconds = 15;
constexpr double LongestGlideSeconds = 2;
constexpr double LongestVideoSeconds = 40;
constexpr int MostDrags = 6;
constexpr int MostLooks = 5;

// Shares of the screen, from its top left.
const Rect ClearOfTheHud = Rect::Between({0.22f, 0.27f}, {0.78f, 0.66f});
constexpr Vec2 LongestDrag{0.35f, 0.2f};
constexpr Vec2 OnAList{0.3f, 0.85f};
constexpr Vec2 OneRow{0, 0.08f};

/// What leads on through rewards, journeys and the end of an event.
const List<std::string> WaysOn{"ContinueButton",     "NextButton",        "ClaimButton",      "SeeRankingButton",
                               "ClaimRankingButton", "ConfirmRideButton", "ChooseRideButton", "LeaveEventButton"};

bool IsVideoShowing() {
    return ParkProbe::Service<VideoAdSystem>()->IsShowingVideo();
}

MarketSystem& Market() {
    return *ParkProbe::Service<MarketSystem>();
}

// The camera counts y from the bottom, touches from the top. On a screen 2000 high, 1500 becomes
// 500.
Vec2 Flipped(Vec2 point) {
    return {point.x, Screen::Size().y - point.y};
}

Vec2 PointOf(Vec3 position) {
    return Flipped(Camera::Main()->WorldToScreenPoint(position));
}

/// Empty while a restart or another scene has taken the park out of view.
Ref<CameraMovementController> ParkCamera() {
    return Scenes::FindComponent<CameraMovementController>();
}

bool IsCameraAtRest() {
    // A missing camera counts as at rest, so that PanTo stops waiting at once and gives up at its
    // own check.
    return !ParkCamera() || ParkCamera()->Status() == CameraMovementController::enumStatus::NONE;
}

const char* ButtonFor(const Offer& offer, const GeneratorModelBase& generator) {
    switch (offer.kind) {
    case Offer::Kind::Construction:
        return "EvolveRideButton";
    case Offer::Kind::Cabin:
        return generator.IsToilet() ? "BuyWcButton" : "UpgradeCapacityButton";
    case Offer::Kind::Speed:
        return "UpgradeSpeedButton";
    case Offer::Kind::Guards:
        return "UpgradeGuardsButton";
    case Offer::Kind::Cameras:
        return "UpgradeCameraButton";
    default:
        return generator.IsParking() ? "UpgradeParkingButton" : "UpgradeProductButton";
    }
}

} // namespace

bool BotHands::Buy(const Offer& offer) {
    const bool isBought = TryToBuy(offer);
    if (!isBought) {
        // Makes the next OpenBuilding open the building afresh. The menu's name stays, so the menu
        // does not yet count as an interruption.
        _openZone = ""; // A tutorial may have changed the menu under the hands.
    }
    return isBought;
}

bool BotHands::TryToBuy(const Offer& offer) {
    const Ref<GeneratorModelBase> generator = Market().FindModel(offer.zone);
    if (generator->IsEntrance()) {
        // The lanes share one menu, opened at the first of them. The zone's place in this list
        // then picks the row.
        const List<std::string> lanes = Market().CurrentIslandModel()->staticModel->security;
        return OpenBuilding(lanes.First()) && TapOnLane(lanes.IndexOf(offer.zone));
    }
    if (!generator->IsBuilt()) {
        const char* verb = offer.kind == Offer::Kind::Construction ? "StartConstruction" : "Build";
        // A ride not yet built is bought from the office's list, where the button's name contains
        // the zone: "Wheel" would give "BuildWheelButton".
        return BuildInOffice(verb + offer.zone + "Button");
    }
    return OpenBuilding(offer.zone) && TapIfThere(ButtonFor(offer, *generator));
}

bool BotHands::ClaimQuest() {
    return CloseMenus() && TapIfThere("ClaimButton");
}

bool BotHands::OpenChest() {
    return CloseMenus() && TapIfThere("ClaimExtraButton");
}

bool BotHands::EmptyVault(const std::string& zone) {
    const auto vault = Market().FindView(zone)->VisualElement()->GetComponentInChildren<GeneratorVaultReadyView>();
    // The vault is tested again at the end because the game runs on while menus close and the
    // camera moves, and the view may be gone by then.
    if (!vault || !CloseMenus() || !PanTo(vault->GetNode().Position()) || !vault) {
        return false;
    }
    // The point is worked out anew, since panning has moved the camera.
    _driver.Tap(PointOf(vault->GetNode().Position()));
    return true;
}

bool BotHands::TapVan(Vec3 position) {
    if (!CloseMenus() || !PanTo(position)) {
        return false;
    }
    _driver.Tap(PointOf(position));
    return true;
}

bool BotHands::PressAt(const std::string& zone, const std::string& button) {
    return OpenBuilding(zone) && Press(button);
}

bool BotHands::Follow(const List<std::string>& controls) {
    return CloseMenus() && controls.All([this](const std::string& name) { return Press(name); });
}

bool BotHands::BuyNextStage() {
    if (!CloseMenus()) {
        return false;
    }
    // If this button is there, the journey over the world map is the only way tried. It counts as
    // done once the map has closed.
    if (TapIfThere("WorldEvolutionTrackButton")) {
        _driver.Wait(MapSeconds);
        return TapIfThere("InaugurateButton") &&
               _driver.WaitUntil([this] { return !_driver.Menus().Contains("WorldMapMenu"); }, LongestFlightSeconds);
    }
    if (!TapIfThere("EvolutionTrackButton")) {
        return false;
    }
    _driver.Wait(2 * MenuSeconds);
    return TapIfThere("BuyButton");
}

bool BotHands::IsAdShowing() const {
    return ParkProbe::Service<VideoAdSystem>()->IsShowingInterstitial();
}

std::string BotHands::MenuInTheWay() const {
    const List<std::string> menus = _driver.Menus();
    // Only the front menu matters. After CloseMenus no menu is remembered, so whichever is in
    // front counts as in the way.
    return menus.IsEmpty() || menus.First() == _openMenu ? "" : menus.First();
}

bool BotHands::DismissInterruption() {
    if (IsAdShowing() || IsVideoShowing()) {
        // Ads and videos are only waited out. Returning true uses up the turn, so that nothing is
        // tapped beneath them.
        _driver.Wait(MenuSeconds);
        return true;
    }
    const std::string menu = MenuInTheWay();
    if (menu.empty()) {
        _menuBackedOutOf.clear();
        return false;
    }
    // Closing a one-time offer asks whether to let it go.
    if (menu == "BinaryChoicePopup" && _driver.Menus().Contains("ClientSalePopup") && Press("AcceptButton")) {
        return true;
    }
    // The back key goes first, since looking for buttons is slow.
    const bool hasResisted = std::exchange(_menuBackedOutOf, menu) == menu;
    if (!hasResisted || !_driver.TapFirstOf(WaysOn)) {
        _driver.Back();
    }
    _driver.Wait(MenuSeconds / 2);
    return true;
}

bool BotHands::CloseMenus() {
    // Forgotten before closing, so that a menu which stays open counts as an interruption. Only
    // one back press is made; if menus remain, the result is false.
    _openMenu = _openZone = "";
    if (!_driver.Menus().IsEmpty()) {
        _driver.Back();
        _driver.Wait(MenuSeconds);
    }
    return _driver.Menus().IsEmpty();
}

bool BotHands::OpenBuilding(const std::string& zone) {
    if (zone == _openZone && _driver.Menus().Contains(_openMenu)) {
        return true;
    }
    if (!CloseMenus()) {
        return false;
    }
    if (!_driver.TapObjectIfThere(zone)) {
        // Panning is slow, so it comes only after a first tap has failed. Its result is ignored
        // because the second tap decides.
        PanTo(Market().FindView(zone)->GetNode().Position());
        if (!_driver.TapObjectIfThere(zone)) {
            return false;
        }
    }
    _driver.Wait(MenuSeconds);
    // The tap may have opened nothing, and then no building must be remembered as open.
    if (_driver.Menus().IsEmpty()) {
        return false;
    }
    _openZone = zone;
    _openMenu = _driver.Menus().First();
    return true;
}

bool BotHands::BuildInOffice(const std::string& button) {
    if (!CloseMenus() || !TapIfThere("ManagementButton")) {
        return false;
    }
    // The list opens at the last ride that was built, so the wanted one can be above it.
    const Vec2 low = OnAList * Screen::Size();
    const Vec2 high = (OnAList - 2.0f * OneRow) * Screen::Size();
    // The first six drags go from 0.85 up to 0.69 of the screen's height and scroll down the list;
    // the other six go back, to reach rows above the starting point.
    for (int drags = 0; drags < 2 * MostDrags; ++drags) {
        _driver.Wait(MenuSeconds);
        if (TapIfThere(button)) {
            return true;
        }
        const bool scrollsDown = drags < MostDrags;
        _driver.Drag(scrollsDown ? low : high, scrollsDown ? high : low);
    }
    return false;
}

bool BotHands::PanTo(Vec3 position) {
    const Vec2 middle = ClearOfTheHud.Center() * Screen::Size();
    const Vec2 reach = LongestDrag * Screen::Size();
    for (int drags = 0; drags < MostDrags; ++drags) {
        // A point measured while the camera still glides would be out of date by the time of the
        // drag.
        _driver.WaitUntil(IsCameraAtRest, LongestGlideSeconds);
        if (!ParkCamera()) {
            return false;
        }
        if (ClearOfTheHud.Contains(PointOf(position) / Screen::Size())) {
            return true;
        }
        // The camera glides on after the finger lifts, so half of the way is enough.
        const Vec2 stroke = glm::clamp((middle - PointOf(position)) / 2.0f, -reach, reach);
        _driver.Drag(middle - stroke / 2.0f, middle + stroke / 2.0f);
    }
    return false;
}

bool BotHands::TapIfThere(const std::string& name) {
    return _driver.TapFirstOf({name});
}

bool BotHands::Press(const std::string& control) {
    // The control may appear late, so it is looked for five times, half a second apart. The wait
    // after a successful tap also gives a video time to start before its end is awaited.
    for (int looks = 0; looks < MostLooks; ++looks) {
        const bool wasThere = TapIfThere(control);
        _driver.Wait(MenuSeconds);
        if (wasThere) {
            return _driver.WaitUntil([] { return !IsVideoShowing(); }, LongestVideoSeconds);
        }
    }
    return false;
}

bool BotHands::TapOnLane(int index) {
    const List<Ref<EntryHireSlotWidget>> lanes = Scenes::FindComponents<EntryHireSlotWidget>();
    // The index is -1 for a zone missing from the list, and widgets may be fewer than lanes, hence
    // the check. The widgets are taken to be in the order of the lanes.
    return lanes.HasIndex(index) && PressInRow(lanes[index]->GetNode());
}

bool BotHands::PressInRow(const Ref<Node>& row) {
    const Vec2 onList = OnAList * Screen::Size();
    for (int drags = 0; drags < MostDrags; ++drags) {
        for (const PressableControl& control : EventSystem::PressableControls()) {
            if (control.node->IsUnder(*row)) {
                _driver.Tap(Flipped(control.point));
                return true;
            }
        }
        // A row below the finger's spot is pulled up, any other down, by 0.08 of the height at a
        // time: 160 on a screen 2000 high.
        const float direction = Flipped(row->Position()).y > onList.y ? -1 : 1;
        _driver.Drag(onList, onList + direction * OneRow * Screen::Size());
        _driver.Wait(MenuSeconds);
    }
    return false;
}

} // namespace drive
