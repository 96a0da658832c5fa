#pragma once

#include "game/park/ui/base/GeneratorMenu.h"

namespace game {

class MarketToggleButton;
class SubMenusController;

/// A building's menu with a page behind each tab. It opens on the first.
class TabbedGeneratorMenu : public GeneratorMenu {
public:
    static void Describe(Type<TabbedGeneratorMenu>& type);

    /// Redraws the page that is shown.
    void Refresh() override;

protected:
    void SelectTab(int index);
    virtual void OnTabButtonSelected(MarketToggleButton& tab);

    void InitializeInternal() override;
    void DisposeInternal() override;
    void PreShow() override;
    void PreHide() override;

    Ref<SubMenusController> _subMenusController;

private:
    List<Ref<MarketToggleButton>> _tabButtons; ///< In the order of the pages.
};

} // namespace game
