#include "engine/core/locale/Format.h"
#include "engine/ui/graphics/Image.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ui/INewQuestRotatingEventMenuService.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/features/rotating_events/ui/RotatingEventsUIService.h"
#include "game/features/rotating_events/ui/hud/QuestRotatingEventAccessWidget.h"
#include "game/hud/MainMenu.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/selection/SelectSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/menus/MarketMenu.h"
#include "platform/device/Preferences.h"

namespace game {
namespace {
constexpr float SparkleSeconds = 1;
} // namespace

/// Says that an event has begun.
class NewQuestRotatingEventMenu : public MarketMenu {
public:
    static void Describe(Type<NewQuestRotatingEventMenu>& type) {
        INJECT(_uiService);
        FIELDS(_icon);
    }

    bool HideCameraOnShow() const override { return false; }
    void SetOnHide(const Action<>& onHide) { _onHide = onHide; }

protected:
    void PreShow() override {
        MarketMenu::PreShow();
        _icon->SetSprite(_uiService->GetEventRideEntrySprite(_uiService->GetCurrentEventTokenGeneratorId()));
    }

    void PostHide() override {
        MarketMenu::PostHide();
        std::exchange(_onHide, nullptr)();
    }

private:
    Inject<IQuestRelatedRotatingEventUIService> _uiService;
    Ref<Image> _icon;
    Action<> _onHide;
};

/// Introduces each event once.
class NewQuestRotatingEventMenuService : public INewQuestRotatingEventMenuService {
public:
    static void Describe(Type<NewQuestRotatingEventMenuService>& type) {
        INJECT(_uiSystem, _rotatingEventsService, _rotatingEventsUIService, _marketSystem, _selectSystem,
               _worldCameraMovement);
    }

    bool TryShowMenu(const Action<>& onComplete) override {
        const RotatingEventsService& events = *_rotatingEventsService;
        if (!TestABUtils::CarnivalRevamp() || _marketSystem->IsCurrentIslandEventIsland() || !events.IsQuestEvent() ||
            !events.isEventActive() || !events.CanEnter() || !_rotatingEventsUIService->IsParkIdle()) {
            return false;
        }
        const std::string key = Format(RotatingEventsUIService::KEY_FORMAT, events.eventController()->model->data->id);
        if (platform::Preferences::HasKey(key)) {
            return false;
        }
        StartRoutine(*this, Introduce(onComplete));
        platform::Preferences::SetInt(key, 1);
        return true;
    }

private:
    Routine Introduce(Action<> onComplete) {
        // Both are let go when the menu closes.
        _selectSystem->Filter(SelectSystem::eType::INVALID);
        _worldCameraMovement->Lock();
        _uiSystem->GetMainMenu().GetQuestRotatingEventAccessWidget().ShowFX();
        co_await Seconds(SparkleSeconds);

        // The HUD has been taking taps.
        co_await Until([this] { return _rotatingEventsUIService->IsParkIdle(); });
        const auto showEntry = [this, onComplete] {
            _uiSystem->Popups->ShowQuestRotatingEventEntryPopup();
            onComplete();
        };
        if (_marketSystem->IsCurrentIslandEventIsland()) {
            onComplete();
        } else {
            _uiSystem->ShowNewQuestRotatingEventMenu({this, showEntry});
        }
    }

    Inject<GalvoraUISystem> _uiSystem;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<RotatingEventsUIService> _rotatingEventsUIService;
    Inject<MarketSystem> _marketSystem;
    Inject<SelectSystem> _selectSystem;
    Inject<CameraMovementController> _worldCameraMovement;
};

REGISTER(NewQuestRotatingEventMenu);
REGISTER(NewQuestRotatingEventMenuService);

void NewQuestRotatingEventMenuInstaller::InstallBindings(Container& container) {
    container.Bind<INewQuestRotatingEventMenuService>().To<NewQuestRotatingEventMenuService>();
}

void GalvoraUISystem::ShowNewQuestRotatingEventMenu(const Action<>& onHide) {
    NewQuestRotatingEventMenu& menu = GetMenu<NewQuestRotatingEventMenu>();
    menu.SetOnHide(onHide);
    ShowMenu(menu);
}

} // namespace game
