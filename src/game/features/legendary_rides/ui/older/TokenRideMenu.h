#pragma once

#include "game/features/legendary_rides/ui/older/TokenRideInfoSubmenu.h"
#include "game/park/ui/base/GeneratorMenu.h"
#include "game/ui/submenus/SubMenusController.h"

namespace game {

/// The pages of a placed ride's menu.
class ITokenRideMenuUIModel : public virtual Object {
public:
    virtual Ref<ITokenRideInfoSubmenuUIModel> InfoSubmenu() const = 0;
};

/// Serves that menu.
class ITokenRideMenuUIService : public virtual Object {
public:
    virtual Ref<ITokenRideMenuUIModel> GetMenuUIModel(const std::string& rideId) const = 0;

    /// Empty for a ride that stands in none.
    virtual std::string FindSlotOf(const std::string& rideId) const = 0;

    /// Asks first.
    virtual void RemoveTokenRide(const std::string& slotId) = 0;
};

class TokenRideSubMenusController : public SubMenusController {};

/// The menu of a legendary ride that stands in a slot.
class TokenRideMenu : public GeneratorMenu, public ITokenRideInfoSubmenuListener {
public:
    enum class eSubmenu { UPGRADES };

    static void Describe(Type<TokenRideMenu>& type);

    /// Before `SetData`. Without one, the slot is found by the ride.
    void SetSlotId(const std::string& slotId) { _slotId = slotId; }
    void SelectSubmenu(eSubmenu submenu) { _subMenusController->SelectSubMenu(static_cast<int>(submenu)); }
    void Refresh() override;
    void RemoveTokenRide() override { _menuService->RemoveTokenRide(_slotId); }

protected:
    void InitializeInternal() override;
    void SetDataInternal(const std::string& generatorId) override;
    void PreShow() override;
    void PreHide() override;

private:
    Inject<ITokenRideMenuUIService> _menuService;
    Ref<TokenRideSubMenusController> _subMenusController;
    std::string _slotId;
};

} // namespace game
