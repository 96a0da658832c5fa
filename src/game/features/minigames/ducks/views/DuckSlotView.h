#pragma once

#include "engine/ui/events/ColliderExitHandler.h"
#include "engine/ui/events/PointerEvent.h"
#include "game/features/minigames/ducks/DuckSlotController.h"
#include "game/features/minigames/ducks/DucksPersistentData.h"

namespace engine {
class Animator;
class MeshRenderer;
class Sprite;
class SpriteRenderer;
}

namespace game {

class IDuckColorsService;

/// One of a duck's looks. That of a covered duck takes the player's touches.
class SlotStateView : public Component, public IColliderPressHandler, public IColliderExitHandler {
public:
    static void Describe(Type<SlotStateView>& type);

    class IListener : public virtual Object {
    public:
        virtual void OnMouseDown() = 0;
        virtual void OnMouseUp() = 0; ///< Not after a swipe.
        virtual void OnMouseExit() = 0;
    };

    void SetColor(Color color);
    void SetSprite(const Ref<Sprite>& shown);
    void SetListener(IListener& listener) { _listener = listener; }

    void OnColliderDown() override;
    void OnColliderClick() override;
    void OnColliderExit() override;

    eDuckSlotState State = eDuckSlotState::Covered;

private:
    Ref<SpriteRenderer> sprite;
    Ref<MeshRenderer> body;
    Weak<IListener> _listener;
};

/// A duck. A tap on a covered one is a shot; a swipe that begins there only scrolls.
class DuckSlotView : public Component, public SlotStateView::IListener {
public:
    static void Describe(Type<DuckSlotView>& type);

    void SetData(const Ref<IDuckSlotModel>& model, IDucksSlotEventsEmitter& emitter);
    void Refresh();
    void ShowAsSelected();
    void ShowAsUnselected();
    /// The middle of the duck, which is aimed at and bounces.
    Node& SuccessRoot() const;

    void OnMouseDown() override;
    void OnMouseUp() override;
    void OnMouseExit() override;

private:
    SlotStateView& LookOf(eDuckSlotState state) const;

    Inject<IDuckColorsService> _colorsService;
    List<Ref<SlotStateView>> stateViews;
    Ref<Animator> animator;
    Ref<Node> successRoot;
    Ref<IDuckSlotModel> _model;
    Weak<IDucksSlotEventsEmitter> _emitter;
    bool _canShoot = false;
};

} // namespace game
