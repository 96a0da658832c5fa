#pragma once

#include "game/Game.h"

namespace game {

class CallBase;
class CallFactory;
class GemsProgressUseCases;
class IProgressGoalsExtraDataSystem;

/// Spends gems through the server, and books them under the feature that spent them.
class SpendPremiumResourceAdapter : public virtual Object {
public:
    static void Describe(Type<SpendPremiumResourceAdapter>& type);

    /// The source names the feature ("ROULETTE"), and the context what was bought.
    void SpendGems(int amount, const Action<CallBase&>& onSuccess, const Action<CallBase&>& onFailure,
                   const std::string& source, const List<std::string>& context);

    /// The same charge, for `GemSpendingService::Pay` to make.
    Action<const Action<bool>&> PaymentOf(int amount, const std::string& source, const List<std::string>& context);

private:
    Inject<CallFactory> _callFactory;
    Inject<GemsProgressUseCases> _gemsProgress;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraData;
};

/// Has nothing to bind: the premium controllers are made by the currencies' system.
struct PremiumCurrencyModuleInstaller {
    static void InstallBindings(Container& container) {}
};

} // namespace game
