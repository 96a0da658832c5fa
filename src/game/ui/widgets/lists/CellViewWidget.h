#pragma once

#include "engine/ui/controls/RecycledScroller.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

/// A cell of a recycling scroller that carries one widget.
class BaseCellViewWidget : public ScrollerCellView {
public:
    virtual Ref<BaseWidget> GetBaseWidget() = 0;
};

template <class T>
class CellViewWidget : public BaseCellViewWidget {
public:
    static void Describe(Type<CellViewWidget>& type) { OPTIONAL_FIELDS(_widget); }

    /// By default the first one on or below the cell.
    Ref<T> Widget() {
        if (!_widget) {
            Reset();
        }
        return _widget;
    }
    Ref<BaseWidget> GetBaseWidget() override { return Widget(); }

protected:
    virtual void Reset() { _widget = GetNode().template GetComponentInChildren<T>(Inactive::Include); }

    Ref<T> _widget;

private:
    RegisteredTemplate<CellViewWidget> _registered;
};

/// One item of a list that mixes rows of several kinds.
class IScrollerData : public virtual Object {};

/// An item that a widget shows.
template <class T>
class GenericScrollerData : public IScrollerData {
public:
    explicit GenericScrollerData(HeldModel<T> data) : _data(std::move(data)) {}

    const HeldModel<T>& Data() const { return _data; }

private:
    HeldModel<T> _data;
};

/// A fixed row, such as a separator, which is known by the name of its type.
class TypeScrollerData : public IScrollerData {
public:
    explicit TypeScrollerData(std::string dataType) : _dataType(std::move(dataType)) {}

    const std::string& DataType() const { return _dataType; }

private:
    std::string _dataType;
};

} // namespace game
