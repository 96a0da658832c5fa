#pragma once

#include "game/base/server/calls/CallInGame.h"

namespace game {

class CurrencyRewardsUseCases;
class GalvoraInGameStaticModel;
class GalvoraUISystem;
class GemsProgressUseCases;
class ICurrenciesSystem;
class InGameSystem;
class IProgressGoalsExtraDataSystem;
class LocalGachaPrizeModelService;
class Waiting;
class WaitingService;

/// Buys an article for gems: shows the waiting popup, asks the server, and adds what the park itself keeps.
class GalvoraInGameAdapter : public virtual Object {
public:
    using SuccessAction = Action<CallInGame&>;

    static void Describe(Type<GalvoraInGameAdapter>& type);

    /// One purchase at a time. The first text of `context` names the screen that asks. Without an article, nothing
    /// happens.
    void Purchase(Ref<GalvoraInGameStaticModel> inGame, const List<std::string>& context,
                  SuccessAction onPurchaseSuccess, Action<> onPurchaseFailed);

private:
    void AskServer(const Waiting& waiting);
    void OnPurchaseEnds(Ref<CallInGame> call);
    void OnPurchaseSuccess(CallInGame& call);
    void OnPurchaseError();
    void ResetCallbacks();
    void TryToAddLocalPrizes(const CallInGame& call);
    void TryAddCurrencies();
    List<std::string> PrizeContext() const;

    Inject<WaitingService> _waitingService;
    Inject<InGameSystem> _inGameSystem;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraDataSystem;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<LocalGachaPrizeModelService> _localGachaPrizeModelService;
    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<CurrencyRewardsUseCases> _currencyRewardsUseCases;
    Inject<GemsProgressUseCases> _gemsProgressUseCases;

    Ref<GalvoraInGameStaticModel> _inGameStaticModel;
    List<std::string> _context;
    SuccessAction _onPurchaseSuccess;
    Action<> _onPurchaseError;
};

/// Lets a module have an article bought without knowing the park.
class IInGameEventsListener : public virtual Object {
public:
    virtual void OnInGamePurchased(Ref<GalvoraInGameStaticModel> inGameModel, const List<std::string>& context,
                                   Action<> onSuccess, Action<> onError) = 0;
};

/// Hands such purchases to the adapter.
class InGameEventsListener : public IInGameEventsListener {
public:
    static void Describe(Type<InGameEventsListener>& type);

    void OnInGamePurchased(Ref<GalvoraInGameStaticModel> inGameModel, const List<std::string>& context,
                           Action<> onSuccess, Action<> onError) override;

private:
    Inject<GalvoraInGameAdapter> _inGameAdapter;
};

/// Binds the park's purchases for gems.
struct GalvoraInGameInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
