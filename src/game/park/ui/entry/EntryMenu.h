#pragma once

#include "game/park/ui/base/TabbedGeneratorMenu.h"

namespace game {

class IEntryMenuUIModel;
class IEntryMenuUIService;

/// The sheet of the entrance, with all its lanes.
class EntryMenu : public TabbedGeneratorMenu {
public:
    /// The upgrades are the figures.
    enum class eSubmenu { INFO, UPGRADES };

    static void Describe(Type<EntryMenu>& type);

    const Ref<IEntryMenuUIModel>& Model() const { return _model; }
    void SelectSubmenu(eSubmenu submenu) { SelectTab(static_cast<int>(submenu)); }

protected:
    void SetDataInternal(const std::string& generatorId) override;
    void PreShow() override;

private:
    Inject<IEntryMenuUIService> _uiService;
    Ref<Node> _figuresTabButton;
    Ref<IEntryMenuUIModel> _model;
};

} // namespace game
