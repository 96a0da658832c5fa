/*
 * Opens a list of toggles copied from one template and makes the toggled copy's index the new
 * value. The blocker node doubles as the open flag: Show creates it first, Hide destroys it along
 * with the copies, and IsExpanded asks whether it exists. Adding or clearing options closes the
 * list first, so the indices captured by the copies stay matched to the options.
 */
#include "engine/ui/controls/Dropdown.h"

#include "engine/ui/Canvas.h"
#include "engine/ui/controls/Button.h"
#include "engine/ui/controls/Toggle.h"
#include "engine/ui/graphics/Label.h"

namespace engine {

namespace {

constexpr int ListSortingOrder = 30000;

/// Large enough to cover any screen from wherever the dropdown stands.
constexpr float BlockerUnits = 100000;

void LiftOverEverything(Node& node, int order) {
    const Ref<Canvas> canvas = node.GetOrAddComponent<Canvas>();
    canvas->SetOverridesSorting(true);
    canvas->SetSortingLayer("Overlay");
    canvas->SetSortingOrder(order);
}

} // namespace

DESCRIBE(Dropdown) {
    FIELD_AS(_caption, "caption");
    FIELD_AS(_list, "list");
    FIELD_AS(_item, "item");
    FIELD_AS(_options, "options");
    FIELD_AS(_value, "value");
    FIELDS(onValueChanged);
}

void Dropdown::AddOptions(const List<std::string>& options) {
    Hide();
    _options.AddRange(List(options));
    ShowCaption();
}

void Dropdown::ClearOptions() {
    Hide();
    _options.Clear();
    SetValueWithoutNotify(0);
}

void Dropdown::SetValue(int index) {
    // Compared after clamping, so asking for index 7 of three options while 2 is chosen notifies
    // nobody.
    const int before = _value;
    SetValueWithoutNotify(index);
    if (_value != before) {
        onValueChanged.Invoke(_value);
    }
}

void Dropdown::SetValueWithoutNotify(int index) {
    // With three options an index of 7 becomes 2 and -1 becomes 0. Without options the upper bound
    // is held at 0 instead of -1.
    _value = Clamp(index, 0, std::max(_options.Count() - 1, 0));
    ShowCaption();
}

void Dropdown::Show() {
    if (IsExpanded() || _options.IsEmpty() || !IsActiveAndEnabled()) {
        return;
    }
    AddBlocker();
    // The template is inactive while it is copied, and AddItem switches each copy on only after
    // its label and state are set.
    _item->GetNode().SetActive(false);
    for (int index = 0; index < _options.Count(); ++index) {
        AddItem(index);
    }
    LiftOverEverything(*_list, ListSortingOrder);
    _list->SetActive(true);
}

void Dropdown::Hide() {
    // Done even when nothing is expanded, so that OnEnable also puts away a list that was left
    // active.
    _list->SetActive(false);
    if (!IsExpanded()) {
        return;
    }
    // Both members are emptied before anything is destroyed, so a Hide called from within finds
    // the list closed and returns.
    _items.Add(std::exchange(_blocker, nullptr));
    for (const Ref<Node>& node : std::exchange(_items, {})) {
        node->SetActive(false);
        Destroy(*node);
    }
}

void Dropdown::OnPointerClick(PointerEvent& event) {
    if (CanBePressed()) {
        Show();
    }
}

void Dropdown::OnEnable() {
    Selectable::OnEnable();
    Hide();
    ShowCaption();
}

void Dropdown::OnDisable() {
    Selectable::OnDisable();
    Hide();
}

void Dropdown::ShowCaption() {
    _caption->SetText(_options.HasIndex(_value) ? _options[_value] : "");
}

void Dropdown::AddItem(int index) {
    const Ref<Toggle> item = Instantiate(_item, _item->GetNode().Parent());
    Node& node = item->GetNode();
    node.SetName(fmt::format("Item {}", index));
    node.GetComponentInChildren<Label>(Inactive::Include)->SetText(_options[index]);
    item->SetIsOnWithoutNotify(index == _value);
    const auto choose = [this, index] {
        // Closed before the value changes, so a listener that opens the list again is not undone
        // here.
        Hide();
        SetValue(index);
    };
    item->onValueChanged.Add({this, choose});
    node.SetActive(true);
    _items.Add(node);
}

void Dropdown::AddBlocker() {
    _blocker = Node::Create("Blocker", GetNode());
    _blocker->GetOrAddComponent<RectTransform>()->SetSizeDelta(Vec2(BlockerUnits));
    _blocker->AddComponent<LayoutElement>()->SetIgnoresLayout(true);
    _blocker->AddComponent<Graphic>();
    _blocker->AddComponent<Button>()->onClick.Add({this, &Dropdown::Hide});
    // One below the list, 29999 against 30000, so it catches presses beside the items but does not
    // cover them.
    LiftOverEverything(*_blocker, ListSortingOrder - 1);
}

} // namespace engine
