/*
 * Declares the popup for a single collection, which listens to its own collectible widgets, to the
 * missing resources popup and to held bonuses. The caller gives it an id and then shows it; the
 * model is fetched on the way in. Refresh then redraws from that model without fetching another.
 */
#pragma once

#include "engine/tween/Tween.h"
#include "game/features/collections/ui/CollectibleWidget.h"
#include "game/features/collections/ui/CollectionBonusWidget.h"
#include "game/ui/menus/PopupMenu.h"
#include "game/ui/widgets/popups/MissingResourcesPopupWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GalvoraButton;
class ICollectionInfoPopupService;
class ICollectionInfoPopupUIModel;

/// One collection: its figures, its reward, and the button that claims it.
class CollectionInfoPopup : public PopupMenu,
                            public ICollectibleWidgetEventsListener,
                            public IMissingResourcesPopupWidgetEventsListener,
                            public CollectionBonusMiniWidget::Listener {
public:
    static void Describe(Type<CollectionInfoPopup>& type);

    // Stores the id and changes nothing on screen, so call it before the popup is shown.
    void SetCollectionId(const std::string& collectionId) { _collectionId = collectionId; }
    // Keeps the model and then draws it; Refresh needs a model, so this has to come first.
    void SetData(const Ref<ICollectionInfoPopupUIModel>& model);
    void Refresh() override;
    /// Slides its sliding parts in, one after another.
    Sequence PlaySlideAnimation(bool isMovingLeft);

    // Required by the listener interface; a click on a figure does nothing in this popup.
    void OnCollectibleButtonClicked(const std::string& collectibleId) override {}
    void OnMissingResourcesButtonClicked() override;
    void OnBonusPointerDown(const Ref<ICollectionBonusUIModel>& bonus) override;
    void OnBonusPointerUp(const Ref<ICollectionBonusUIModel>& bonus) override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void PreHide() override;

private:
    void RefreshCollectibles();
    void RefreshRewards();

    Inject<ICollectionInfoPopupService> _popupService;
    Ref<Label> _nameLabel;
    Ref<CollectibleWidgetsPool> _collectiblesPool;
    Ref<CollectibleRewardInfoWidgetsPool> _rewardsPool;
    Ref<GalvoraButton> _claimButton;
    Ref<Label> _rewardsAlert; ///< Says why there is nothing to claim.
    // Filled and shown while a bonus is held.
    Ref<CollectionBonusPopupWidget> _bonusPopup;

    // Set by SetData and read by each refresh and by the claim button.
    Ref<ICollectionInfoPopupUIModel> _model;
    std::string _collectionId;
};

} // namespace game
