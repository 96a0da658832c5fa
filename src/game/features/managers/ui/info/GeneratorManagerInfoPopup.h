/*
 * Declares the popup, which keeps the ordered ids, the index of the manager shown and that
 * manager's model. The list has to be set before a manager is, because the index and the arrows
 * are worked out from it at that moment.
 */
#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace game {

class GeneratorManagerWidget;
class IGeneratorManagerInfoPopupEventsListener;
class IGeneratorManagerInfoPopupUIModel;
class IGeneratorManagerInfoPopupUIService;
class IGeneratorManagersUIService;
class MarketButton;

/// One manager, to be hired or promoted. Its arrows page through the others, in the order of the list.
class GeneratorManagerInfoPopup : public PopupMenu {
public:
    static void Describe(Type<GeneratorManagerInfoPopup>& type);

    // Leaves the arrows and the index as they are until the next SetManager.
    void SetManagersOrderList(const List<std::string>& managerIds) { _managersOrdered = managerIds; }
    void SetManager(const std::string& managerId);
    // Shows the model without touching the index or the arrows; SetManager does that part.
    void SetData(const Ref<IGeneratorManagerInfoPopupUIModel>& model);
    void Refresh() override;
    void AnimateLevelUp();

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void GainFocusInternal() override;
    void PreHide() override;

private:
    void OnLeftArrowClicked() { Page(-1); }
    void OnRightArrowClicked() { Page(1); }
    void Page(int step);
    void RefreshPagination(int index);
    std::string GetManagerFromIndex(int index) const;

    Inject<IGeneratorManagerInfoPopupUIService> _popupService;
    Inject<IGeneratorManagerInfoPopupEventsListener> _listener;
    Inject<IGeneratorManagersUIService> _managersService;

    Ref<GeneratorManagerWidget> _managerWidget;
    Ref<MarketButton> _leftArrowButton;
    Ref<MarketButton> _rightArrowButton;
    List<Ref<Node>> _nextLevelAutomatizationPanels;

    // Null until the first SetData, and Refresh reads it, so a manager has to be set before the
    // popup gains focus.
    Ref<IGeneratorManagerInfoPopupUIModel> _model;
    List<std::string> _managersOrdered;
    int _managerIndex = 0;
};

} // namespace game
