/*
 * Puts the number of free uses on a video button. Each tick lets the base class choose the look
 * first, then writes the counts while a use is free. The two concrete buttons differ only in where
 * the counts come from.
 */
#include "game/features/videos/ui/FreeUsesVideoButton.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/boosters/BoostersSystem.h"
#include "game/park/visitors/vip/VipVideoService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(FreeUsesVideoButton) {
    FIELDS(_freeVipsLeft, _freeVipsTotal);
}

void FreeUsesVideoButton::Tick(float deltaTime) {
    PremiumMarketButton::Tick(deltaTime);
    // Otherwise the labels keep their last text, as the base has already chosen a look other than
    // the free one.
    if (CheckShouldBeFree()) {
        _freeVipsLeft->SetText(NumberUtils::ToReadableValue(FreeUsesLeft()));
        _freeVipsTotal->SetText(NumberUtils::ToReadableValue(FreeUsesTotal()));
    }
}

// Both counts are asked for by type on each call, so a new booster type shows at the next tick.
DESCRIBE(BoosterVideoButton) {
    INJECT(_boostersSystem);
    FIELDS(_boosterType);
}

int BoosterVideoButton::FreeUsesLeft() const {
    return _boostersSystem->FreeBoostersLeft(_boosterType);
}

int BoosterVideoButton::FreeUsesTotal() const {
    return _boostersSystem->FreeBoosterTotal(_boosterType);
}

DESCRIBE(InvestorVideoButton) {
    INJECT(_vipVideoService);
}

int InvestorVideoButton::FreeUsesLeft() const {
    return _vipVideoService->InvestorFreeVipsLeft();
}

int InvestorVideoButton::FreeUsesTotal() const {
    return _vipVideoService->InvestorFreeVipsTotal();
}

} // namespace game
