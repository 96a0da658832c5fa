#pragma once

#include "game/Game.h"

namespace engine {
class CanvasGroup;
}

namespace game {

class LawTabButton;
class LawTabButtonsGroup;

/// The panels behind a row of tabs, one for each.
class LawTabsContent : public Component {
public:
    static void Describe(Type<LawTabsContent>& type);

    void Initialize() { HideAllTabContentsInstantly(); }

    /// Fades it in, in place of the current one.
    void ShowTabContent(int index);
    void HideTabContent(int index);
    void ShowTabContentInstantly(int index);
    void HideTabContentInstantly(int index);
    void HideAllTabContentsInstantly();

private:
    List<Ref<CanvasGroup>> _tabsContent;
    int _currentActiveTabContentIndex = 0;
};

/// Shows the panel of the tab that is selected.
class LawTabsController : public Component {
public:
    static void Describe(Type<LawTabsController>& type);

    void Initialize();
    void Dispose();
    void SelectTabInstantly(int index);
    void UnselectAllTabContentsInstantly() { _lawTabsContent->HideAllTabContentsInstantly(); }

private:
    void OnTabSelected(LawTabButton& tab);

    Ref<LawTabButtonsGroup> _lawTabButtonsGroup;
    Ref<LawTabsContent> _lawTabsContent;
};

} // namespace game
