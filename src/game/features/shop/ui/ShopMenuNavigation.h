#pragma once

#include "engine/tween/Tween.h"
#include "game/ui/menus/MenuPages.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/features/shop/ui/ShopSectionWidget.h"

namespace engine {
class ScrollRect;
}

namespace game {

class IShopUIService;
class ShopSectionWidget;
class ShopTabToggleButton;
class TutorialSystem;

/// Lights the tab of the section that stands at the top of the page.
class ShopButtonsToggleDetection : public BaseWidget {
public:
    void SetData(const ShopSections& sectionWidgets, ScrollRect& scrollRect);

    bool MustStopSearching = false; ///< While the page scrolls to a tab that the player has chosen.

protected:
    void InitializeInternal() override;
    void TickInternal(float deltaTime) override;

private:
    bool IsAtTop(const ShopSectionWidget& section) const;
    /// Negative once its top edge has scrolled out of view.
    float DistanceToTop(const ShopSectionWidget& section) const;
    Ref<ShopTabToggleButton> ButtonOf(const ShopSectionWidget& section) const;
    void OnTabButtonSelected(ShopTabToggleButton& selected);

    List<Ref<ShopTabToggleButton>> _buttons;
    ShopSections _selectableSectionWidgets;
    Ref<ScrollRect> _scrollRect;
};

/// Scrolls the page to a section.
class ShopMenuNavigation : public BaseWidget {
public:
    static void Describe(Type<ShopMenuNavigation>& type);

    void SetData(const ShopSections& sectionWidgets);

    /// Answers the section that it goes to.
    eShopSection TabToTopSection();
    void TabToSection(eShopSection shopSection);

private:
    void TabTo(const ShopSectionWidget& section);

    Ref<ScrollRect> _scrollRect;
    Ref<ShopButtonsToggleDetection> _buttonsToggleDetection;
    Sequence _scrollSequence;
    ShopSections _sectionWidgets;
};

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
    Weak<ShopMenuNavButtonListener> _listener;
};

} // namespace game
