#pragma once

#include "game/Game.h"

namespace game {

class BiGameEventUseCases;
class CurrencyRewardsUseCases;
class GalvoraUISystem;
class IPiggyBankSystem;
class IVideoService;
class QualitySealController;
class SaveSystem;

/// Hears how each video ended, after its caller has.
class IVideoEventsEmitter : public virtual Object {
public:
    virtual void OnVideoShownSuccess(const std::string& context) = 0;
    virtual void OnVideoShownError() = 0;
    virtual void OnPremiumVideoShownSuccess(const std::string& context) = 0;
    virtual void OnPremiumVideoShownError() = 0;
    virtual void OnPremiumVideoSkipSuccess(const std::string& context) = 0;
    virtual void OnPremiumVideoSkipError() = 0;
};

/// What a video does beside its own reward: it fills the piggy bank and counts toward the quality seal's offer. The
/// park is saved with all that it has brought.
class VideoEventsEmitter : public IVideoEventsEmitter {
public:
    static void Describe(Type<VideoEventsEmitter>& type);

    void OnVideoShownSuccess(const std::string& context) override;
    void OnVideoShownError() override {}
    void OnPremiumVideoShownSuccess(const std::string& context) override { CountVideo(context); }
    void OnPremiumVideoShownError() override {}
    void OnPremiumVideoSkipSuccess(const std::string& context) override { CountVideo(context); }
    void OnPremiumVideoSkipError() override {}

private:
    void CountVideo(const std::string& context);
    void TryAddPiggyBankGems(const std::string& context);

    Inject<IPiggyBankSystem> _piggyBankSystem;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<CurrencyRewardsUseCases> _currencyRewards;
    Inject<QualitySealController> _qualitySeal;
    Inject<IVideoService> _videoService;
    Inject<BiGameEventUseCases> _biGameEvents;
    Inject<SaveSystem> _saveSystem;
};

} // namespace game
