#pragma once

#include "game/base/data/variables/TestABUtils.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"

namespace game {

class IGalvoraInAppPurchaseAdapter;
class IWorldMapMenuUIService;
class UINavigationSystem;

/// Says when the tutorial on its node is due, and when the player has outgrown it. Neither answer changes anything.
class TutorialConditions : public Component {
public:
    static void Describe(Type<TutorialConditions>& type);

    virtual bool ShouldBeCompleted() const = 0;
    virtual bool ShouldStart() const = 0;

    /// The player is looking at the park, with nothing over it and nothing going on.
    bool CheckBasicTutorialRequirements() const;

protected:
    static constexpr const char* MainIsland = "main";
    static constexpr const char* WaterIsland = "water";

    /// No show, tutorial, purchase, claim or guided jump is under way. A menu may be open.
    bool IsIdle() const;
    bool IsAnimatingInauguration() const;
    bool IsAnyTutorialPlaying() const { return _tutorialSystem->IsAnyTutorialRunning(); }

    bool IsOn(const std::string& islandId) const { return _marketSystem->CurrentIslandModel()->id == islandId; }
    bool IsOnEventIsland() const { return _marketSystem->IsCurrentIslandEventIsland(); }
    bool HasVisited(const std::string& islandId) const;
    int Evolution() const { return _marketSystem->CurrentIslandModel()->evolution; }

    Inject<TutorialSystem> _tutorialSystem;
    Inject<GameplaySystem> _gameplaySystem;
    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraUISystem> _uiSystem;

private:
    bool IsAboutToReload() const;

    Inject<IGalvoraInAppPurchaseAdapter> _inAppPurchaseAdapter;
    Inject<UINavigationSystem> _uiNavigationSystem;
    Inject<IWorldMapMenuUIService> _worldMapUIService;
};

} // namespace game
