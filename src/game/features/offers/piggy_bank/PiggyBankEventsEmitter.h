/*
 * Declares the hook through which the piggy bank's system reports its changes, and the emitter
 * that acts on them. The system calls it after writing to its model, so what gets saved is the new
 * state.
 */
#pragma once

#include "game/Game.h"

namespace game {

class PiggyBankParticlesUseCases;
class PiggyBankUseCases;
class SaveSystem;

/// What follows from a change of the piggy bank.
class IPiggyBankEventsEmitter : public virtual Object {
public:
    virtual void OnTokensAdded(int amount) = 0;
    virtual void OnAccumulatedIncomeClaimed() = 0;
    virtual void OnBankReset() = 0;
};

class PiggyBankEventsEmitter : public IPiggyBankEventsEmitter {
public:
    static void Describe(Type<PiggyBankEventsEmitter>& type);

    void OnTokensAdded(int amount) override;
    void OnAccumulatedIncomeClaimed() override { OnEmptied(); }
    void OnBankReset() override { OnEmptied(); }

private:
    // Claiming and resetting both leave the bank without gems, so they share this.
    void OnEmptied();

    Inject<PiggyBankParticlesUseCases> _particlesUseCases;
    Inject<PiggyBankUseCases> _useCases;
    Inject<SaveSystem> _saveSystem;
};

} // namespace game
