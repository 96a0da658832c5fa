/*
 * Declares the bar of shop tabs and the interface through which it reports a tap, so that the bar
 * needs to know nothing of the menu that does the scrolling.
 */
#pragma once

#include "game/ui/menus/MenuPages.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

class IShopUIService;
class ShopTabToggleButton;
class TutorialSystem;

class ShopMenuNavButtonListener : public virtual Object {
public:
    virtual void OnNavButtonPressed(eShopSection section) = 0;
};

/// The tabs under the page. A short page needs none.
class ShopMenuFooter : public BaseWidget {
public:
    static constexpr int MINIMUM_FOOTER_BUTTONS_TO_APPEAR = 4;

    static void Describe(Type<ShopMenuFooter>& type);

    void SetListener(ShopMenuNavButtonListener& listener) { _listener = listener; }
    void Refresh();

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;

private:
    Inject<TutorialSystem> _tutorialSystem;
    Inject<IShopUIService> _uiService;
    List<Ref<ShopTabToggleButton>> _tabButtons;
    // Weak because the menu that listens holds this footer by a Ref; a strong link back would
    // close a cycle.
    Weak<ShopMenuNavButtonListener> _listener;
};

} // namespace game
