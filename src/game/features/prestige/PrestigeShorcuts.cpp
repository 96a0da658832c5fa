/*
 * Gives developers commands to print the prestige numbers, reset the park, buy a bonus level and
 * open the menu. Printing reads the service directly, while the reset and the purchase go through
 * PrestigeUseCases and so obey the same conditions as in the game.
 */
#include "engine/core/locale/Format.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/prestige/IPrestigeService.h"
#include "game/features/prestige/PrestigeUseCases.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

/// The developer's handles on prestige.
class PrestigeShorcuts : public Component {
public:
    static void Describe(Type<PrestigeShorcuts>& type);

    void PrintPrestigePoints() { Debug::Log(Format("Prestige points {0}", _prestige->GetCurrentPrestigePoints())); }

    void PrintPrestigeMultiplier() {
        Debug::Log(Format("Current Prestige multiplier {0}, multiplier per prestige point: {1}",
                          _prestige->GetPrestigeMultiplier(), _prestige->GetMultiplierPerPrestigePoint()));
    }

    void PrintPrestigeMultiplierForNextBonus() {
        Debug::Log(Format("Prestige multiplier for next bonus {0}",
                          _prestige->GetMultiplierPerPrestigePointForNextBonusLevel()));
    }

    // Does not force anything: with fewer points than the minimum, or while a reset is running, no
    // reset starts.
    void ResetToIncreasePrestigePoints() { _useCases->ResetToIncreasePrestigePoints(); }
    void LevelUpPrestigeMultiplier() {
        // The message is the success callback, so it is printed only after a level was bought, and
        // shows the values that hold then.
        _useCases->PurchaseNextPrestigeBonus({this, &PrestigeShorcuts::PrintLevelUp}, {});
    }
    void ShowPrestigeMenu() { _uiSystem->ShowStellarPrestigeMenu(); }

private:
    void PrintLevelUp() {
        Debug::Log(Format("Multiplier per point level up! Current multiplier: {0}, next multiplier: {1}",
                          _prestige->GetMultiplierPerPrestigePoint(),
                          _prestige->GetMultiplierPerPrestigePointForNextBonusLevel()));
    }

    Inject<IPrestigeService> _prestige;
    Inject<PrestigeUseCases> _useCases;
    Inject<GalvoraUISystem> _uiSystem;
};

DESCRIBE(PrestigeShorcuts) {
    INJECT(_prestige, _useCases, _uiSystem);
    // Lists the commands; PrintLevelUp is left out because it serves only as a callback.
    METHODS(PrintPrestigePoints, PrintPrestigeMultiplier, PrintPrestigeMultiplierForNextBonus,
            ResetToIncreasePrestigePoints, LevelUpPrestigeMultiplier, ShowPrestigeMenu);
}

} // namespace game
