#include "engine/render/drawing/Scenery.h"

namespace engine::drawing {
namespace {

constexpr float CellSize = 6;
constexpr int FirstRestFrames = 20;
constexpr int RestGrowth = 30;
constexpr int LongestRestFrames = 1'000'000;

/// A rebuild costs a few milliseconds, so newcomers wait until there are enough of them.
constexpr int TrianglesWorthARebuild = 3000;

/// Figures stand still for a while, but never for good.
bool CanBeHeld(const Item& item) {
    return item.tint.a >= 1 && item.shadow != Shadow::Blob;
}

} // namespace

bool Scenery::Update(const std::vector<Item>& items, const View& view) {
    ++_frame;
    _waitingTriangles = 0;
    bool isStale = _frame == 1 || view.rotation != _rotation || view.isOrthographic != _wasOrthographic;
    for (const Item& item : items) {
        isStale |= CanBeHeld(item) && Watch(item);
    }
    isStale |= ForgetMissing();

    if (!isStale && _waitingTriangles < TrianglesWorthARebuild) {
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

bool Scenery::Watch(const Item& item) {
    auto [entry, isNew] = _records.try_emplace(item.id);
    Record& record = entry->second;
    if (isNew) {
        record = {.item = item, .framesToRest = _frame == 1 ? 0 : FirstRestFrames};
    }
    record.lastSeenFrame = _frame;

    if (record.item == item) {
        bool isWaiting = ++record.restingFrames > record.framesToRest && !record.isHeld;
        _waitingTriangles += isWaiting ? item.mesh->GetLooks().near.TriangleCount() : 0;
        return false;
    }
    record.item = item;
    record.restingFrames = 0;
    if (record.isHeld) {
        record.framesToRest = std::min(std::max(record.framesToRest, FirstRestFrames) * RestGrowth, LongestRestFrames);
    }
    return std::exchange(record.isHeld, false);
}

bool Scenery::ForgetMissing() {
    bool wasAnyHeld = false;
    std::erase_if(_records, [&](const auto& entry) {
        bool isMissing = entry.second.lastSeenFrame != _frame;
        wasAnyHeld |= isMissing && entry.second.isHeld;
        return isMissing;
    });
    return wasAnyHeld;
}

void Scenery::Rebuild(const std::vector<Item>& items, const View& view) {
    _rotation = view.rotation;
    _wasOrthographic = view.isOrthographic;
    _held.clear();
    Geometry geometry;
    for (const Item& item : items) {
        auto entry = _records.find(item.id);
        if (entry != _records.end() && entry->second.restingFrames > entry->second.framesToRest) {
            entry->second.isHeld = true;
            item.AppendTo(geometry, item.mesh->GetLooks().near);
            _held.push_back(item);
        }
    }
    SortIntoCells(geometry, view);
    _mesh.Upload(geometry);
}

/// Cells are rows and columns of the picture, so that those in view form few runs. What an orthographic camera can only
/// see from behind is left out. Triangles larger than a cell are the ground: they come last, the highest first, so that
/// few hidden pixels are shaded.
void Scenery::SortIntoCells(Geometry& geometry, const View& view) {
    struct Bucket {
        Extent extent;
        std::vector<std::array<std::uint32_t, 3>> triangles;
    };
    constexpr std::pair Ground{std::numeric_limits<int>::max(), 0};
    std::map<std::pair<int, int>, Bucket> buckets;
    glm::mat3 axes = glm::mat3_cast(view.rotation);

    for (size_t i = 0; i < geometry.indices.size(); i += 3) {
        std::array corners{geometry.indices[i], geometry.indices[i + 1], geometry.indices[i + 2]};
        Vec3 a = geometry.vertices[corners[0]].position;
        Vec3 b = geometry.vertices[corners[1]].position;
        Vec3 c = geometry.vertices[corners[2]].position;
        if (view.isOrthographic && glm::dot(FaceNormal(a, b, c), axes[2]) >= 0) {
            continue;
        }
        Extent extent{glm::min(a, glm::min(b, c)), glm::max(a, glm::max(b, c))};
        glm::ivec3 cell(glm::clamp(glm::floor(extent.Center() * axes / CellSize), -1e6f, 1e6f));
        Bucket& bucket = buckets[glm::length(extent.Size()) > CellSize ? Ground : std::pair(cell.y, cell.x)];
        bucket.extent.Add(extent);
        bucket.triangles.push_back(corners);
    }
    if (auto ground = buckets.find(Ground); ground != buckets.end()) {
        auto height = [&](const auto& corners) { return geometry.vertices[corners[0]].position.y; };
        std::ranges::stable_sort(ground->second.triangles, std::greater(), height);
    }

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
