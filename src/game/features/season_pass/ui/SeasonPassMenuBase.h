#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace game {

class ISeasonPassEventController;
class ISeasonPassEventSystem;
class MarketSystem;

/// A menu about the current pass. It closes itself when that pass ends.
class SeasonPassMenuBase : public MarketMenu {
public:
    static void Describe(Type<SeasonPassMenuBase>& type);

protected:
    void TickInternal(float deltaTime) override;

    /// Empty once the pass has ended.
    Ref<ISeasonPassEventController> CurrentPass() const;
    std::string TimeLeftText() const;
    /// The header shows every island's money, once the player has more than one.
    void ShowMoneyOfEveryIsland();
    /// Also from under other menus.
    void Close();

private:
    Inject<ISeasonPassEventSystem> _seasonPassSystem;
    Inject<MarketSystem> _marketSystem;
};

/// "3d 4h": how the pass's menus write the seconds that are left.
std::string ToPassTime(int seconds);

} // namespace game
