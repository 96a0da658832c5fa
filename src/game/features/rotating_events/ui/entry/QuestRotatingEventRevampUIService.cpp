#include "engine/render/sprites/Sprite.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/prizes/ui/IPrizeUIModel.h"
#include "game/features/prizes/ui/IPrizeUIService.h"
#include "game/features/rotating_events/RotatingEventSaveModel.h"
#include "game/features/rotating_events/ui/RotatingEventUIModel.h"
#include "game/features/rotating_events/ui/RotatingEventsUIService.h"
#include "game/features/rotating_events/ui/entry/QuestRotatingEventRevampPopup.h"
#include "game/features/rotating_events/ui/older/QuestRotatingEventEndPopup.h"
#include "game/features/rotating_events/ui/older/QuestRotatingEventEntryPopup.h"
#include "game/park/common/ParkEvents.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"

namespace game {

class QuestRotatingEventRevampPopupModel : public IQuestRotatingEventRevampPopupModel, public RotatingEventUIModel {
public:
    std::string RideId() const override { return CurrentRideId(); }
    std::string RideName() const override { return _uiService->GetRideName(RideId()); }
    Ref<Sprite> RideIcon() const override { return _uiService->GetEventRideSprite(RideId()); }
    int Time() const override { return CurrentEvent().timestampToShow(); }

    eQuestRotatingEventState State() const override {
        if (CurrentEvent().isActive()) {
            return eQuestRotatingEventState::IN_PROGRESS;
        }
        return CurrentEvent().hasStarted() ? eQuestRotatingEventState::CONCLUDED
                                           : eQuestRotatingEventState::ABOUT_TO_START;
    }

    List<Ref<IPrizeUIModel>> PremiumPassPrizes() const override {
        const auto prizes = _diContainer->Resolve<IPrizeUIService>();
        return CurrentEvent().model->rewardsPremium.Select(
            [&](const auto& reward) { return prizes->GetPrizeUIModel(*reward, "FFFFFF"); });
    }
};

class FinishedQuestRotatingEventRevampPopupModel : public QuestRotatingEventRevampPopupModel {
public:
    explicit FinishedQuestRotatingEventRevampPopupModel(std::string rideId) : _rideId(std::move(rideId)) {}

    std::string RideId() const override { return _rideId; }
    eQuestRotatingEventState State() const override { return eQuestRotatingEventState::CONCLUDED; }
    int Time() const override { return 0; }
    List<Ref<IPrizeUIModel>> PremiumPassPrizes() const override { return {}; }

private:
    std::string _rideId;
};

class QuestRotatingEventRevampUIService : public IQuestRotatingEventRevampUIService {
public:
    static void Describe(Type<QuestRotatingEventRevampUIService>& type) {
        INJECT(_diContainer, _rotatingEventsService, _messageBus, _eventUIService, _uiSystem);
    }

    Ref<IQuestRotatingEventRevampPopupModel> GetPopupModel() const override {
        if (const auto ended = _rotatingEventsService->UnclaimedEventData()) {
            return _diContainer->Create<FinishedQuestRotatingEventRevampPopupModel>(
                _eventUIService->GetRideOfEvent(ended->EventStaticID));
        }
        if (_rotatingEventsService->hasEvent()) {
            return _diContainer->Create<QuestRotatingEventRevampPopupModel>();
        }
        Debug::LogError(
            "#RotatingEvents# Should not be showing Rotating Event Popup in these circumstamces: There's no "
            "current event active and there's no saved finished event data in the persistent model!.");
        return nullptr;
    }

    void OnClaimPrizesButtonClicked() override {
        // The scoreboard opens under the popup, so that the park is never idle in between.
        _uiSystem->Popups->HideCurrentPopup();
        if (_rotatingEventsService->HasAnyUnclaimedEvent()) {
            _uiSystem->ShowRotatingEventScoreboardMenu();
        }
    }

    void OnEnterEventButtonClicked(const std::string& buttonName) override {
        _messageBus->Notify(ButtonClickedEvent{buttonName});
        _eventUIService->OnEnterButtonClicked();
    }

private:
    Inject<Container> _diContainer;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<IMessageBus> _messageBus;
    Inject<IQuestRelatedRotatingEventUIService> _eventUIService;
    Inject<GalvoraUISystem> _uiSystem;
};

REGISTER(QuestRotatingEventRevampPopupModel);
REGISTER(FinishedQuestRotatingEventRevampPopupModel);
REGISTER(QuestRotatingEventRevampUIService);
BIND_UI_SERVICE(IQuestRotatingEventRevampUIService, QuestRotatingEventRevampUIService);

void PopupsSystem::ShowQuestRotatingEventEntryPopup() {
    if (TestABUtils::CarnivalRevamp()) {
        ShowPopup(_uiSystem->GetMenu<QuestRotatingEventRevampPopup>());
    } else {
        ShowPopup(_uiSystem->GetMenu<QuestRotatingEventEntryPopup>());
    }
}

void PopupsSystem::ShowQuestRotatingEventEndPopup() {
    if (TestABUtils::CarnivalRevamp()) {
        ShowPopup(_uiSystem->GetMenu<QuestRotatingEventRevampPopup>());
    } else {
        ShowPopup(_uiSystem->GetMenu<QuestRotatingEventEndPopup>());
    }
}

void GalvoraUISystem::ShowQuestRotatingEventEndPopup() {
    Popups->ShowQuestRotatingEventEndPopup();
}

} // namespace game
