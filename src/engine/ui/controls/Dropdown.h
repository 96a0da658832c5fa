#pragma once

#include "engine/ui/controls/Selectable.h"

namespace engine {

class Label;
class Toggle;

/// A choice among texts. Its `caption` shows the chosen one. A click opens its `list` over everything else, with a copy
/// of the `item` inside it (a toggle with a label) for each option; a click beside the list closes it.
class Dropdown : public Selectable, public IPointerClickHandler {
public:
    static void Describe(Type<Dropdown>& type);

    const List<std::string>& Options() const { return _options; }
    void AddOptions(const List<std::string>& options);
    void ClearOptions();

    /// The index of the chosen option. It is kept within the options, and is 0 without any.
    int Value() const { return _value; }
    void SetValue(int index);
    void SetValueWithoutNotify(int index);

    bool IsExpanded() const { return static_cast<bool>(_blocker); }
    void Show();
    void Hide();

    void OnPointerClick(PointerEvent& event) override;

    Event<int> onValueChanged;

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    void ShowCaption();
    void AddItem(int index);
    void AddBlocker();

    Ref<Label> _caption;
    Ref<Node> _list;
    Ref<Toggle> _item;
    Array<std::string> _options;
    int _value = 0;

    Ref<Node> _blocker;
    List<Ref<Node>> _items;
};

} // namespace engine
