#pragma once

#include "drive/library/Driver.h"
#include "drive/library/Offers.h"

namespace engine {
class Node;
}

namespace drive {

/// Carries out the bot's wishes by touches alone: it pans to a building, opens its menu and presses the button.
/// Whatever answers false could not be reached this time.
class BotHands {
public:
    explicit BotHands(Driver& driver) : _driver(driver) {}

    /// Leaves the building's menu open, for the next purchase may be there too.
    bool Buy(const Offer& offer);
    bool ClaimQuest();
    bool OpenChest();
    bool EmptyVault(const std::string& zone);
    bool TapVan(engine::Vec3 position);

    /// Presses a button of the building's menu.
    bool PressAt(const std::string& zone, const std::string& button);

    /// From the park, presses these controls one after the other, each as soon as it shows.
    bool Follow(const engine::List<std::string>& controls);

    /// Waits a little for the control, presses it, and sits through the video that it may start.
    bool Press(const std::string& control);

    /// Scrolls the list until a button of that row shows, and presses it.
    bool PressInRow(const engine::Ref<engine::Node>& row);

    /// The next evolution, or after the last one the next island.
    bool BuyNextStage();

    bool IsAdShowing() const;
    /// The top menu, unless it is the one that the hands are shopping in.
    std::string MenuInTheWay() const;

    /// Takes one step back towards the park from a menu that has come up by itself. False when there is none.
    bool DismissInterruption();

    Driver& Player() const { return _driver; }

private:
    bool TryToBuy(const Offer& offer);
    bool CloseMenus();
    bool OpenBuilding(const std::string& zone);
    bool BuildInOffice(const std::string& button);
    bool PanTo(engine::Vec3 position);
    bool TapIfThere(const std::string& name);
    bool TapOnLane(int index);

    Driver& _driver;
    std::string _openZone;
    std::string _openMenu;
    std::string _menuBackedOutOf;
};

} // namespace drive
