#pragma once

#include "game/Game.h"

namespace engine {
class BoxCollider;
}

namespace game {

class CentralStatueLeveling;
class CustomCarVisuals;
class GeneratorDecorationView;
class GeneratorViewBase;
class MarketModel;
class MarketSystem;
class MarketVisualModel;
class MoneyVanView;
class OrderBuildingView;
class TokenGeneratorSlotView;
class VisualCollectionLoader;

/// Shows the island of the current evolution, and tells the park where everything on it is. A query needs a loaded
/// island unless it says what it answers without one.
class MarketView : public Component {
public:
    static void Describe(Type<MarketView>& type);

    void Initialize(const Ref<MarketModel>& model);
    /// True when it has loaded the island anew.
    bool RefreshVisuals();
    void Tick(float deltaTime);
    void Dispose();

    void RefreshEntrance();
    void RefreshArcadeCenter(bool show);
    void RefreshOfficeBuilding();
    void ShowManagerInOffice() { SetIsManagerInOffice(true); }
    void HideManagerInOffice() { SetIsManagerInOffice(false); }
    void ShowManagerNotification();
    void HideManagerNotification();

    // Buildings. These answer nothing without an island.
    const Ref<MarketVisualModel>& VisualModel() const { return _currentViewModel; }
    Ref<GeneratorViewBase> GetGeneratorViewFor(const std::string& zoneId) const;
    Ref<Node> GetTransformFor(const std::string& zoneId) const;
    Ref<TokenGeneratorSlotView> GetTokenGeneratorSlotView(const std::string& slotId) const;
    List<Ref<TokenGeneratorSlotView>> GetTokenGeneratorSlotViews() const;
    Ref<game::OrderBuildingView> OrderBuildingView() const;
    Ref<CentralStatueLeveling> CentralStatue() const;

    // Other objects.
    const List<Ref<Node>>& CameraBounds() const;
    Ref<Node> ArrivalSight() const;
    Ref<Node> GeneralManager() const;
    Ref<Node> ArcadeCenter() const;
    const List<Ref<Node>>& FairySpots() const;
    const List<Ref<GeneratorDecorationView>>& GeneratorDecorationViews() const;
    const List<Ref<MoneyVanView>>& GetMoneyVanViews() const;
    /// Empty when the scene has no cars of its own.
    const Ref<CustomCarVisuals>& CarVisuals() const { return _customCarVisuals; }

    // Places for visitors. Without an island the first three answer nothing, or the view's own position.
    Ref<BoxCollider> GetRandomWaitingZone() const;
    Vec3 GetRandomWaitingPosition() const;
    Vec3 GetGeneratorTeleportPosition() const;
    Vec3 GetRandomCheckoutWaitingPosition() const;
    Ref<Node> GetExitTransform() const;
    Ref<Node> BusBoosterPoint() const;
    const List<Ref<Node>>& BusOnFootEntryPath() const;
    const List<Ref<Node>>& BusOnFootExitPath() const;
    Ref<Node> VIPSpawnPoint() const;
    const List<Ref<Node>>& GetVIPGemsPathPoints() const;
    const List<Ref<Node>>& GetVIPMoneyPathPoints() const;

    // A preview of the island `_testSuffix` with its buildings, which starts by itself when no game runs.
    void EditorLoadVisual();
    void EditorUnloadVisual();

protected:
    void OnStart() override;

private:
    static constexpr int NoLevel = -1;

    void LoadVisual(const std::string& suffix);
    void SetIsManagerInOffice(bool isInOffice);
    bool HasManagerNotification() const;

    std::string _visualFolder;
    std::string _visualPrefix;
    std::string _testSuffix = "0";
    Ref<CustomCarVisuals> _customCarVisuals;

    Inject<Container> _container;
    Inject<MarketSystem> _marketSystem;

    Ref<MarketModel> _model;
    Ref<VisualCollectionLoader> _loader;
    int _lastLevelLoaded = NoLevel;
    Ref<MarketVisualModel> _currentViewModel;
};

} // namespace game
