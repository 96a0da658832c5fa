#include "game/features/rotating_events/ui/older/QuestRotatingEventEndPopup.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/legendary_rides/ui/SpecialRideTokensBarWidget.h"
#include "game/features/rotating_events/RotatingEventSaveModel.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/features/rotating_events/ui/RotatingEventsUIService.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/UIServices.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

class QuestRotatingEventEndPopupModel : public IQuestRotatingEventEndPopupModel, public SpecialRideUIModel {
public:
    QuestRotatingEventEndPopupModel(std::string rideId, double achievedProgress, double totalProgress)
        : SpecialRideUIModel(std::move(rideId)), _achievedProgress(achievedProgress), _totalProgress(totalProgress) {}

    int CurrentPoints() const override { return static_cast<int>(_achievedProgress); }
    int TotalPoints() const override { return static_cast<int>(_totalProgress); }

private:
    double _achievedProgress;
    double _totalProgress;
};

class QuestRotatingEventEndPopupService : public IQuestRotatingEventEndPopupService {
public:
    static void Describe(Type<QuestRotatingEventEndPopupService>& type) {
        INJECT(_diContainer, _rotatingEventsService, _eventUIService, _tables, _rotatingEventsUIService);
    }

    Ref<IQuestRotatingEventEndPopupModel> GetPopupModel() const override {
        const auto ended = _rotatingEventsUIService->EndedEvent();
        const auto current = _rotatingEventsService->eventController();
        const auto event = ended ? _tables->GetRotatingEvent(ended->EventStaticID) : current->model->staticModel;
        return _diContainer->Create<QuestRotatingEventEndPopupModel>(
            _eventUIService->GetRideOfEvent(event->id),
            ended ? ended->ProgressAchieved : current->Progress->CurrentProgress(),
            event->rewardGoals.IsEmpty() ? 0 : event->rewardGoals.Last());
    }

    // Its ranking was settled before it opened.
    void OnEndEventPopupHideCompleted() override { _rotatingEventsUIService->LeaveEndedEvent(/*isSettled=*/false); }

private:
    Inject<Container> _diContainer;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<IQuestRelatedRotatingEventUIService> _eventUIService;
    Inject<MarketGameStaticModel> _tables;
    Inject<RotatingEventsUIService> _rotatingEventsUIService;
};

REGISTER(QuestRotatingEventEndPopupModel);
REGISTER(QuestRotatingEventEndPopupService);
BIND_UI_SERVICE(IQuestRotatingEventEndPopupService, QuestRotatingEventEndPopupService);

DESCRIBE(QuestRotatingEventEndPopup) {
    INJECT(_popupService);
    FIELDS(_currentPointsLabel, _totalPointsLabel, _levelLabel, _rideNameLabel, _rideIcon);
    PARTS(_progressBarWidget);
}

void QuestRotatingEventEndPopup::PreShow() {
    PopupMenu::PreShow();
    SetData(_popupService->GetPopupModel());
}

void QuestRotatingEventEndPopup::PostHide() {
    PopupMenu::PostHide();
    _popupService->OnEndEventPopupHideCompleted();
}

void QuestRotatingEventEndPopup::SetData(const Ref<IQuestRotatingEventEndPopupModel>& model) {
    _currentPointsLabel->SetText(NumberUtils::ToReadableValue(model->CurrentPoints()));
    _totalPointsLabel->SetText(NumberUtils::ToReadableValue(model->TotalPoints()));
    _levelLabel->SetText(NumberUtils::ToReadableLevel(model->Level(), 1));
    _rideIcon->SetSprite(model->RideIcon());
    _rideNameLabel->SetText(model->RideName());
    _progressBarWidget->Show(*model);
}

} // namespace game
