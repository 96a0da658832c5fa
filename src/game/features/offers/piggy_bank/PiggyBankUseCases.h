#pragma once

#include "game/Game.h"

namespace game {

class GalvoraUISystem;
class IPiggyBankSystem;
class UnaskedOffers;

/// Shows the piggy bank by itself when it has become full, once in each cycle.
class PiggyBankUseCases : public virtual Object {
public:
    static void Describe(Type<PiggyBankUseCases>& type);

    void TryShowPiggyBankMenu();
    void ResetFullFlag();

private:
    Routine ShowSoonIfFull();

    Inject<IPiggyBankSystem> _piggyBankSystem;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<UnaskedOffers> _unaskedOffers;
};

} // namespace game
