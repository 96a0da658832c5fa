#include "game/boot/park/greetings/Greeting.h"

namespace game {

class TaskShowSeasonSale : public Greeting {
    bool TryShow() override {
        // `MayCome` is asked first, because the second call already opens the menu when it
        // succeeds.
        if (!_unaskedOffers->MayCome(OfferId) || !_uiSystem->TryShowSeasonSaleMenu()) {
            return false;
        }
        _unaskedOffers->OnShown(OfferId);
        return true;
    }

    static constexpr const char* OfferId = "SEASON_SALE";
};

REGISTER(TaskShowSeasonSale);

} // namespace game
