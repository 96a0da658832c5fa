#pragma once

#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/base/SubMenuView.h"

namespace game {

class EpicResearchMenuGroupNew;
class GalvoraButton;
class GalvoraUISystem;
class IEpicResearchesUIService;
class MarketSystem;
enum class eResearchCategory;

/// The epic researches that belong to a building.
class IFiguresSubMenuModel : public ISubMenuUIModel {
public:
    virtual List<std::string> ResearchesIds() const = 0;
};

/// Those of one category, for one ride or else for the whole park.
class FiguresSubMenuModel : public IFiguresSubMenuModel {
public:
    static void Describe(Type<FiguresSubMenuModel>& type);

    explicit FiguresSubMenuModel(eResearchCategory category, std::string generatorId = {})
        : _category(category), _generatorId(std::move(generatorId)) {}

    List<std::string> ResearchesIds() const override;
    /// There are some, and the shop sells them.
    bool IsWorthShowing() const;

private:
    Inject<IEpicResearchesUIService> _epicResearchesUIService;
    Inject<GalvoraUISystem> _uiSystem;
    eResearchCategory _category;
    std::string _generatorId;
};

/// The page of a building's figures, with the way to buy more.
class FiguresSubmenu : public SubMenuView<IFiguresSubMenuModel> {
public:
    static void Describe(Type<FiguresSubmenu>& type);

protected:
    void SubscribeToEventsInternal() override;
    void SetDataInternal(const Ref<IFiguresSubMenuModel>& model) override;
    void RefreshInternal() override;

private:
    Inject<GalvoraUISystem> _uiSystem;
    Inject<MarketSystem> _marketSystem;
    Ref<Node> _eventNotice; ///< Says that figures do not count on the event's island.
    Ref<GalvoraButton> _purchaseButton;
    Ref<EpicResearchMenuGroupNew> _epicResearchMenuGroup;
};

} // namespace game
