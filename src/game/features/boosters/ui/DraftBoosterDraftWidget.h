#pragma once

#include "game/features/inventory/ui/UIItemModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class DraftBoosterPurchase;
class IMessageBus;
class MarketButton;
class PopupsSystem;
class TutorialSystem;
class UserController;

/// One booster of the draft. One that costs gems asks first; a free one is taken at once.
class DraftBoosterDraftWidget : public BaseWidgetOf<UIDraftBoosterModel> {
public:
    static void Describe(Type<DraftBoosterDraftWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    void OnMainButtonClicked();
    void OnInGamePurchasedSucceed();

    Inject<DraftBoosterPurchase> _purchase;
    Inject<IMessageBus> _messageBus;
    Inject<PopupsSystem> _popups;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<UserController> _userController;
    Ref<Label> _titleLabel;
    Ref<Image> _boosterIcon;
    Ref<MarketButton> _buyButton;
    Ref<Label> _priceLabel;
    Ref<Node> _purchaseSection;
    Ref<Node> _freeSection;
};

} // namespace game
