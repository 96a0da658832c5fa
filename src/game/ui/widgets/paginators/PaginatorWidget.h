#pragma once

#include "engine/tween/Tween.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace game {

class UIVisibilityAnimationBase;

/// The dot that stands for one page.
class IPageIndicator : public virtual Object {
public:
    virtual int Index() const = 0;
    virtual Sequence Select(bool instantly) = 0;
    virtual Sequence Unselect(bool instantly) = 0;
};

class IPaginatorEventsListener : public virtual Object {
public:
    virtual void OnPageChanged(int newPageIndex, std::optional<int> prevPageIndex) = 0;
};

/// The part of a dot that does not depend on its model. Its animation is shown while it is selected.
class PageIndicator : public IPageIndicator {
public:
    static void Describe(Type<PageIndicator>& type);

    Sequence Select(bool instantly) override;
    Sequence Unselect(bool instantly) override;

protected:
    void InitializeAnimation();
    void DisposeAnimation();

private:
    Ref<UIVisibilityAnimationBase> _selectionAnimation;
    Sequence _sequence;
};

template <class Model>
class BasePageIndicatorWidget : public BaseWidgetOf<Model>, public PageIndicator {
protected:
    void InitializeInternal() override { InitializeAnimation(); }
    void DisposeInternal() override { DisposeAnimation(); }
};

/// Dots that start unselected.
template <class Widget, class Model>
class BasePageIndicatorWidgetPool : public WidgetPool<Widget, Model> {
protected:
    void SpawnWidgetInternal(Widget& spawnedWidget) override { spawnedWidget.Unselect(true); }
};

/// The part of a paginator that does not depend on its dots. It draws nothing of the pages themselves.
class Paginator : public BaseWidget {
public:
    static void Describe(Type<Paginator>& type);

    void SetListener(const Ref<IPaginatorEventsListener>& listener);

    /// Ignores a page that does not exist or is selected already.
    void Select(int pageIndex, bool triggerCallbacks);
    void SelectNextPage() { Step(1); }
    void SelectPrevPage() { Step(-1); }

    Ref<IPageIndicator> SelectedPage() const { return _selectedPage; }
    void SetSelectedPage(const Ref<IPageIndicator>& page) { _selectedPage = page; }

    /// Forgets the selection without changing how the dots look.
    void ResetSelectedPage() { _selectedPage = nullptr; }

protected:
    virtual void OnPageChanged() {}
    virtual void SetListenerInternal(const Ref<IPaginatorEventsListener>& listener) {}
    virtual BaseWidget& IndicatorsPool() const = 0;
    virtual List<Ref<IPageIndicator>> Indicators() const = 0;

    void InitializeInternal() override;
    void DisposeInternal() override;
    void SubscribeToEventsInternal() override;
    void UnSubscribeToEventsInternal() override;

    /// Gives the selected look back to a dot that was spawned anew.
    void RestoreSelectedLook();

private:
    void Step(int pages);
    int EnsureValidPageIndex(int pageIndex) const;

    bool _enableCyclicSelection = false;
    Weak<IPaginatorEventsListener> _listener;
    Ref<IPageIndicator> _selectedPage;
};

/// A row of dots that shows which of several pages is selected.
template <class Widget, class Model>
class BasePaginatorWidget : public Paginator {
public:
    static void Describe(Type<BasePaginatorWidget>& type) { FIELDS(_pageIndicatorWidgetsPool); }

    /// Leaves the selection as it is.
    void ShowPageIndicators(const List<HeldModel<Model>>& models) {
        _pageIndicatorWidgetsPool->ShowWidgets(models);
        RestoreSelectedLook();
    }

protected:
    Ref<BasePageIndicatorWidgetPool<Widget, Model>> _pageIndicatorWidgetsPool;

private:
    BaseWidget& IndicatorsPool() const final { return *_pageIndicatorWidgetsPool; }
    List<Ref<IPageIndicator>> Indicators() const final {
        return _pageIndicatorWidgetsPool->Widgets().Select([](const auto& dot) { return Ref<IPageIndicator>(dot); });
    }

    RegisteredTemplate<BasePaginatorWidget> _registered;
};

class IndexPageIndicatorWidget : public BasePageIndicatorWidget<int> {
public:
    int Index() const override { return _model; }
};

class IndexPageIndicatorWidgetPool : public BasePageIndicatorWidgetPool<IndexPageIndicatorWidget, int> {};

/// A paginator whose pages are plain numbers.
class IndexPaginatorWidget : public BasePaginatorWidget<IndexPageIndicatorWidget, int> {
public:
    void ShowPageIndicators(int pagesCount);
};

} // namespace game
