#pragma once

#include "game/Game.h"

namespace game {

class CallBase;
class CallFactory;
class CurrencyRewardsUseCases;
class GalvoraUISystem;
class GemsProgressUseCases;
class IMessageBus;
class IPiggyBankSystem;
class WaitingService;
struct InAppRecoveredEvent;

/// Gets the gems of a piggy bank that was paid for to the player. They are saved as owed before the server is asked,
/// and asked for again until it has confirmed them.
class PiggyBankClaimService : public virtual Object {
public:
    static constexpr float RetrySeconds = 30;

    static void Describe(Type<PiggyBankClaimService>& type);

    void OnInject() override;

    /// Breaks the bank open after the payment of one of its packs. `onGranted` hears of the gems if they arrive at
    /// once; otherwise the player sees an error, and they fly in later.
    void Claim(int index, const Action<int>& onGranted);
    /// Asks for the gems that are still owed, if there are any.
    void RetryOwedGems();

    void ShowFlyingGems(int gems);
    void SendGemsAnalytics(int index, int gems);

private:
    void BreakOpen(int index);
    Ref<CallBase> CreateCall(int gems) const;
    void Settle(int gems);
    void OnRefused();
    Routine RetryLater();
    void OnInAppRecovered(const InAppRecoveredEvent& event);

    Inject<IPiggyBankSystem> _piggyBankSystem;
    Inject<CallFactory> _callFactory;
    Inject<WaitingService> _waitingService;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<CurrencyRewardsUseCases> _currencyRewards;
    Inject<GemsProgressUseCases> _gemsProgress;
    Inject<IMessageBus> _messageBus;

    bool _isAsking = false;
};

} // namespace game
