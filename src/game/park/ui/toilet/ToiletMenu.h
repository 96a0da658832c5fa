/*
 * Declares the toilets' menu, a tabbed generator menu with a single tab, which keeps the model
 * made for the generator it was last given.
 */
#pragma once

#include "game/park/ui/base/TabbedGeneratorMenu.h"

namespace game {

class IToiletMenuUIModel;
class IToiletMenuUIService;

/// The sheet of the toilets.
class ToiletMenu : public TabbedGeneratorMenu {
public:
    // The values are cast straight to tab indexes, so their order must follow the list of pages
    // passed in SetDataInternal.
    enum class eSubMenu { UPGRADES };

    static void Describe(Type<ToiletMenu>& type);

    const Ref<IToiletMenuUIModel>& Model() const { return _model; }
    void SelectSubmenu(eSubMenu submenu) { SelectTab(static_cast<int>(submenu)); }

protected:
    void SetDataInternal(const std::string& generatorId) override;

private:
    Inject<IToiletMenuUIService> _uiService;
    Ref<IToiletMenuUIModel> _model;
};

} // namespace game
