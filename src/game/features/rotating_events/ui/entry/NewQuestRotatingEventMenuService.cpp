#include "game/features/rotating_events/ui/entry/NewQuestRotatingEventMenuService.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/boot/park/ParkActivity.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ui/RotatingEventsUIService.h"
#include "game/features/rotating_events/ui/entry/NewQuestRotatingEventMenu.h"
#include "game/features/rotating_events/ui/hud/QuestRotatingEventAccessWidget.h"
#include "game/hud/MainMenu.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/selection/SelectSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {
namespace {

constexpr float SparkleSeconds = 1;

} // namespace

DESCRIBE(NewQuestRotatingEventMenuService) {
    INJECT(_diContainer, _uiSystem, _rotatingEventsService, _rotatingEventsUIService, _marketSystem, _parkActivity,
           _selectSystem, _worldCameraMovement);
}

bool NewQuestRotatingEventMenuService::TryShowMenu(const Action<>& onComplete) {
    if (!CanInvite() || !_parkActivity->IsIdle() || _rotatingEventsUIService->IsIntroduced()) {
        return false;
    }
    StartRoutine(*this, Introduce(onComplete));
    _rotatingEventsUIService->SetIntroduced();
    return true;
}

Ref<INewQuestRotatingEventMenuUIModel> NewQuestRotatingEventMenuService::GetNewQuestRotatingEventMenuModel() const {
    return _diContainer->Create<NewQuestRotatingEventMenuUIModel>();
}

bool NewQuestRotatingEventMenuService::CanInvite() const {
    const RotatingEventsService& events = *_rotatingEventsService;
    return TestABUtils::CarnivalRevamp() && !_marketSystem->IsCurrentIslandEventIsland() && events.IsQuestEvent() &&
           events.isEventActive() && events.CanEnter() && !events.HasAnyUnclaimedEvent() && !events.HasTakenPart();
}

Routine NewQuestRotatingEventMenuService::Introduce(Action<> onComplete) {
    // Both are let go when the menu closes.
    _selectSystem->Filter(SelectSystem::eType::INVALID);
    _worldCameraMovement->Lock();
    _uiSystem->GetMainMenu().GetQuestRotatingEventAccessWidget().ShowFX();
    co_await Seconds(SparkleSeconds);

    // The HUD has been taking taps, which may even have led onto the event's island.
    co_await Until([this] { return _parkActivity->IsIdle(); });
    if (!CanInvite()) {
        _selectSystem->Unfilter();
        _worldCameraMovement->Unlock();
        onComplete();
        co_return;
    }
    const auto onAnswered = [this, onComplete] {
        if (_uiSystem->GetMenu<NewQuestRotatingEventMenu>().WasAccepted()) {
            _uiSystem->Popups->ShowQuestRotatingEventEntryPopup();
        }
        onComplete();
    };
    _uiSystem->ShowNewQuestRotatingEventMenu({this, onAnswered});
}

void NewQuestRotatingEventMenuInstaller::InstallBindings(Container& container) {
    container.Bind<INewQuestRotatingEventMenuService>().To<NewQuestRotatingEventMenuService>();
}

} // namespace game
