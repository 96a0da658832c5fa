#pragma once

#include "game/Game.h"

namespace game {

class FakeRankingSettings;
class IFakeRankingRepository;
class RotatingEventsService;

/// The score that a kind of rival earns by itself as the event goes by.
class IFakeRankingSettingsService : public virtual Object {
public:
    virtual double GetAverageScoreForBot(const std::string& botId, float rotatingEventPercentTime) const = 0;
    virtual double GetAverageScoreForBotNow(const std::string& botId) const = 0;
};

/// Follows the curves in the settings.
class FakeRankingSettingsService : public IFakeRankingSettingsService {
public:
    static void Describe(Type<FakeRankingSettingsService>& type);

    double GetAverageScoreForBot(const std::string& botId, float rotatingEventPercentTime) const override;
    double GetAverageScoreForBotNow(const std::string& botId) const override;

private:
    Inject<FakeRankingSettings> _settings;
    Inject<IFakeRankingRepository> _repository;
    Inject<RotatingEventsService> _rotatingEvents;
};

} // namespace game
