#pragma once

#include "engine/scene/Component.h"

namespace engine {

class DrawList;
struct Ink;

/// A flat picture that stands in the world, in the plane of its node's x and y or facing the camera.
class WorldFlat : public Component {
public:
    static void Describe(Type<WorldFlat>& type);

    Color GetColor() const { return _color; }
    void SetColor(Color color) { _color = color; }

    /// Higher orders are drawn later; within one order, nearer pictures are.
    int SortingOrder() const { return _sortingOrder; }
    void SetSortingOrder(int order) { _sortingOrder = order; }

    /// Not hidden by the meshes in front of it.
    bool IsOnTop() const { return _isOnTop; }

    /// From its own units to the world, for a camera that is turned that way.
    Mat4 ToWorld(Quat cameraRotation) const;

    virtual void Draw(DrawList& list, const Ink& ink) = 0;

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    Color _color;
    int _sortingOrder = 0;
    bool _facesCamera = true;
    bool _isOnTop = false;
};

} // namespace engine
