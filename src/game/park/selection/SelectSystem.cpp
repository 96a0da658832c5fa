/*
 * Turns a tap on the park into the menu, popup or vault collection that belongs to what was
 * tapped. OnTap first checks that taps are wanted at all, then FindAt casts a ray for each layer
 * and keeps only a controller that the current filter admits, and DoClick picks the handler by its
 * type. Initialize must have run and gameCamera must be set before a tap can open anything;
 * Disable undoes both.
 */
#include "game/park/selection/SelectSystem.h"

#include "engine/core/Time.h"
#include "engine/core/locale/Localization.h"
#include "engine/input/Gestures.h"
#include "engine/physics/Physics.h"
#include "engine/render/Camera.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/frameworks/assertions/IAssertionSystem.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/features/legendary_rides/slots/TokenGeneratorSlotView.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/controllers/GeneratorControllerPremium.h"
#include "game/park/generators/model/GeneratorModelPremium.h"
#include "game/park/generators/vault/GeneratorVaultReadyView.h"
#include "game/park/generators/vault/GeneratorVaultUseCases.h"
#include "game/park/generators/views/GeneratorView.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/menus/MenuPages.h"

namespace game {

DESCRIBE(SelectController) {
    type.Field("type", &SelectController::type);
}

DESCRIBE(SelectSystem) {
    INJECT(_assertions, _gameplaySystem, _marketSystem, _uiSystem, _popupsSystem, _vaultUseCases);
}

void SelectSystem::Initialize() {
    // The order is the priority: FindAt tries TopGameplay first, so a valid target there wins even
    // over a nearer one in Gameplay.
    _layerMasks = {LayerMask::Of("TopGameplay"), LayerMask::Of("Gameplay")};
    SubscribeToEvents();
}

void SelectSystem::SubscribeToEvents() {
    // The flag keeps a second call from adding the listener again, which could handle one tap
    // twice.
    if (!std::exchange(_listeningToEvents, true)) {
        Gestures::Current().simpleTap.Add({this, &SelectSystem::OnTap});
    }
}

void SelectSystem::UnsubscribeToEvents() {
    _listeningToEvents = false;
    Gestures::Current().simpleTap.Remove({this, &SelectSystem::OnTap});
}

void SelectSystem::Disable() {
    gameCamera = nullptr;
    UnsubscribeToEvents();
}

void SelectSystem::Filter(eType type) {
    // A manual block outlasts other filters: after Filter(MANUAL_BLOCK), Filter(ZONE) changes
    // nothing, and it takes Unfilter to let taps through again.
    if (_filterType == eType::MANUAL_BLOCK) {
        Debug::Log("#Input# Input tried filtered to be filtered as " + EnumName(type) + " but manual block was active");
        return;
    }
    Debug::Log("#Input# Input filtered to " + EnumName(type));
    _filterType = type;
}

void SelectSystem::Unfilter() {
    Debug::Log("#Input# Unfiltered");
    // Lifts a manual block too, and the next line drops the limit to one building.
    _filterType = eType::NONE;
    _onlyBuilding = nullptr;
}

bool SelectSystem::IsValidSelectController(const SelectController& controller) const {
    if (_filterType == eType::INVALID || _filterType == eType::MANUAL_BLOCK) {
        return false;
    }
    // An empty plot takes its building's taps with a collider of its own.
    if (_onlyBuilding && !controller.GetNode().IsUnder(_onlyBuilding->GetNode())) {
        return false;
    }
    // NONE admits any type that got this far; with ZONE set, a tap on PARKING is turned down.
    return _filterType == eType::NONE || _filterType == controller.type;
}

bool SelectSystem::IsAcceptingTaps() const {
    // The camera is tested first because the call on it would otherwise dereference null. The last
    // condition turns taps away for SecondsBetweenTaps after one made while a menu was open.
    return gameCamera && gameCamera->IsActiveAndEnabled() && _gameplaySystem->IsInitialized() &&
           !_uiSystem->IsMenuTransitioning() && !_marketSystem->IsBuildAnimationOn() &&
           !_gameplaySystem->IsEvolutionAnimationActive() &&
           Time::RealSinceStart() - _tappedBesideMenuAt >= SecondsBetweenTaps;
}

Ref<SelectController> SelectSystem::FindAt(Vec2 screenPoint) const {
    for (const LayerMask layer : _layerMasks) {
        const std::optional<RaycastHit> hit = Physics::Raycast(gameCamera->ScreenPointToRay(screenPoint), layer);
        if (!hit) {
            continue;
        }
        Ref<SelectController> controller = hit->GetNode().GetComponent<SelectController>();
        // The collider may sit one level below its controller; nothing further up is searched.
        if (const Ref<Node> parent = hit->GetNode().Parent(); !controller && parent) {
            controller = parent->GetComponent<SelectController>();
        }
        // A target that the filter refuses does not end the search, so one in the next layer can
        // still be found.
        if (controller && IsValidSelectController(*controller)) {
            return controller;
        }
    }
    return nullptr;
}

void SelectSystem::OnTap(const Gesture& tap) {
    // Checked ahead of the rest so that a missing camera is reported on any tap, even one over the
    // UI.
    const bool hasCamera =
        _assertions->IsNotEqual(gameCamera.Get(), nullptr, "No camera reference was set for select system.");
    if (!hasCamera || tap.isOverUI || !IsAcceptingTaps()) {
        return;
    }
    // The time is noted after IsAcceptingTaps has passed, so this tap still goes through and only
    // those following it are held back.
    if (_uiSystem->HasMenuInStack()) {
        _tappedBesideMenuAt = Time::RealSinceStart(); // It may close the menu.
    }
    if (const Ref<SelectController> controller = FindAt(tap.position)) {
        DoClick(*controller);
    }
}

void SelectSystem::DoClick(const SelectController& controller) {
    switch (controller.type) {
    case eType::ZONE:
        OnZoneClick(controller);
        break;
    case eType::CHECKOUT:
        OnCheckOutClick();
        break;
    case eType::PARKING:
        OnParkingClick();
        break;
    case eType::OFFICE:
        OpenOfficeMenu();
        break;
    case eType::TOILET:
        OnToiletClick();
        break;
    case eType::TOKEN_SLOT:
        OnTokenSlotClick(controller);
        break;
    case eType::ARCADE:
        OnArcadeClick();
        break;
    case eType::GENERATOR_MANAGER:
        OnGeneratorManagerClick();
        break;
    case eType::GENERATOR_VAULT:
        OnGeneratorVaultClicked(controller);
        break;
    // NONE, INVALID and MANUAL_BLOCK serve as filter states and have no handler, so a controller
    // of such a type ends up here, as does a new type without a case.
    default:
        _assertions->IsTrue(false, "DoClick isn't defined for type: " + EnumName(controller.type));
    }
}

void SelectSystem::OnZoneClick(const SelectController& controller) {
    // The view may sit above the tapped controller, so the parents are searched as well.
    const Ref<GeneratorViewBase> view = controller.GetNode().GetComponentInParent<GeneratorViewBase>();
    if (!_assertions->IsNotEqual(view.Get(), nullptr, "No generatorView found for OnZoneClick.")) {
        return;
    }
    const Ref<GeneratorControllerBase> generator = _marketSystem->FindController(view->Id());
    // A premium ride that is already built passes over this branch and opens its own menu like any
    // other; only an unbuilt one is offered.
    if (const auto premium = generator.As<GeneratorControllerPremium>(); premium && !generator->Model()->IsBuilt()) {
        OfferPremiumGenerator(*premium);
    } else if (!generator->Model()->IsBuilt()) {
        _uiSystem->ShowOfficeManagerMenu(eOfficeManagerTab::Buildings); // A ride's own menu cannot build it.
    } else {
        _uiSystem->ShowRideMenu(*generator->Model());
    }
}

void SelectSystem::OfferPremiumGenerator(GeneratorControllerPremium& generator) {
    // Unmet requirements come first, so no sale is shown for a ride that cannot be built yet.
    if (!generator.Model()->CanBeBuilt()) {
        _popupsSystem->ShowGenericPopup(Localization::Get(DEFAULT_POPUP_TITLE_KEY),
                                        generator.Model()->GetRequirementsDescription());
    } else if (TestABUtils::GoldenGatesPromote()) {
        _popupsSystem->ShowClientSalePopup(_marketSystem->GetSaleForPremiumGenerator(generator.Model()->id));
    } else {
        _uiSystem->ShowOfficeManagerMenu(eOfficeManagerTab::Buildings);
    }
}

void SelectSystem::OnCheckOutClick() {
    _uiSystem->ShowEntryMenu();
}

void SelectSystem::OnParkingClick() {
    _uiSystem->ShowParkingMenu(*_marketSystem->parkingController());
}

void SelectSystem::OnToiletClick() {
    _uiSystem->ShowToiletMenu();
}

void SelectSystem::OnArcadeClick() {
    _uiSystem->ShowArcadeCenterMenu();
}

void SelectSystem::OnGeneratorManagerClick() {
    _uiSystem->ShowGeneratorManagersMenu(eGeneratorManagersSubMenu::LEGENDARY);
}

void SelectSystem::OpenOfficeMenu() {
    if (TestABUtils::Orders()) {
        _uiSystem->ShowOrdersMenu();
    } else {
        _uiSystem->ShowOfficeManagerMenu(eOfficeManagerTab::Buildings);
    }
}

void SelectSystem::OnTokenSlotClick(const SelectController& controller) {
    const Ref<TokenGeneratorSlotView> slot = controller.GetComponent<TokenGeneratorSlotView>();
    // Both menus below need the slot's id, so without the view the tap is only logged. A slot with
    // a ride opens its info, an empty one the building menu.
    if (!slot) {
        Debug::LogError("#SLOT SELECTION# SelectController dont have TokensGeneratorSlotView component");
    } else if (const Ref<GeneratorViewToken> ride = slot->GeneratorView()) {
        _uiSystem->ShowSpecialRideInfoMenu(ride->Id(), slot->Id());
    } else {
        _uiSystem->ShowBuildSpecialRideMenu(slot->Id());
    }
}

void SelectSystem::OnGeneratorVaultClicked(const SelectController& controller) {
    // Collects straight away without a menu. The view has to sit with the controller, as it
    // supplies the id of the generator to collect from.
    if (const Ref<GeneratorVaultReadyView> vault = controller.GetComponent<GeneratorVaultReadyView>()) {
        _vaultUseCases->Collect(vault->GeneratorId());
    } else {
        Debug::LogError("No generator vault ready view found");
    }
}

} // namespace game
