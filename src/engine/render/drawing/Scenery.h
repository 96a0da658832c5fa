#pragma once

#include "engine/render/drawing/DeviceMesh.h"
#include "engine/render/drawing/View.h"

namespace engine::drawing {

/// Static batching that needs no marking: whatever stands still is merged into one mesh, sorted into cells for culling.
/// An item that moves, changes or goes is taken out again, and must rest for long before it is taken back, so
/// that parked cars and waiting rides do not cause one rebuild after another.
class Scenery {
public:
    /// Brings the batch up to date, and returns whether it has changed.
    bool Update(const std::vector<Item>& items, const View& view);

    bool Holds(const Item& item) const;
    const std::vector<Item>& Items() const { return _held; }

    void Draw(const View& view, RenderStats& stats) const;

private:
    struct Record {
        bool IsWaiting() const { return !isHeld && restingFrames > framesToRest; }

        /// Starts its rest anew, and returns whether it was held.
        bool Disturb();

        Item item;
        int lastSeenFrame = 0;
        int restingFrames = 0;
        int framesToRest = 0;
        bool isHeld = false;
    };

    struct Cell {
        Extent extent;
        int firstIndex = 0;
        int indexCount = 0;
    };

    /// Both return whether the batch now holds something that it must not.
    bool Watch(const Item& item);
    bool WatchMissing();

    void AdmitWaiting();
    void Rebuild(const std::vector<Item>& items, const View& view);
    void SortIntoCells(Geometry& geometry, const View& view);

    std::unordered_map<std::uint64_t, Record> _records;
    std::vector<Item> _held;
    std::vector<Cell> _cells;
    DeviceMesh _mesh;
    Quat _rotation{1, 0, 0, 0};
    bool _wasOrthographic = false;
    int _frame = 0;
    int _waitingTriangles = 0;
};

} // namespace engine::drawing
