/*
 * Resolves anchors, pivot, size delta and anchored position against the parent's rectangle into a
 * node position and a size. Setters store their values and end in Place, which does nothing until
 * the first OnEnable. When a size changes, Place carries on to the rectangles below, marks the
 * layout dirty and raises the event. `_placedAt` remembers where the node was last put, so that a
 * move from outside is taken into the anchored position instead of being undone. The short forms
 * of content are turned into the same fields.
 */
#include "engine/ui/RectTransform.h"

#include "engine/core/Text.h"
#include "engine/ui/layout/Layout.h"

namespace engine {

namespace {

constexpr RectAxis BothAxes[] = {AxisX, AxisY};

/// The numbers of "1 2 3", [1, 2, 3] or 1; none when the text holds anything else.
std::optional<List<float>> NumbersIn(const Json& json) {
    if (json.IsArray()) {
        return json.Items().Select([](const Json& item) { return item.AsFloat(); });
    }
    List<float> numbers;
    for (const std::string& word : SplitWords(json.AsText())) {
        const std::optional<float> number = ParseFloat(word);
        if (!number) {
            return std::nullopt;
        }
        numbers.Add(*number);
    }
    return numbers;
}

/// A place in a rectangle as words like "top-left" or "bottom-stretch" name it.
struct NamedPlace {
    Vec2 point{0.5f};
    glm::bvec2 hasEdge{false};
    bool stretches = false;

    explicit NamedPlace(const std::string& name) {
        for (const std::string& word : SplitWords(name, "- ")) {
            if (word == "left" || word == "right") {
                SetEdge(AxisX, word == "right");
            } else if (word == "bottom" || word == "top") {
                SetEdge(AxisY, word == "top");
            } else if (word == "stretch") {
                stretches = true;
            } else if (word == "middle") {
                // Holds y in the middle, so that "middle-stretch" stretches x only.
                hasEdge.y = true;
            } else if (word == "center") {
                // Beside another word it holds x, so that "center-stretch" stretches y only.
                hasEdge.x = hasEdge.x || name != "center";
            } else {
                throw JsonMappingError("\"{}\" is no place; write center, top, bottom-left, top-stretch...", name);
            }
        }
    }

    void SetEdge(RectAxis axis, bool isFar) {
        point[axis] = isFar ? 1 : 0;
        hasEdge[axis] = true;
    }
};

} // namespace

Json WriteJson(const Insets& insets) {
    return Json::MakeArray({insets.left, insets.top, insets.right, insets.bottom});
}

void ReadJson(const Json& json, Insets& insets) {
    const List<float> numbers = NumbersIn(json).value_or(List<float>());
    const int count = numbers.Count();
    if (count != 1 && count != 2 && count != 4) {
        throw JsonMappingError("{} should be one, two or four numbers", json.ToString());
    }
    // The remainder repeats short forms: "10 20" gives left 10, top 20, right 10, bottom 20, and a
    // single number goes to all four edges.
    insets = {numbers[0], numbers[1 % count], numbers[2 % count], numbers[3 % count]};
}

Json WriteJson(const Alignment& alignment) {
    return WriteJson(alignment.point);
}

void ReadJson(const Json& json, Alignment& alignment) {
    // Text made of numbers, like "0 1", is read as a vector; other text must be a place name, or
    // NamedPlace throws.
    if (json.IsText() && !NumbersIn(json)) {
        alignment.point = NamedPlace(json.AsText()).point;
    } else {
        ReadJson(json, alignment.point);
    }
}

DESCRIBE(RectTransform) {
    type.ImpliedByItsFields();
    type.Property("anchor", nullptr, &RectTransform::AuthorAnchor);
    type.Property("pivot", nullptr, &RectTransform::AuthorPivot);
    type.Property("size", nullptr, &RectTransform::AuthorSize);
    type.Property("offset", nullptr, &RectTransform::AuthorOffset);
    type.Property("margin", nullptr, &RectTransform::AuthorMargin);

    type.Property("anchorMin", &RectTransform::AnchorMin, &RectTransform::SetAnchorMin);
    type.Property("anchorMax", &RectTransform::AnchorMax, &RectTransform::SetAnchorMax);
    type.Property("sizeDelta", &RectTransform::SizeDelta, &RectTransform::SetSizeDelta);
    type.Property("anchoredPosition", &RectTransform::AnchoredPosition, &RectTransform::SetAnchoredPosition);

    // These are for copies, and must follow the properties above, whose setters change them.
    FIELDS(_pivot, _givenSize);
    // Reads the node's present position rather than `_placedAt`, because the copied anchored
    // position already includes any move since then and would otherwise count it twice.
    type.Property("_placedAt", &RectTransform::NodePosition, &RectTransform::SetPlacedAt);
}

Rect RectTransform::GetRect() const {
    const Vec2 size = Size();
    // The pivot is the origin: a size of 100 x 40 with pivot (0.5, 1) spans (-50, -40) to (50, 0).
    return Rect::Between(-size * _pivot, size * (1.0f - _pivot));
}

Vec2 RectTransform::Size() const {
    // Only Place refreshes `_size`, so before the first enable or while inactive the size is
    // worked out from the anchors, going up through the parents where it stretches.
    if (IsActiveAndEnabled() && _isLive) {
        return _size;
    }
    return _anchorMin == _anchorMax ? _sizeDelta : ParentArea().Size() * (_anchorMax - _anchorMin) + _sizeDelta;
}

Rect RectTransform::BoundsIn(const Node& space) const {
    // Within one hierarchy the way through the world is left out: it loses precision, and fails at a scale of 0.
    const bool isInside = GetNode().IsUnder(space);
    const auto convert = [&](Vec3 point) -> Vec2 {
        if (!isInside) {
            return space.InverseTransformPoint(GetNode().TransformPoint(point));
        }
        for (const Node* node = &GetNode(); node != &space; node = node->Parent().Get()) {
            point = node->LocalPosition() + node->LocalRotation() * (node->LocalScale() * point);
        }
        return point;
    };
    const Rect rect = GetRect();
    Vec2 min = convert({rect.Min(), 0});
    Vec2 max = min;
    // All four corners are needed, since rotation can make any of them the outermost: a 100 x 100
    // square turned by 45 degrees needs a box about 141 wide.
    for (const Vec2 corner : {Vec2(rect.x, rect.Max().y), rect.Max(), Vec2(rect.Max().x, rect.y)}) {
        const Vec2 converted = convert({corner, 0});
        min = glm::min(min, converted);
        max = glm::max(max, converted);
    }
    return Rect::Between(min, max);
}

Ref<RectTransform> RectTransform::ParentRect() const {
    const Ref<Node> parent = GetNode().Parent();
    // The search starts at the parent, or it would find this rectangle itself. Nodes without a
    // rectangle are passed over.
    return parent ? parent->GetComponentInParent<RectTransform>() : nullptr;
}

void RectTransform::SetAnchorMin(Vec2 anchor) {
    SetAnchors(anchor, _anchorMax);
}

void RectTransform::SetAnchorMax(Vec2 anchor) {
    SetAnchors(_anchorMin, anchor);
}

void RectTransform::SetAnchors(Vec2 min, Vec2 max) {
    _anchorMin = min;
    _anchorMax = max;
    Place();
}

void RectTransform::SetPivot(Vec2 pivot) {
    _pivot = pivot;
    Place();
    // A new pivot shifts the rectangle in the node's space even at the same size, when Place would
    // not go on to the rectangles below.
    PlaceRectsBelow(GetNode());
}

Vec2 RectTransform::AnchoredPosition() const {
    // Adds what the node has moved since it was placed: stored 10, placed at 200 and now at 230
    // gives 40.
    return _anchoredPosition + (NodePosition() - _placedAt);
}

void RectTransform::SetAnchoredPosition(Vec2 position) {
    _anchoredPosition = position;
    // Accepts the node's present position as placed; otherwise Place would see a move and replace
    // the position just set.
    _placedAt = NodePosition();
    Place();
}

void RectTransform::SetSizeDelta(Vec2 sizeDelta) {
    for (const RectAxis axis : BothAxes) {
        if (sizeDelta[axis] != _sizeDelta[axis]) {
            // Only an axis that changes counts as given, so setting the height alone does not turn
            // a default width into a given one. On a stretched axis the delta is no length, hence
            // 0.
            _givenSize[axis] = IsStretched(axis) ? 0 : sizeDelta[axis];
        }
    }
    _sizeDelta = sizeDelta;
    Place();
}

void RectTransform::SetSize(RectAxis axis, float length) {
    _givenSize[axis] = length;
    Fit(axis, length);
}

void RectTransform::SetOffsetMin(Vec2 offset) {
    SetOffsets(offset, OffsetMax());
}

void RectTransform::SetOffsetMax(Vec2 offset) {
    SetOffsets(OffsetMin(), offset);
}

void RectTransform::Stretch() {
    _anchorMin = Vec2(0);
    _anchorMax = Vec2(1);
    _givenSize = Vec2(0);
    SetOffsets(Vec2(0), Vec2(0));
}

void RectTransform::Fit(RectAxis axis, float length) {
    // The inverse of the size formula in Place: in a parent 400 wide with anchors 0 and 1, a
    // length of 300 needs a delta of -100.
    _sizeDelta[axis] = length - ParentArea().Size()[axis] * (_anchorMax - _anchorMin)[axis];
    Place();
}

void RectTransform::Arrange(RectAxis axis, float inset, float length) {
    Vec2 position = AnchoredPosition();
    // Y runs up but the inset is measured down from the top: inset 10, length 40 and pivot 0.5
    // give -10 - 20 = -30. The other axis keeps its position, including any move by a tween.
    position[axis] = axis == AxisX ? inset + length * _pivot.x : -inset - length * (1 - _pivot.y);
    _anchorMin[axis] = _anchorMax[axis] = axis == AxisX ? 0 : 1;
    _sizeDelta[axis] = length;
    SetAnchoredPosition(position);
}

void RectTransform::OnEnable() {
    _isLive = true;
    Place();
    // Place goes further down only if the size differs from the cached one, so the rectangles
    // below are placed here in any case.
    PlaceRectsBelow(GetNode());
}

void RectTransform::OnParentChanged() {
    Place();
}

Rect RectTransform::ParentArea() const {
    const Ref<RectTransform> parent = ParentRect();
    return parent ? parent->GetRect() : Rect();
}

void RectTransform::SetOffsets(Vec2 min, Vec2 max) {
    _sizeDelta = max - min;
    // Offsets of 10 and -10 with pivot 0.5 give a delta of -20 and a position of 10 - 10 = 0.
    SetAnchoredPosition(min + _sizeDelta * _pivot);
}

void RectTransform::Place() {
    if (!_isLive) {
        return;
    }
    Node& node = GetNode();
    const Rect area = ParentArea();
    // The reference point lies between the anchors in proportion to the pivot; where both anchors
    // coincide, it is simply that anchor.
    const Vec2 anchorPoint = area.Min() + area.Size() * glm::mix(_anchorMin, _anchorMax, _pivot);
    if (NodePosition() != _placedAt) {
        // Under the same parent a move is added to the anchored position. Under a new one the old
        // reference point means nothing, so the node keeps its local position and the anchored
        // position is derived from it.
        const bool hasNewParent = _placedUnder.Get() != node.Parent().Get();
        _anchoredPosition = hasNewParent ? NodePosition() - anchorPoint : AnchoredPosition();
    }
    _placedUnder = node.Parent();
    _placedAt = anchorPoint + _anchoredPosition;
    if (NodePosition() != _placedAt) {
        node.SetLocalPosition({_placedAt, node.LocalPosition().z});
    }

    const Vec2 size = area.Size() * (_anchorMax - _anchorMin) + _sizeDelta;
    if (size != _size) {
        // Stored before going down, because the rectangles below read it through ParentArea. An
        // unchanged size ends the cascade here.
        _size = size;
        PlaceRectsBelow(node);
        Layout::MarkDirty(node);
        sizeChanged.Invoke();
    }
}

void RectTransform::PlaceRectsBelow(const Node& node) {
    // Loops over a copy, since Place raises `sizeChanged` and a listener may change the children.
    // A rectangle found here handles those below it itself; a plain node is looked through.
    for (const Ref<Node>& child : List(node.Children())) {
        if (const Ref<RectTransform> rect = child->GetComponent<RectTransform>()) {
            rect->Place();
        } else {
            PlaceRectsBelow(*child);
        }
    }
}

void RectTransform::AuthorAnchor(const std::string& name) {
    const NamedPlace place(name);
    for (const RectAxis axis : BothAxes) {
        // "top-stretch" fixes y at 1 and runs x from 0 to 1.
        const bool stretches = place.stretches && !place.hasEdge[axis];
        _anchorMin[axis] = stretches ? 0 : place.point[axis];
        _anchorMax[axis] = stretches ? 1 : place.point[axis];
        if (!stretches) {
            // Restores the length from the given size, as an earlier stretch may have left a
            // margin in the delta.
            _sizeDelta[axis] = _givenSize[axis] > 0 ? _givenSize[axis] : DefaultLength;
        }
    }
    // The pivot follows the anchor unless content names one, whichever of the two is read first.
    if (!_hasAuthoredPivot) {
        _pivot = place.point;
    }
    ApplyAuthoredPlacement();
}

void RectTransform::AuthorPivot(Alignment pivot) {
    _hasAuthoredPivot = true;
    _pivot = pivot.point;
    ApplyAuthoredPlacement();
}

void RectTransform::AuthorSize(Vec2 size) {
    for (const RectAxis axis : BothAxes) {
        AuthorLength(axis, size[axis]);
    }
}

void RectTransform::AuthorLength(RectAxis axis, float length) {
    // Kept even on a stretched axis, so that an anchor read later can still use it.
    _givenSize[axis] = length;
    if (!IsStretched(axis)) {
        _sizeDelta[axis] = length;
    }
    Place();
}

void RectTransform::AuthorOffset(Vec2 offset) {
    _authoredOffset = offset;
    ApplyAuthoredPlacement();
}

void RectTransform::AuthorMargin(Insets margin) {
    _authoredMargin = margin;
    ApplyAuthoredPlacement();
}

void RectTransform::ApplyAuthoredPlacement() {
    // Starts again from the stored offset and margins each time, so repeated calls do not add up.
    Vec2 position = _authoredOffset;
    for (const RectAxis axis : BothAxes) {
        // A stretched side keeps both margins; any other keeps the margin of the edge that it is anchored to.
        const float weight = IsStretched(axis) ? _pivot[axis] : _anchorMin[axis];
        // Stretched with margins left 20 and right 10 and pivot 0.5, x moves by 5 and the delta is
        // -30. Anchored at the right edge instead, x moves by -10.
        position[axis] += std::lerp(_authoredMargin.Min()[axis], -_authoredMargin.Max()[axis], weight);
        if (IsStretched(axis)) {
            _sizeDelta[axis] = -_authoredMargin.Total()[axis];
        }
    }
    SetAnchoredPosition(position);
}

DESCRIBE(RectComponent) {
    type.Requires<RectTransform>();
}

RectTransform& RectComponent::GetRectTransform() const {
    if (!_rectTransform) {
        // Looked up on first use, and added to the node if it has none.
        _rectTransform = GetNode().GetOrAddComponent<RectTransform>();
    }
    return *_rectTransform;
}

void RectComponent::MarkLayoutDirty() const {
    Layout::MarkDirty(GetNode());
}

} // namespace engine
