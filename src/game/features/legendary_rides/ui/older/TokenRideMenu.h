#pragma once

#include "game/features/legendary_rides/ui/older/TokenRideInfoSubmenu.h"
#include "game/park/ui/base/GeneratorMenu.h"
#include "game/ui/submenus/SubMenusController.h"

namespace game {

class ITokenRideMenuUIModel : public virtual Object {
public:
    virtual Ref<ITokenRideInfoSubmenuUIModel> InfoSubmenu() const = 0;
};

class ITokenRideMenuUIService : public virtual Object {
public:
    virtual Ref<ITokenRideMenuUIModel> GetMenuUIModel(const std::string& rideId) const = 0;

    /// Asks first.
    virtual void RemoveTokenRide(const std::string& rideId) = 0;
};

class TokenRideSubMenusController : public SubMenusController {};

/// The menu of a legendary ride that stands in a slot.
class TokenRideMenu : public GeneratorMenu, public ITokenRideInfoSubmenuListener {
public:
    enum class eSubmenu { UPGRADES };

    static void Describe(Type<TokenRideMenu>& type);

    void SelectSubmenu(eSubmenu submenu) { _subMenusController->SelectSubMenu(static_cast<int>(submenu)); }
    void Refresh() override;
    void RemoveTokenRide() override { _menuService->RemoveTokenRide(_rideId); }

protected:
    void InitializeInternal() override;
    void SetDataInternal(const std::string& generatorId) override;
    void PreShow() override;
    void PreHide() override;

private:
    Inject<ITokenRideMenuUIService> _menuService;
    Ref<TokenRideSubMenusController> _subMenusController;
    std::string _rideId;
};

} // namespace game
