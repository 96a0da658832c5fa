/*
 * Merges resting items into one mesh and draws the parts of it that are in view. Each frame,
 * Update compares the items with the records of earlier frames, which decide who is held, and
 * rebuilds the mesh when a held item changed, the view turned or enough newcomers wait. A rebuild
 * groups the triangles into cells whose indices lie one after another, and Draw relies on that to
 * join neighbouring cells into one call.
 */
#include "engine/render/drawing/Scenery.h"

namespace engine::drawing {
namespace {

constexpr float CellSize = 6;
constexpr float FarthestCell = 1e6f;
constexpr int NewcomerRestFrames = 20;
constexpr int RestlessRestFrames = 3600;
constexpr int LongestRestFrames = 1'000'000;
constexpr int FramesToRemember = 20'000;

/// A rebuild costs a few milliseconds, so newcomers wait until there are enough of them.
constexpr int TrianglesWorthARebuild = 3000;

/// Figures stand still for a while, but never for good.
bool CanBeHeld(const Item& item) {
    return item.tint.a >= 1 && item.shadow != Shadow::Blob;
}

using Triangle = std::array<std::uint32_t, 3>;

/// The triangles of one cell.
struct Bucket {
    Extent extent;
    std::vector<Triangle> triangles;
};

/// By row and column of the picture, so that those in view form few runs.
using Buckets = std::map<std::pair<int, int>, Bucket>;

/// Triangles larger than a cell are the ground, which is drawn last.
constexpr std::pair Ground{std::numeric_limits<int>::max(), 0};

/// Leaves out what an orthographic camera can only see from behind.
Buckets BucketsOf(const Geometry& geometry, const View& view) {
    const glm::mat3 axes = glm::mat3_cast(view.rotation);
    Buckets buckets;
    for (size_t i = 0; i < geometry.indices.size(); i += 3) {
        const Triangle corners{geometry.indices[i], geometry.indices[i + 1], geometry.indices[i + 2]};
        const Vec3 a = geometry.vertices[corners[0]].position;
        const Vec3 b = geometry.vertices[corners[1]].position;
        const Vec3 c = geometry.vertices[corners[2]].position;
        // In an orthographic view all sight lines are parallel, so one dot product with the
        // forward axis settles which faces are turned away. In a perspective view it depends on
        // the position, so all are kept.
        if (view.isOrthographic && glm::dot(FaceNormal(a, b, c), axes[2]) >= 0) {
            continue;
        }

        const Extent extent{glm::min(a, glm::min(b, c)), glm::max(a, glm::max(b, c))};
        // The product gives the center along the view's own axes. A center at x = 13 and y = -1
        // falls into column 2 and row -1. The clamp keeps far-off values within what an int can
        // hold.
        const glm::ivec3 cell(glm::clamp(glm::floor(extent.Center() * axes / CellSize), -FarthestCell, FarthestCell));
        Bucket& bucket = buckets[glm::length(extent.Size()) > CellSize ? Ground : std::pair(cell.y, cell.x)];
        bucket.extent.Add(extent);
        bucket.triangles.push_back(corners);
    }
    return buckets;
}

/// So that few hidden pixels are shaded.
void SortGroundHighestFirst(Buckets& buckets, const Geometry& geometry) {
    if (const auto ground = buckets.find(Ground); ground != buckets.end()) {
        const auto height = [&](const Triangle& corners) { return geometry.vertices[corners[0]].position.y; };
        std::ranges::stable_sort(ground->second.triangles, std::greater(), height);
    }
}

} // namespace

bool Scenery::Update(const std::vector<Item>& items, const View& view) {
    ++_frame;
    _waitingTriangles = 0;
    // The cells and the faces left out depend on the rotation and the kind of projection, but not
    // on where the camera stands, so moving it costs no rebuild.
    bool isStale = view.rotation != _rotation || view.isOrthographic != _wasOrthographic;
    for (const Item& item : items) {
        // Watch must run for each item that can be held, even when the batch is known to be stale,
        // since it also counts the rest. A short-circuiting || on isStale would skip it.
        isStale |= CanBeHeld(item) && Watch(item);
    }
    // This must follow the loop above, which marks the records seen in this frame.
    isStale |= WatchMissing();

    // The first frame admits everything at once. A rebuild for another reason does not admit those
    // who wait.
    if (_frame == 1 || _waitingTriangles >= TrianglesWorthARebuild) {
        AdmitWaiting();
    } else if (!isStale) {
        return false;
    }
    Rebuild(items, view);
    return true;
}

bool Scenery::Holds(const Item& item) const {
    auto record = CanBeHeld(item) ? _records.find(item.id) : _records.end();
    return record != _records.end() && record->second.isHeld;
}

void Scenery::Draw(const View& view, RenderStats& stats) const {
    // A run grows while visible cells adjoin. With cells at indices 0 to 30, 30 to 60 and 90 to
    // 120 in view, this draws 60 indices and then 30. The empty run at the start is skipped by
    // DrawRange.
    Cell run;
    for (const Cell& cell : _cells) {
        if (!view.Sees(cell.extent)) {
            continue;
        }
        if (cell.firstIndex != run.firstIndex + run.indexCount) {
            _mesh.DrawRange(run.firstIndex, run.indexCount, stats);
            run = {.firstIndex = cell.firstIndex};
        }
        run.indexCount += cell.indexCount;
    }
    _mesh.DrawRange(run.firstIndex, run.indexCount, stats);
}

bool Scenery::Record::Disturb() {
    restingFrames = 0;
    // Only an item that was held has its wait multiplied. A newcomer's 20 frames become 80, which
    // is raised to 3600; if it is held and disturbed again, it waits 14400.
    framesToRest = std::clamp(framesToRest * (isHeld ? 4 : 1), RestlessRestFrames, LongestRestFrames);
    return std::exchange(isHeld, false);
}

bool Scenery::Watch(const Item& item) {
    auto [entry, isNew] = _records.try_emplace(item.id);
    Record& record = entry->second;
    if (isNew) {
        // A wait of 0 lets items of the first frame in at once, because their first count of rest
        // already exceeds it.
        record = {.item = item, .framesToRest = _frame == 1 ? 0 : NewcomerRestFrames};
    }
    record.lastSeenFrame = _frame;

    if (record.item != item) {
        record.item = item;
        // A change matters to the batch only if the item was held, as only then is its old shape
        // in the mesh.
        return record.Disturb();
    }
    ++record.restingFrames;
    _waitingTriangles += record.IsWaiting() ? item.mesh->GetLooks().near.TriangleCount() : 0;
    return false;
}

bool Scenery::WatchMissing() {
    bool wasAnyHeld = false;
    for (auto& [id, record] : _records) {
        // This also catches an item that is still there but can no longer be held, such as one
        // that fades, since Update does not watch it.
        wasAnyHeld |= record.lastSeenFrame != _frame && record.Disturb();
    }
    // An item that returns after this counts as a newcomer again, with the short wait.
    std::erase_if(_records, [&](const auto& entry) { return _frame - entry.second.lastSeenFrame > FramesToRemember; });
    return wasAnyHeld;
}

void Scenery::AdmitWaiting() {
    for (auto& [id, record] : _records) {
        record.isHeld |= record.IsWaiting();
    }
}

void Scenery::Rebuild(const std::vector<Item>& items, const View& view) {
    _rotation = view.rotation;
    _wasOrthographic = view.isOrthographic;
    _held.clear();
    Geometry geometry;
    for (const Item& item : items) {
        if (Holds(item)) {
            item.AppendTo(geometry, item.mesh->GetLooks().near);
            _held.push_back(item);
        }
    }
    SortIntoCells(geometry, view);
    _mesh.Upload(geometry);
}

void Scenery::SortIntoCells(Geometry& geometry, const View& view) {
    // The buckets copy the old indices, so they must be filled before the list is cleared and
    // written anew in cell order. The vertices stay where they are.
    Buckets buckets = BucketsOf(geometry, view);
    SortGroundHighestFirst(buckets, geometry);

    _cells.clear();
    geometry.indices.clear();
    for (const auto& [key, bucket] : buckets) {
        _cells.push_back(
            {bucket.extent, static_cast<int>(geometry.indices.size()), static_cast<int>(bucket.triangles.size() * 3)});
        for (const auto& corners : bucket.triangles) {
            geometry.indices.insert(geometry.indices.end(), corners.begin(), corners.end());
        }
    }
}

} // namespace engine::drawing
