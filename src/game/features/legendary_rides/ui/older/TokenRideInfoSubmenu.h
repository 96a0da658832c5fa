/*
 * Declares the page that joins a ride's figures with its level pages, along with its model and
 * listener. The model supplies one part for each of the two widgets.
 */
#pragma once

#include "game/features/legendary_rides/ui/older/TokenRideInfoWidget.h"
#include "game/ui/widgets/base/SubMenuView.h"

namespace game {

class ITokenRideBonusesInfoWidgetUIModel;
class TokenRideBonusesInfoWidget;

/// The ride's figures, and its levels.
class ITokenRideInfoSubmenuUIModel : public ISubMenuUIModel {
public:
    virtual Ref<ITokenRideInfoWidgetUIModel> TokenRideInfo() const = 0;
    virtual Ref<ITokenRideBonusesInfoWidgetUIModel> TokenRideBonusesInfo() const = 0;
};

class ITokenRideInfoSubmenuListener : public ISubMenuListener {
public:
    virtual void RemoveTokenRide() = 0;
};

/// The one page of a placed ride's menu.
class TokenRideInfoSubmenu
    : public SubMenuViewWithListener<ITokenRideInfoSubmenuUIModel, ITokenRideInfoSubmenuListener>,
      public ITokenRideInfoWidgetEventsListener {
public:
    static void Describe(Type<TokenRideInfoSubmenu>& type);

    // A link in a chain: the info widget reports the click, and this page passes it to its own
    // listener, which knows the slot. A listener must be set by then.
    void OnRemoveButtonClicked() override { _listener->RemoveTokenRide(); }

protected:
    void SetDataInternal(const Ref<ITokenRideInfoSubmenuUIModel>& model) override;
    void RefreshInternal() override;

private:
    Ref<TokenRideInfoWidget> _infoWidget;
    Ref<TokenRideBonusesInfoWidget> _bonusesInfoWidget;
};

} // namespace game
