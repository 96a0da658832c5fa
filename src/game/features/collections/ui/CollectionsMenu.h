#pragma once

#include "game/features/collections/ui/CollectionBannerWidget.h"
#include "game/ui/menus/MarketMenu.h"

namespace engine {
class ScrollRect;
} // namespace engine

namespace game {

class AlertsBadgesControllerWidget;
class GalvoraButton;
class ICollectionsMenuService;
class ICollectionsMenuUIModel;

/// The list of the collections, over a button to the gachapon. An arrow points at a reward that is out of view.
class CollectionsMenu : public MarketMenu, public ICollectionBannerWidgetEventsListener {
public:
    static void Describe(Type<CollectionsMenu>& type);

    void SetData(const Ref<ICollectionsMenuUIModel>& model);
    void Refresh() override;
    void OnBannerButtonClicked(const std::string& collectionId) override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;

private:
    void RefreshBanners();
    void RefreshAlertPointer();
    void RefreshWidgetsVisibility();
    void ScrollToCollection();
    /// Both count up from the foot of the list. A banner below the focus line is out of focus.
    float WidgetFocusOffset() const;
    float HeightOf(const Component& element) const;

    Inject<ICollectionsMenuService> _menuService;
    Ref<ScrollRect> _scrollRect;
    Ref<CollectionBannerWidgetsPool> _bannersPool;
    Ref<GalvoraButton> _gachaponButton;
    Ref<GalvoraButton> _alertPointerButton;
    Ref<AlertsBadgesControllerWidget> _badgesController;
    Ref<ICollectionsMenuUIModel> _model;
};

} // namespace game
