/*
 * Declares the main menu as both a market menu and a pause listener, so pausing and resuming play
 * reach the drop buttons directly.
 */
#pragma once

#include "engine/tween/Tween.h"
#include "game/features/minigames/pachinko/PachinkoMinigameController.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

class BallDropPositionsWidget;
class IPachinkoUIService;
class PachinkoPointsWidget;
class PachinkoUseCases;

/// The controls on the cabinet: the drop buttons and the level's points.
class PachinkoMainMenu : public MarketMenu, public IPachinkoMinigameControllerPauseEventsListener {
public:
    static void Describe(Type<PachinkoMainMenu>& type);

    void Refresh() override;
    void RefreshRoundPointsAndPlayParticles();
    /// Until play is resumed.
    void DisableBallDropButtons();
    void OnPachinkoPaused() override;
    // Keeps no count or reason: a pause and a refused drop both end in DisableBallDropButtons, and
    // a single resume undoes either.
    void OnPachinkoResumed() override;

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void PreShow() override;
    Sequence ShowInternal() override;
    Sequence HideInternal() override;

private:
    Inject<PachinkoUseCases> _pachinkoUseCases;
    Inject<IPachinkoUIService> _pachinkoUIService;
    Ref<BallDropPositionsWidget> ballDropPositionsWidget;
    // Gets its model in PreShow, which therefore has to run before the first Refresh.
    Ref<PachinkoPointsWidget> roundPointsWidget;
};

} // namespace game
