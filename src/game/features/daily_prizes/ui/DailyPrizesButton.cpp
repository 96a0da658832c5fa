#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

/// The HUD's way to the daily prizes, which is always there.
class DailyPrizesButton : public Component {
public:
    static void Describe(Type<DailyPrizesButton>& type) { INJECT(_uiSystem); }

private:
    void OnInject() override {
        GetComponent<MarketButton>()->onClick.Add({this, [this] { _uiSystem->ShowDailyPrizesMenu(); }});
    }

    Inject<GalvoraUISystem> _uiSystem;
};
REGISTER(DailyPrizesButton);

} // namespace game
