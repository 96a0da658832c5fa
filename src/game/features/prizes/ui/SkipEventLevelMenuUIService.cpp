#include "game/features/prizes/ui/SkipEventLevelMenuUIService.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/services/analytics/AnalyticsEvents.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/prizes/ui/SkipEventLevelMenu.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/hud/MainMenu.h"
#include "game/park/currencies/conversion/ConversorsUseCases.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/waiting/GemSpendingService.h"

namespace game {

namespace {

constexpr const char* SeasonPassId = "SEASON_PASS";
constexpr const char* RotatingEventId = "ROTATING_EVENT";

class SkipSeasonPassLevelMenuUIModel : public ISkipEventLevelMenuUIModel {
public:
    static void Describe(Type<SkipSeasonPassLevelMenuUIModel>& type) {
        INJECT(_seasonPassSystem, _conversors, _assetProvider);
    }

    std::string Id() const override { return SeasonPassId; }
    int PointsLeft() const override { return Pass() ? Pass()->GetPointsToReachNextReward() : 0; }
    int TierBefore() const override { return Pass() ? Pass()->Model()->GetCurrentRewardIndex() : 0; }
    int GemCost() const override { return _conversors->GetGemsNeededToReachNextSeasonPassReward(); }
    Ref<Sprite> ProgressIcon() const override { return _assetProvider->ProvideResourceByName("icon_ticket"); }
    std::string Description() const override { return Localization::Get("UI_SKIP_SEASON_PASS_DESC"); }
    bool HasEnded() const override { return Pass() != _offeredPass; }

protected:
    void OnInject() override { _offeredPass = Pass(); }

private:
    Ref<ISeasonPassEventController> Pass() const { return _seasonPassSystem->GetCurrentSeasonPass(); }

    Inject<ISeasonPassEventSystem> _seasonPassSystem;
    Inject<ConversorsUseCases> _conversors;
    Inject<IAssetProvider> _assetProvider;
    Ref<ISeasonPassEventController> _offeredPass;
};

class SkipRotatingEventLevelMenuUIModel : public ISkipEventLevelMenuUIModel {
public:
    static void Describe(Type<SkipRotatingEventLevelMenuUIModel>& type) {
        INJECT(_eventsService, _conversors, _assetProvider);
    }

    std::string Id() const override { return RotatingEventId; }
    int PointsLeft() const override { return Progress() ? ToInt(Progress()->NextGoalProgressLeft()) : 0; }
    int TierBefore() const override { return TierAfter() - 1; }
    int TierAfter() const override { return Progress() ? Progress()->GetGoalIndex(Progress()->NextGoal()) : 0; }
    int GemCost() const override { return _conversors->GetGemsNeededToReachNextRotatingEventReward(); }
    std::string Description() const override { return Localization::Get("UI_SKIP_ROTATING_EVENT_DESC"); }
    bool HasEnded() const override { return !_eventsService->isEventActive(); }

    Ref<Sprite> ProgressIcon() const override {
        return _assetProvider->ProvideResourceByName("icon_rotating_event_pass_token");
    }

private:
    Ref<IRotatingEventsProgressSubController> Progress() const {
        const Ref<RotatingEventBaseController> event = _eventsService->eventController();
        return event ? event->Progress : nullptr;
    }

    Inject<RotatingEventsService> _eventsService;
    Inject<ConversorsUseCases> _conversors;
    Inject<IAssetProvider> _assetProvider;
};

class SkipEventLevelMenuUIService : public ISkipEventLevelMenuUIService {
public:
    static void Describe(Type<SkipEventLevelMenuUIService>& type) {
        INJECT(_conversors, _uiSystem, _gemSpending, _container, _analytics, _serverTime);
    }

    Ref<ISkipEventLevelMenuUIModel> GetSeasonPassMenuUIModel() override {
        return _container->Create<SkipSeasonPassLevelMenuUIModel>();
    }

    Ref<ISkipEventLevelMenuUIModel> GetRotatingEventMenuUIModel() override {
        return _container->Create<SkipRotatingEventLevelMenuUIModel>();
    }

    void SendSkipSeasonPassOpenedEvent(const ISkipEventLevelMenuUIModel& model) override {
        _analytics->SendEvent(
            DesignEvent("pass_levelskip_open", {{"timestamp", std::to_string(_serverTime->GetServerTimestamp())},
                                                {"current_tier", std::to_string(model.TierBefore())}}));
    }

    void OnBuyButtonClicked(const ISkipEventLevelMenuUIModel& model) override {
        const auto pay = [this, eventId = model.Id()](const Action<bool>& onAnswer) {
            if (eventId == SeasonPassId) {
                _conversors->SpendGemsToReachNextSeasonPassReward(onAnswer);
            } else if (eventId == RotatingEventId) {
                _conversors->SpendGemsToReachNextRotatingEventReward(onAnswer);
            } else {
                onAnswer(false);
            }
        };
        _gemSpending->Pay(model.GemCost(), {this, pay},
                          {this, [this] { StartRoutine(*this, CloseAndShowProgress()); }});
    }

private:
    Routine CloseAndShowProgress() {
        co_await _uiSystem->CloseMenu(_uiSystem->FindMenu<SkipEventLevelMenu>());
        for (const char* name : {"SeasonPassMenu", "QuestRotatingEventHubMenu"}) {
            if (const Ref<MarketMenu> menu = _uiSystem->FindVisibleMenu(name)) {
                menu->Refresh();
            }
        }
        if (_uiSystem->GetMainMenu().IsVisible()) {
            _uiSystem->GetMainMenu().RefreshQuestRotatingEventBoard();
        }
    }

    Inject<ConversorsUseCases> _conversors;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<GemSpendingService> _gemSpending;
    Inject<Container> _container;
    Inject<IAnalyticsProvider> _analytics;
    Inject<ServerTimeController> _serverTime;
};

} // namespace

REGISTER(SkipSeasonPassLevelMenuUIModel);
REGISTER(SkipRotatingEventLevelMenuUIModel);
REGISTER(SkipEventLevelMenuUIService);
BIND_UI_SERVICE(ISkipEventLevelMenuUIService, SkipEventLevelMenuUIService);

} // namespace game
