#pragma once

#include "game/Game.h"

namespace engine {
class BoxCollider;
}

namespace game {

class CentralStatueLeveling;
class GeneratorDecorationView;
class GeneratorViewBase;
class MoneyVanView;
class OrderBuildingView;
class TokenGeneratorSlotView;
class WorldNotificationAlert;

/// The root of an island's visual, with the places and objects that the park uses.
class MarketVisualModel : public Component {
public:
    static void Describe(Type<MarketVisualModel>& type);

    /// Fills the lists that have a container, and finds the vans and the offices.
    void RefreshReferences();
    /// Finds the views of the buildings, the token slots and the decorations.
    void Initialize();

    /// Puts up the golden gates, once.
    void RefreshEntrance(bool hasGates);
    /// Shows the island's own models in a building, whose template all islands share.
    void UseOwnModels(const Node& building) const;
    void RefreshArcadeCenter(bool show);
    Ref<Node> ArcadeCenter() const { return _arcadeCenter; }
    Ref<TokenGeneratorSlotView> GetTokenGeneratorSlotView(const std::string& slotId) const;

    // Where visitors wait and leave.
    Ref<Node> exit;
    Ref<BoxCollider> waitZone; ///< Used when there are no `waitingZones`.
    Ref<BoxCollider> checkoutWaitZone;
    Ref<Node> waitingZone; ///< The container of the `waitingZones`.
    List<Ref<BoxCollider>> waitingZones;
    Ref<Node> generatorTeleportPoint;

    // The bus, the vans and the VIPs.
    Ref<Node> busBoosterPoint;
    Ref<Node> entryPathContainer;
    Ref<Node> exitPathContainer;
    List<Ref<Node>> busOnFootEntryPath;
    List<Ref<Node>> busOnFootExitPath;
    List<Ref<MoneyVanView>> vanViews;
    Ref<Node> vipSpawnPoint;
    List<Ref<Node>> pointsVIPGems;
    List<Ref<Node>> pointsVIPShops;

    // The office, which becomes the order building when orders are on.
    Ref<Node> officeBuilding;
    Ref<OrderBuildingView> orderBuildingView;
    Ref<Node> generalManager;
    Ref<WorldNotificationAlert> managerNotification;

    // The rest.
    List<Ref<Node>>
        cameraBounds;       ///< The least and the greatest place of the camera, then those along the screen's axes.
    Ref<Node> arrivalSight; ///< What the camera shows to whoever arrives.
    Ref<Node> normalDoors;
    Ref<Node> qualityDoors; ///< The template of the golden gates.
    Ref<CentralStatueLeveling> centralStatue;
    List<Ref<Node>> fairySpots;
    Map<std::string, std::string> ownModels; ///< By the names of the shared ones that they replace.

    // Found by `Initialize`.
    Map<std::string, Ref<GeneratorViewBase>> generatorTransforms;
    Map<std::string, Ref<TokenGeneratorSlotView>> generatorSlotTokensViews;
    List<Ref<GeneratorDecorationView>> generatorDecorationViews;

private:
    void FindWaitingZone();
    void FindOffices();
    void FindGeneratorViews();

    Weak<Node> _arcadeCenter;
};

} // namespace game
