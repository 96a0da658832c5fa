#pragma once

#include "drive/library/Driver.h"

namespace drive {

/// Something that the park sells now, whether or not the money covers it.
struct Offer {
    enum class Kind { Level, Construction, Cabin, Speed };

    Kind kind = Kind::Level;
    std::string zone;
    double price = 0;
    double appeal = 1; ///< The bot compares offers as if they were this many times cheaper.
};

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

    /// The next evolution, or after the last one the next island.
    bool BuyNextStage();

    /// Takes one step back towards the park from a menu that has come up by itself. False when there is none.
    bool DismissInterruption();

private:
    bool CloseMenus();
    bool OpenBuilding(const std::string& zone);
    bool BuildInOffice(const std::string& button);
    bool PanTo(engine::Vec3 position);
    bool TapIfThere(const std::string& name);
    bool TapWhenThere(const std::string& name);
    bool TapOnLane(int index);

    Driver& _driver;
    std::string _openZone;
    std::string _openMenu;
};

} // namespace drive
