#pragma once

#include "game/features/managers/ui/IGeneratorManagersUIService.h"
#include "game/features/managers/ui/list/GeneratorManagerCardWidget.h"
#include "game/ui/ISubMenuUIModel.h"

namespace game {

/// A page of managers of one rarity.
class IGeneratorManagersListSubMenuUIModel : public ISubMenuUIModel {
public:
    using Cards = List<Ref<IGeneratorManagerCardUIModel>>;

    /// Those who have not been hired; first those of whom the player has cards.
    virtual Cards LockedManagers(eGeneratorManagerRarity rarity) const = 0;
    virtual Cards AvailableManagersSorted(eGeneratorManagerRarity rarity,
                                          eGeneratorManagerFilterType filterType) const = 0;
    virtual bool IsEventIsland() const = 0;
};

/// The page of the manager who comes with the season pass.
class ILegendaryManagerSubMenuUIModel : public ISubMenuUIModel {
public:
    virtual Ref<IGeneratorManagerCardUIModel> LegendaryManager() const = 0;
    virtual bool IsSeasonPassActive() const = 0;
    virtual bool IsEventIsland() const = 0;
};

class IGeneratorManagersMenuUIModel : public virtual Object {
public:
    virtual Ref<IGeneratorManagersListSubMenuUIModel> ListSubMenuUIModel() const = 0;
    virtual Ref<ILegendaryManagerSubMenuUIModel> LegendarySubMenuUIModel() const = 0;
    virtual bool IsEventTabEnabled() const = 0;
};

/// What the managers' menu shows, and where its buttons and cards lead.
class IGeneratorManagersMenuUIService : public GeneratorManagerCardWidget::Listener {
public:
    virtual Ref<IGeneratorManagersMenuUIModel> GetMenuUIModel() = 0;
    /// The order in which the popup of one manager pages through them.
    virtual void SetManagersOrdered(const List<std::string>& managerIds) = 0;

    virtual void OnBuyManagersButtonClicked() = 0;
    virtual void OnBuyEventManagersButtonClicked() = 0;
    virtual void OnGoToSeasonPassButtonClicked() = 0;
};

} // namespace game
