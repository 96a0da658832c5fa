/*
 * Shows the star a visitor earns above that visitor, and the notice that the vault is full.
 * ShowStarOnPeople takes a widget from the pool, gives it a new model, lets that model decide
 * whether the stars fit, and then runs a timed sequence that ends with the widget back in the
 * pool. Stars that fit are put in the resource cache at once, while their effect starts only when
 * the widget begins to hide.
 */
#include "engine/tween/Tweens.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/features/orders/OrderFxUseCases.h"
#include "game/features/orders/ui/IOrdersUIService.h"
#include "game/features/orders/ui/OrderStarPeopleWidget.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/hud/MainMenu.h"
#include "game/park/visitors/people/IPeopleController.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

namespace {

constexpr float StarSeconds = 1;

} // namespace

class OrdersUIService : public IOrdersUIService {
public:
    static void Describe(Type<OrdersUIService>& type);

    void ShowStarOnPeople(IPeopleController& visitor, int stars) override;
    Ref<OrderStarPeopleWidget> GetStarWidget() override;
    void ShowStarsVaultFullNotification() override;

private:
    void PutAway(const Ref<OrderStarPeopleWidget>& widget);

    Inject<Container> _container;
    Inject<OrderFxUseCases> _fxUseCases;
    Inject<IResourcesCacheService> _resourcesCache;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<SceneObjectPool> _pool;

    // Set once the notice has really been shown and not reset in this class, so visitors bring it
    // up at most once in the service's life.
    bool starsVaultNotificationAlreadyShown = false;
};

BIND_UI_SERVICE(IOrdersUIService, OrdersUIService);

DESCRIBE(OrdersUIService) {
    INJECT(_container, _fxUseCases, _resourcesCache, _uiSystem);
    INJECT_ID(_pool, SceneObjectPool::GameplayId);
}

void OrdersUIService::ShowStarOnPeople(IPeopleController& visitor, int stars) {
    const Ref<OrderStarPeopleWidget> widget = GetStarWidget();
    // Read once, before the cache is changed, so that the delayed callback acts on the same answer
    // as the code here.
    const bool fits = widget->Model()->State() == IOrderStarPeopleWidgetUIModel::eState::AVAILABLE;
    if (fits) {
        _resourcesCache->AddCacheAmount(OrderFxUseCases::HeldStarsKey, stars);
    } else if (!starsVaultNotificationAlreadyShown && _uiSystem->MenusInStack().IsEmpty()) {
        ShowStarsVaultFullNotification();
    }

    // Runs later, so it keeps the visitor's id and not the reference, which may no longer be valid
    // by then.
    const auto leave = [this, widget, fits, stars, visitorId = visitor.GetId()] {
        if (fits) {
            _fxUseCases->ShowStarFXProgress(visitorId, stars, widget->FXOrigin());
        }
        widget->Hide();
    };
    widget->Show(visitor.VisualObject());
    // The widget stays for the popup's default time plus one second, then hides, and is put away
    // only after HideLength has passed.
    NewSequence()
        .SetLink(*widget)
        .AppendInterval(InfoPopup::DEFAULT_VISIBILITY_DURATION + StarSeconds)
        .AppendCallback({this, leave})
        .AppendInterval(widget->HideLength())
        .OnComplete({this, [this, widget] { PutAway(widget); }});
}

Ref<OrderStarPeopleWidget> OrdersUIService::GetStarWidget() {
    const auto widget = _pool->Provide<OrderStarPeopleWidget>("OrderStarPeopleWidget");
    widget->Initialize();
    widget->HideInstantly();
    ShowModel(*widget, _container->Create<OrderStarPeopleWidgetUIModel>());
    return widget;
}

void OrdersUIService::PutAway(const Ref<OrderStarPeopleWidget>& widget) {
    widget->HideInstantly();
    widget->Dispose();
    _pool->unloadObject(widget->GetNode());
}

void OrdersUIService::ShowStarsVaultFullNotification() {
    const Ref<StarsVaultFullNotificationWidget> notice = _uiSystem->GetMainMenu().GetStarsVaultFullNotificationWidget();
    // A notice that is already up keeps its running timer; a second one would be started
    // otherwise.
    if (notice->IsVisible()) {
        return;
    }
    starsVaultNotificationAlreadyShown = true;
    notice->Show();
    const float seconds = InfoPopup::DEFAULT_VISIBILITY_DURATION + notice->StayTime();
    Tweens::After(seconds, {this, [notice] { notice->Hide(); }}).SetLink(*notice);
}

} // namespace game
