/*
 * Builds a navigation mesh from convex outlines with Recast, and searches it with Detour.
 * MeshBuilder turns the areas into cells, cuts out obstacles and margins, traces what is left into
 * polygons and packs them into a dtNavMesh. Search keeps that mesh with its query and filter, and
 * is stored only if at least one polygon came out. A way is found first as a row of polygons and
 * then as corners, which Straighten thins out.
 */
#include "engine/navigation/WalkableMesh.h"

#include "engine/core/Error.h"

#include <recastnavigation/DetourNavMeshBuilder.h>
#include <recastnavigation/DetourNavMeshQuery.h>
#include <recastnavigation/Recast.h>

namespace engine {
namespace {

// In metres.
constexpr float CellHeight = 0.05f;
constexpr float WalkerHeight = 1;
constexpr float ObstacleDepth = 1;
constexpr float LongestEdge = 8;
constexpr float SightMargin = 0.01f;
constexpr std::array SearchReaches{0.5f, 4.0f, 32.0f, 4096.0f};

constexpr float MostEdgeErrorInCells = 1;
constexpr int SmallestIslandInCells = 8;
constexpr int PatchCells = 32;
constexpr double MostCells = 16e6;
constexpr int MostSearchNodes = 8192;
// A way over more polygons than this, or with more corners than the next limit, is cut short and
// keeps its beginning.
constexpr int MostPathPolygons = 1024;
constexpr int MostCorners = 200;
constexpr unsigned short WalkableFlag = 1;

// Pairs a Recast object with its own free function, so that it is also released when Require
// throws.
template <class T>
using Owned = std::unique_ptr<T, void (*)(T*)>;

void Require(bool hasWorked, const char* step) {
    if (!hasWorked) {
        throw Error("Building the walkable mesh failed at its {}", step);
    }
}

/// Turns outlines into cells, and the cells into polygons.
class MeshBuilder {
public:
    // The climb is rounded up to whole cells: a step of 0.4 m is 8 cells of 0.05 m.
    explicit MeshBuilder(const WalkableGround& ground)
        : _ground(ground), _climb(CeilToInt(ground.stepHeight / CellHeight)) {}

    /// False when nothing is walkable.
    bool BuildInto(dtNavMesh& mesh) {
        // The order matters: each step works on the cells that the one before has left, and the
        // patches recolour only ground that is still walkable.
        Rasterize();
        CutObstacles();
        DivideIntoPatches();
        TracePolygons();
        if (_polygons->npolys == 0) {
            return false;
        }
        Pack(mesh);
        return true;
    }

private:
    Bounds GroundBounds() const {
        // Starts from a real corner, so that the origin is not drawn into the bounds. This needs
        // at least one area, which the constructor of WalkableMesh checks beforehand.
        Bounds bounds{_ground.areas.First().First(), _ground.areas.First().First()};
        for (const List<Vec3>& area : _ground.areas) {
            for (Vec3 corner : area) {
                bounds.Encapsulate(corner);
            }
        }
        // Ground at round heights then lies in the middle of a cell, not on the border of two.
        const Vec3 margin{_ground.cellSize, CellHeight * 1.5f, _ground.cellSize};
        // Flat ground at height 0 gets a grid that starts at -0.075, so it lies 1.5 cells up, in
        // the middle of the second cell.
        return {bounds.min - margin, bounds.max + margin};
    }

    void Rasterize() {
        const Bounds bounds = GroundBounds();
        const Vec3 cells = glm::ceil(bounds.Size() / _ground.cellSize);
        // Checked before the grid is allocated. With cells of 0.25 m, a square of 1000 m comes to
        // 4000 by 4000 cells and is already refused.
        Require(cells.x * cells.z < MostCells, "ground, which is too large");

        const Owned<rcHeightfield> field(rcAllocHeightfield(), rcFreeHeightField);
        Require(rcCreateHeightfield(&_context, *field, ToInt(cells.x), ToInt(cells.z), &bounds.min.x, &bounds.max.x,
                                    _ground.cellSize, CellHeight),
                "grid");
        for (const List<Vec3>& area : _ground.areas) {
            // Cuts the outline into a fan of triangles round its first corner, which works because
            // it is convex. Four corners give the triangles 0-1-2 and 0-2-3.
            for (int corner = 2; corner < area.Count(); ++corner) {
                // Each triangle is marked walkable however steep it is; a slope is limited only by
                // the climb between neighbouring cells.
                Require(rcRasterizeTriangle(&_context, &area[0].x, &area[corner - 1].x, &area[corner].x,
                                            RC_WALKABLE_AREA, *field, _climb),
                        "areas");
            }
        }
        // Neighbouring cells are connected only where they share enough open height for a walker
        // and differ by no more than the climb.
        Require(rcBuildCompactHeightfield(&_context, CeilToInt(WalkerHeight / CellHeight), _climb, *field, *_cells),
                "cells");
    }

    void CutObstacles() {
        for (const auto& [outline, height] : _ground.obstacles) {
            // The first corner stands for the whole outline, so a tilted obstacle is cut as if it
            // were level. With a base of 0 and a height of 2, ground between -1 and 2 is removed.
            const float base = outline.First().y;
            rcMarkConvexPolyArea(&_context, &outline.First().x, outline.Count(), base - ObstacleDepth, base + height,
                                 RC_NULL_AREA, *_cells);
        }
        // Comes after the cutting, so that the margin also runs round the obstacles. The radius is
        // rounded up to whole cells.
        Require(rcErodeWalkableArea(&_context, CeilToInt(_ground.walkerRadius / _ground.cellSize), *_cells), "margins");
    }

    /// Colours the ground like a chessboard, since one region with many holes takes seconds to cut into polygons.
    void DivideIntoPatches() {
        for (int z = 0; z < _cells->height; ++z) {
            for (int x = 0; x < _cells->width; ++x) {
                const rcCompactCell& cell = _cells->cells[x + z * _cells->width];
                // Gives 1 or 2, never the 0 of RC_NULL_AREA. With patches of 32 cells, the cell
                // (40, 10) gets 2 and the cell (40, 40) gets 1. Regions do not cross from one
                // colour to the other.
                const auto colour = static_cast<unsigned char>(1 + (x / PatchCells + z / PatchCells) % 2);
                std::ranges::replace(std::span(_cells->areas + cell.index, cell.count), RC_WALKABLE_AREA, colour);
            }
        }
    }

    void TracePolygons() {
        const Owned<rcContourSet> contours(rcAllocContourSet(), rcFreeContourSet);
        // Isolated islands of fewer than 8 cells are dropped. Small regions may be merged with
        // neighbours of their own colour, up to the size of a patch.
        Require(rcBuildRegionsMonotone(&_context, *_cells, 0, SmallestIslandInCells, PatchCells * PatchCells),
                "regions");
        Require(rcBuildContours(&_context, *_cells, MostEdgeErrorInCells, CeilToInt(LongestEdge / _ground.cellSize),
                                *contours),
                "contours");
        // Without contours the polygon mesh stays empty, which BuildInto reports as nothing
        // walkable.
        if (contours->nconts > 0) {
            Require(rcBuildPolyMesh(&_context, *contours, DT_VERTS_PER_POLYGON, *_polygons), "polygons");
        }
    }

    void Pack(dtNavMesh& mesh) const {
        // The default filter passes over polygons without flags, so each one needs a flag to be
        // found at all.
        std::fill_n(_polygons->flags, _polygons->npolys, WalkableFlag);
        dtNavMeshCreateParams source{};
        source.verts = _polygons->verts;
        source.vertCount = _polygons->nverts;
        source.polys = _polygons->polys;
        source.polyAreas = _polygons->areas;
        source.polyFlags = _polygons->flags;
        source.polyCount = _polygons->npolys;
        source.nvp = _polygons->nvp;
        source.walkableHeight = WalkerHeight;
        source.walkableRadius = _ground.walkerRadius;
        source.walkableClimb = _ground.stepHeight;
        source.cs = _ground.cellSize;
        source.ch = CellHeight;
        source.buildBvTree = true;
        std::copy_n(_polygons->bmin, 3, source.bmin);
        std::copy_n(_polygons->bmax, 3, source.bmax);

        // A cell's floor is its top, half a cell above the ground that it stands for.
        source.bmin[1] -= CellHeight / 2;

        unsigned char* data = nullptr;
        int size = 0;
        Require(dtCreateNavMeshData(&source, &data, &size), "packing");
        // With this flag the mesh owns the data and frees it.
        Require(dtStatusSucceed(mesh.init(data, size, DT_TILE_FREE_DATA)), "loading");
    }

    // Only a reference, so the ground must outlive the builder.
    const WalkableGround& _ground;
    int _climb; ///< In cells.
    rcContext _context{false};
    Owned<rcCompactHeightfield> _cells{rcAllocCompactHeightfield(), rcFreeCompactHeightfield};
    Owned<rcPolyMesh> _polygons{rcAllocPolyMesh(), rcFreePolyMesh};
};

} // namespace

struct WalkableMesh::Search {
    struct Spot {
        dtPolyRef polygon = 0;
        Vec3 point{};
    };

    /// Looks ever further, until what it has found is nearer than anything that it has not looked at.
    Spot Nearest(Vec3 point) const {
        Spot spot;
        for (float reach : SearchReaches) {
            const Vec3 extents(reach);
            query.findNearestPoly(&point.x, &extents.x, &filter, &spot.polygon, &spot.point.x);
            // The box reaches further at its corners than along its axes. With a reach of 0.5,
            // something found 0.8 away may not be the nearest, so the box of 4 m is tried next.
            // What the last reach finds is kept at any distance.
            if (spot.polygon && glm::distance(spot.point, point) <= reach) {
                break;
            }
        }
        return spot;
    }

    bool IsInSight(Vec3 from, Vec3 to) const {
        // Corners lie on edges, so the line is tested from just after one to just before the other.
        const Spot start = Nearest(MoveTowards(from, to, SightMargin));
        const Vec3 end = MoveTowards(to, from, SightMargin);
        dtRaycastHit hit{};
        const dtStatus status = query.raycast(start.polygon, &start.point.x, &end.x, &filter, 0, &hit);
        // A wall on the way gives a t below 1. A start without a polygon makes the raycast fail,
        // which counts as out of sight.
        return dtStatusSucceed(status) && hit.t >= 1;
    }

    /// Drops the corners that only the borders of polygons have made. Those of a slope stay.
    List<Vec3> Straighten(const List<Vec3>& corners) const {
        List<Vec3> kept;
        for (int index = 0; index < corners.Count(); ++index) {
            const bool isInner = index > 0 && index + 1 < corners.Count();
            const auto isLevelWith = [&](Vec3 other) { return std::abs(other.y - corners[index].y) < CellHeight; };
            // The first corner is always kept, so kept.Last() exists for the later ones. Sight is
            // tested from the last kept corner, not from the one just before, so that several
            // dropped in a row still leave a clear line.
            if (!isInner || !isLevelWith(kept.Last()) || !isLevelWith(corners[index + 1]) ||
                !IsInSight(kept.Last(), corners[index + 1])) {
                kept.Add(corners[index]);
            }
        }
        return kept;
    }

    dtNavMesh mesh;
    dtNavMeshQuery query;
    dtQueryFilter filter;
};

WalkableMesh::WalkableMesh(const WalkableGround& ground) {
    // On the heap, because the query holds the address of the mesh, which must not change when the
    // owner is moved.
    auto search = std::make_unique<Search>();
    if (!ground.areas.IsEmpty() && MeshBuilder(ground).BuildInto(search->mesh)) {
        Require(dtStatusSucceed(search->query.init(&search->mesh, MostSearchNodes)), "search");
        _search = std::move(search);
    }
}

WalkableMesh::~WalkableMesh() = default;

std::optional<Vec3> WalkableMesh::NearestPoint(Vec3 point) const {
    const Search::Spot spot = _search ? _search->Nearest(point) : Search::Spot();
    return spot.polygon ? std::optional(spot.point) : std::nullopt;
}

List<Vec3> WalkableMesh::FindCorners(Vec3 from, Vec3 to) const {
    if (!_search) {
        return {};
    }
    const dtNavMeshQuery& query = _search->query;
    const Search::Spot start = _search->Nearest(from);
    const Search::Spot end = _search->Nearest(to);

    std::array<dtPolyRef, MostPathPolygons> polygons;
    int polygonCount = 0;
    // If the end cannot be reached, this gives the polygons that lead closest to it. If either end
    // has no polygon, the count stays 0.
    query.findPath(start.polygon, end.polygon, &start.point.x, &end.point.x, &_search->filter, polygons.data(),
                   &polygonCount, MostPathPolygons);
    if (polygonCount == 0) {
        return {};
    }

    List<Vec3> corners;
    // Detour writes plain floats, three to a corner, straight into the list, so it is sized to the
    // limit first and cut to the real count afterwards.
    corners.Resize(MostCorners, Vec3(0));
    int cornerCount = 0;
    query.findStraightPath(&start.point.x, &end.point.x, polygons.data(), polygonCount, &corners.First().x, nullptr,
                           nullptr, &cornerCount, MostCorners);
    corners.Resize(cornerCount, Vec3(0));
    return _search->Straighten(corners);
}

} // namespace engine
