#pragma once

#include "engine/tween/Tween.h"
#include "game/ui/ISubMenuUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class CanvasGroup;
}
namespace game {

class IMessageBus;
class UIVisibilityAnimationBase;

/// Marks what a page can report to.
class ISubMenuListener : public virtual Object {};

/// One page of a menu with tabs, as its controller sees it.
class ISubMenuView : public virtual Object {
public:
    virtual bool IsVisible() const = 0;

    /// Leaves it hidden.
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual void Tick(float deltaTime) = 0;

    /// A page listens to events only while it is shown. Tutorials hear of an animated show, by the node's name.
    virtual Sequence Show() = 0;
    virtual void ShowInstantly() = 0;
    virtual Sequence Hide() = 0;
    /// Nothing happens to a page that is hidden already.
    virtual void HideInstantly() = 0;
    virtual void Refresh() = 0;

    /// False, and nothing changes, for a model that is not this page's kind.
    virtual bool TrySetData(const Ref<ISubMenuUIModel>& model) = 0;
    virtual void SubscribeToEvents() = 0;
    virtual void UnSubscribeToEvents() = 0;
};

class ISubMenuViewWithListener : public virtual ISubMenuView {
public:
    /// False, and nothing changes, for a listener that is not this page's kind.
    virtual bool TrySetListener(const Ref<ISubMenuListener>& listener) = 0;
};

/// The part of a page that does not depend on its model: how it comes and goes.
class SubMenuPage : public virtual ISubMenuView {
public:
    static void Describe(Type<SubMenuPage>& type);

    bool IsVisible() const final;
    Sequence Show() final;
    void ShowInstantly() final;
    Sequence Hide() final;
    void HideInstantly() final;

protected:
    virtual void PreShow() {}
    virtual void PostShow() {}
    virtual void PreHide() {}
    virtual void PostHide() {}
    virtual Sequence ShowInternal();
    virtual Sequence HideInternal();
    virtual Node& PageNode() const = 0;

    void InitializePage();
    void DisposePage();

    Inject<IMessageBus> _messageBus;
    Ref<CanvasGroup> _fadeGroup; ///< By default one on its node.
    Ref<UIVisibilityAnimationBase> _menuAnimation;
    Sequence _sequence;

private:
    void BeginShow(bool isInteractable);
    void EndShow();
    void BeginHide();
    void EndHide();
    Sequence RestartSequence();
};

/// A page over a model of its own kind. An override of `InitializeInternal` or `DisposeInternal` must call this
/// class's.
template <class T>
class SubMenuView : public BaseWidgetOf<T>, public SubMenuPage {
public:
    void Initialize() final { BaseWidget::Initialize(); }
    void Dispose() final { BaseWidget::Dispose(); }
    void Tick(float deltaTime) final { ModelWidget::Tick(deltaTime); }
    void Refresh() final { ModelWidget::Refresh(); }
    void SubscribeToEvents() final { BaseWidget::SubscribeToEvents(); }
    void UnSubscribeToEvents() final { BaseWidget::UnSubscribeToEvents(); }

    bool TrySetData(const Ref<ISubMenuUIModel>& model) final {
        const Ref<T> own = model.As<T>();
        if (own) {
            this->SetData(own);
        }
        return static_cast<bool>(own);
    }

protected:
    void InitializeInternal() override { InitializePage(); }
    void DisposeInternal() override { DisposePage(); }

private:
    Node& PageNode() const final { return this->GetNode(); }
};

/// A page that also reports the player's actions.
template <class T, class L>
class SubMenuViewWithListener : public SubMenuView<T>, public ISubMenuViewWithListener {
public:
    bool TrySetListener(const Ref<ISubMenuListener>& listener) final {
        const Ref<L> own = listener.As<L>();
        if (own) {
            _listener = own;
        }
        return static_cast<bool>(own);
    }

protected:
    Weak<L> _listener;
};

} // namespace game
