#pragma once

#include "game/park/analytics/GainHardCurrencyEvent.h"

namespace game {

class BiGameEventUseCases;
class GachaPrizesModel;
class IAnalyticsProvider;
class InAppStaticModel;
class IProgressGoalsExtraDataSystem;
class MarketAnalytics;

/// Reports the gems that were earned and spent. No gems, or no context, reports nothing.
class GemsProgressUseCases : public virtual Object {
public:
    static void Describe(Type<GemsProgressUseCases>& type);

    /// Tells the analytics, and the goals that count earned gems, what they came from.
    void ReportGain(eGainHardCoinSource source, const std::string& elementId, int amount);

    // As game events.
    void AddGemsSinkEvent(double amount, const List<std::string>& context);
    void AddGemsEarnEvent(double amount, const List<std::string>& context);
    void CheckGemsEarnInApp(const InAppStaticModel& inApp, const List<std::string>& context);
    void CheckGemsEarnInGacha(const List<Ref<GachaPrizesModel>>& prizes, const List<std::string>& context);

private:
    Inject<BiGameEventUseCases> _biGameEvents;
    Inject<IAnalyticsProvider> _analyticsProvider;
    Inject<MarketAnalytics> _marketAnalytics;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraData;
};

} // namespace game
