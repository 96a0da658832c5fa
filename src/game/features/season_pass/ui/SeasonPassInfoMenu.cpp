#include "game/base/data/variables/TestABUtils.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

/// Explains the pass in three steps, the last of which is its greatest prize.
class SeasonPassInfoMenu : public MarketMenu {
public:
    static void Describe(Type<SeasonPassInfoMenu>& type);

    bool HideCameraOnShow() const override { return false; }

private:
    void PreShow() override {
        MarketMenu::PreShow();
        _vehicleInfo->SetActive(!TestABUtils::SeasonPassRevamp());
        _legendaryManagerInfo->SetActive(TestABUtils::SeasonPassRevamp());
    }

    Ref<Node> _vehicleInfo;
    Ref<Node> _legendaryManagerInfo;
};

DESCRIBE(SeasonPassInfoMenu) {
    FIELDS(_vehicleInfo, _legendaryManagerInfo);
}

void GalvoraUISystem::ShowSeasonPassInfoMenu() {
    ShowMenu(GetMenu<SeasonPassInfoMenu>());
}

} // namespace game
