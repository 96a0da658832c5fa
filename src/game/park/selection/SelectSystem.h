#pragma once

#include "game/Game.h"

namespace engine {
class Camera;
struct Gesture;
} // namespace engine

namespace game {

class GalvoraUISystem;
class GameplaySystem;
class GeneratorControllerPremium;
class GeneratorVaultUseCases;
class IAssertionSystem;
class MarketSystem;
class PopupsSystem;

/// Marks something in the park that can be tapped. Its collider is on this node or on a child, on the layer "Gameplay"
/// or "TopGameplay".
class SelectController : public Component {
public:
    /// `NONE`, `INVALID` and `MANUAL_BLOCK` are filters: of nothing, of everything, and of everything until `Unfilter`.
    enum class eType {
        ZONE,
        CHECKOUT,
        PARKING,
        OFFICE,
        TOILET,
        NONE,
        INVALID,
        MANUAL_BLOCK,
        TOKEN_SLOT,
        ARCADE,
        GENERATOR_MANAGER,
        GENERATOR_VAULT
    };

    static void Describe(Type<SelectController>& type);

    eType type = eType::ZONE;
};
ENUM_NAMES(SelectController::eType, ZONE, CHECKOUT, PARKING, OFFICE, TOILET, NONE, INVALID, MANUAL_BLOCK, TOKEN_SLOT,
           ARCADE, GENERATOR_MANAGER, GENERATOR_VAULT);

/// Turns a tap on the park into the opening of the building's menu.
class SelectSystem : public virtual Object {
public:
    using eType = SelectController::eType;

    static constexpr const char* DEFAULT_POPUP_TITLE_KEY = "UI_LABEL_POPUP_TITLE";

    static void Describe(Type<SelectSystem>& type);

    void Initialize();
    void SubscribeToEvents();
    void UnsubscribeToEvents();
    void Disable();

    /// Lets taps through to one kind of building only. A `MANUAL_BLOCK` stays until `Unfilter`.
    void Filter(eType type);
    /// Narrows the filter, until `Unfilter`, to one building.
    void RestrictTo(SelectController& building) { _onlyBuilding = building; }
    void Unfilter();
    eType filterType() const { return _filterType; }
    bool IsValidSelectController(const SelectController& controller) const;

    /// False while a menu is on its way in or out, for the second tap of a double tap beside one, and during the park's
    /// own shows.
    bool IsAcceptingTaps() const;

    /// What a tap on a screen point would select, if anything.
    Ref<SelectController> FindAt(Vec2 screenPoint) const;

    Weak<Camera> gameCamera;

private:
    static constexpr double SecondsBetweenTaps = 0.45;

    void OnTap(const Gesture& tap);
    void DoClick(const SelectController& controller);
    void OnZoneClick(const SelectController& controller);
    void OfferPremiumGenerator(GeneratorControllerPremium& generator);
    void OnCheckOutClick();
    void OnParkingClick();
    void OnToiletClick();
    void OnArcadeClick();
    void OnGeneratorManagerClick();
    void OpenOfficeMenu();
    void OnTokenSlotClick(const SelectController& controller);
    void OnGeneratorVaultClicked(const SelectController& controller);

    Inject<IAssertionSystem> _assertions;
    Inject<GameplaySystem> _gameplaySystem;
    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<PopupsSystem> _popupsSystem;
    Inject<GeneratorVaultUseCases> _vaultUseCases;

    List<LayerMask> _layerMasks;
    Weak<SelectController> _onlyBuilding;
    bool _listeningToEvents = false;
    double _tappedBesideMenuAt = -SecondsBetweenTaps;
    eType _filterType = eType::NONE;
};

} // namespace game
