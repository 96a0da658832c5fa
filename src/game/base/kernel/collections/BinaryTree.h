#pragma once

#include "game/base/kernel/collections/CollectionErrors.h"

namespace game {

/// A plain, unbalanced search tree of unique elements. A search that finds nothing gives a default value.
template <class T>
class BinaryTree {
public:
    bool IsEmpty() const { return !root; }
    int Count() const { return _nodeCount; }
    int NodeCount() const { return _nodeCount; }

    void Insert(T data) {
        Link& place = PlaceOf(root, data);
        if (place) {
            throw DuplicateItemException("Duplicated item " + ElementText(data));
        }
        place = std::make_unique<BinaryNode>(BinaryNode{std::move(data)});
        ++_nodeCount;
    }

    T Find(const T& data) const { return DataAt(PlaceOf(root, data)); }
    T FindMin() const { return DataAt(EndOf(root, &BinaryNode::left)); }
    T FindMax() const { return DataAt(EndOf(root, &BinaryNode::right)); }

    void Remove(const T& data) {
        Link& place = PlaceOf(root, data);
        if (!place) {
            throw ItemNotFoundException("Not found" + ElementText(data));
        }
        if (place->left && place->right) {
            Link& successor = EndOf(place->right, &BinaryNode::left);
            place->data = std::move(successor->data);
            Unlink(successor);
        } else {
            Unlink(place);
        }
    }

    /// Does nothing to an empty tree.
    void RemoveMin() {
        if (root) {
            Unlink(EndOf(root, &BinaryNode::left));
        }
    }

    void Clear() {
        root.reset();
        _nodeCount = 0;
    }

private:
    struct BinaryNode;
    using Link = std::unique_ptr<BinaryNode>;
    struct BinaryNode {
        T data;
        Link left;
        Link right;
    };

    static T DataAt(const Link& link) { return link ? link->data : T(); }

    /// The link that holds the element, or the empty one where it belongs.
    template <class AnyLink>
    static AnyLink& PlaceOf(AnyLink& top, const T& data) {
        AnyLink* link = &top;
        while (*link && (data < (*link)->data || (*link)->data < data)) {
            link = data < (*link)->data ? &(*link)->left : &(*link)->right;
        }
        return *link;
    }

    template <class AnyLink>
    static AnyLink& EndOf(AnyLink& top, Link BinaryNode::*side) {
        AnyLink* link = &top;
        while (*link && (**link).*side) {
            link = &((**link).*side);
        }
        return *link;
    }

    /// Replaces a node that has at most one child by that child.
    void Unlink(Link& link) {
        link = std::move(link->left ? link->left : link->right);
        --_nodeCount;
    }

    Link root;
    int _nodeCount = 0;
};

} // namespace game
