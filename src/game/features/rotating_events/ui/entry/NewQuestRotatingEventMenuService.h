#pragma once

#include "game/features/rotating_events/ui/INewQuestRotatingEventMenuService.h"

namespace game {

class CameraMovementController;
class GalvoraUISystem;
class INewQuestRotatingEventMenuUIModel;
class MarketSystem;
class ParkActivity;
class RotatingEventsService;
class RotatingEventsUIService;
class SelectSystem;

/// Remembers in the preferences which events have been introduced.
class NewQuestRotatingEventMenuService : public INewQuestRotatingEventMenuService {
public:
    static void Describe(Type<NewQuestRotatingEventMenuService>& type);

    bool TryShowMenu(const Action<>& onComplete) override;
    Ref<INewQuestRotatingEventMenuUIModel> GetNewQuestRotatingEventMenuModel() const override;

private:
    /// While the end of an earlier event is owed, the entry popup would show that one.
    bool CanInvite() const;
    Routine Introduce(Action<> onComplete);

    Inject<Container> _diContainer;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<RotatingEventsUIService> _rotatingEventsUIService;
    Inject<MarketSystem> _marketSystem;
    Inject<ParkActivity> _parkActivity;
    Inject<SelectSystem> _selectSystem;
    Inject<CameraMovementController> _worldCameraMovement;
};

} // namespace game
