/*
 * Keeps one dot of a row selected and reports page changes to a listener. Steps forward and back
 * are turned into a valid index and then go through `Select`, which changes the look of both dots
 * before it reports. The selection is a reference to a dot, while the dots belong to a pool that
 * the subclass supplies, so the selected look is put back after the pool has shown its dots again.
 * The listener has to be set before a selection that triggers callbacks.
 */
#include "game/ui/widgets/paginators/PaginatorWidget.h"

#include "game/ui/animations/UIVisibilityAnimationBase.h"
#include "game/ui/widgets/base/SelectionAnimation.h"

namespace game {

DESCRIBE(PageIndicator) {
    OPTIONAL_FIELDS(_selectionAnimation);
}

Sequence PageIndicator::Select(bool instantly) {
    return AnimateSelection(_sequence, _selectionAnimation, true, instantly);
}

Sequence PageIndicator::Unselect(bool instantly) {
    return AnimateSelection(_sequence, _selectionAnimation, false, instantly);
}

void PageIndicator::InitializeAnimation() {
    if (_selectionAnimation) {
        _selectionAnimation->Initialize();
    }
}

void PageIndicator::DisposeAnimation() {
    if (_selectionAnimation) {
        _selectionAnimation->Dispose();
    }
}

DESCRIBE(Paginator) {
    FIELDS(_enableCyclicSelection);
}

void Paginator::InitializeInternal() {
    IndicatorsPool().Initialize();
}

void Paginator::DisposeInternal() {
    IndicatorsPool().Dispose();
    ResetSelectedPage();
}

void Paginator::SubscribeToEventsInternal() {
    IndicatorsPool().SubscribeToEvents();
}

void Paginator::UnSubscribeToEventsInternal() {
    IndicatorsPool().UnSubscribeToEvents();
}

void Paginator::SetListener(const Ref<IPaginatorEventsListener>& listener) {
    _listener = listener;
    SetListenerInternal(listener);
}

void Paginator::Select(int pageIndex, bool triggerCallbacks) {
    const List<Ref<IPageIndicator>> indicators = Indicators();
    // Taken before the selection changes, since the listener is told both pages. With nothing
    // selected it is empty and equals no index, so a first selection of page 0 goes through.
    const std::optional<int> prevPageIndex = _selectedPage ? std::optional(_selectedPage->Index()) : std::nullopt;
    if (!indicators.HasIndex(pageIndex) || prevPageIndex == pageIndex) {
        return;
    }

    if (_selectedPage) {
        _selectedPage->Unselect(false);
    }
    // The check above was by position, while this search is by the dot's own index. The two agree
    // only if the dots are numbered from 0 without gaps.
    _selectedPage = indicators.FindOrDefault([&](const Ref<IPageIndicator>& dot) { return dot->Index() == pageIndex; });
    _selectedPage->Select(false);
    if (triggerCallbacks) {
        _listener->OnPageChanged(pageIndex, prevPageIndex);
        OnPageChanged();
    }
}

void Paginator::RestoreSelectedLook() {
    if (_selectedPage && Indicators().Contains(_selectedPage)) {
        _selectedPage->Select(true);
    }
}

void Paginator::Step(int pages) {
    // Without a selection there is nothing to step from. At the end of a row that is not cyclic,
    // the index comes back unchanged and `Select` ignores it.
    if (_selectedPage) {
        Select(EnsureValidPageIndex(_selectedPage->Index() + pages), true);
    }
}

int Paginator::EnsureValidPageIndex(int pageIndex) const {
    const int pageCount = Indicators().Count();
    // Avoids a remainder by zero. `Select` then rejects the 0, as there is no such dot.
    if (pageCount == 0) {
        return 0;
    }
    // The remainder of a negative number is negative, hence the added count. With 5 pages, -1
    // becomes (-1 + 5) % 5 = 4 and 5 becomes 0; without cycling they become 0 and 4.
    return _enableCyclicSelection ? (pageIndex % pageCount + pageCount) % pageCount
                                  : Clamp(pageIndex, 0, pageCount - 1);
}

REGISTER(IndexPageIndicatorWidget);
REGISTER(IndexPageIndicatorWidgetPool);
REGISTER(IndexPaginatorWidget);

void IndexPaginatorWidget::ShowPageIndicators(int pagesCount) {
    _pageIndicatorWidgetsPool->ShowWidgets(pagesCount);
    RestoreSelectedLook();
}

} // namespace game
