/*
 * Works out what a kind of rival scores on average at a point of the event, from its final score
 * and its curve. The current time of the running event is first turned into a share from its two
 * countdowns.
 */
#include "game/features/rotating_events/ranking/FakeRankingSettingsService.h"

#include "engine/render/models/Curve.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ranking/FakeRankingBotStaticModel.h"
#include "game/features/rotating_events/ranking/FakeRankingRepository.h"
#include "game/features/rotating_events/ranking/FakeRankingSettings.h"

namespace game {

DESCRIBE(FakeRankingSettingsService) {
    INJECT(_settings, _repository, _rotatingEvents);
}

double FakeRankingSettingsService::GetAverageScoreForBot(const std::string& botId,
                                                         float rotatingEventPercentTime) const {
    // A kind without a row gives null here and a score of 0 below.
    const Ref<IFakeRankingBotStaticModel> bot = _repository->GetBotStaticModel(botId);
    const Curve curve = _settings->FindBotSetting(botId).curve;
    return bot ? bot->AverageFinalScore() * curve.Evaluate(rotatingEventPercentTime) : 0;
}

double FakeRankingSettingsService::GetAverageScoreForBotNow(const std::string& botId) const {
    if (!_rotatingEvents->hasEvent()) {
        return 0;
    }
    const RotatingEventBaseController& event = *_rotatingEvents->eventController();
    // At least 1, to keep the divisor positive. With 250 to the finish and -750 to the start, the
    // share is 1 - 250 / 1000 = 0.75.
    const int length = std::max(event.timeToFinish() - event.timeToStart(), 1);
    return GetAverageScoreForBot(botId, 1 - static_cast<float>(event.timeToFinish()) / static_cast<float>(length));
}

} // namespace game
