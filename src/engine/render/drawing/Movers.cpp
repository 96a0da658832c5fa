/*
 * Sorts a frame's items into instanced flocks, one merged mesh and one mesh of glass, and draws
 * each on request. A frame runs from Begin through the adding to Finish, which uploads everything,
 * and only then may the draw methods be called. Between those steps only pointers to the items are
 * kept.
 */
#include "engine/render/drawing/Movers.h"

namespace engine::drawing {
namespace {

constexpr size_t FewestInstances = 12;
constexpr float LargestFarLookPixels = 24;

} // namespace

bool Movers::Flock::IsInstanced() const {
    return items.size() >= FewestInstances;
}

void Movers::Begin() {
    // The flocks themselves stay, so that a mesh uploaded for instancing is used again in later
    // frames.
    for (Flock& flock : _flocks) {
        flock.items.clear();
    }
    _loners.clear();
    _glassItems.clear();
}

void Movers::Add(const Item& item, const View& view) {
    if (item.tint.a < 1) {
        return;
    }
    const Mesh::Looks& looks = item.mesh->GetLooks();
    bool isFar = !looks.far.IsEmpty() &&
                 view.PixelSizeOf(item.mesh->GetExtent().Transformed(item.matrix)) < LargestFarLookPixels;
    const Geometry& triangles = isFar ? looks.far : looks.near;
    // An instance carries only a matrix and a tint, and a vertex shader cannot turn back the
    // winding that a mirroring matrix flips, so other items are merged.
    if (item.IsPlain() && !IsMirroring(item.matrix)) {
        FlockOf(item, triangles).items.push_back(&item);
    } else {
        _loners.emplace_back(&item, &triangles);
    }
}

void Movers::AddGlass(const Item& item) {
    if (item.tint.a > 0 && (item.tint.a < 1 || !item.mesh->GetLooks().glass.IsEmpty())) {
        _glassItems.push_back(&item);
    }
}

void Movers::Finish(const View& view) {
    // Eleven copies are merged like loners, while twelve are drawn as instances.
    for (Flock& flock : _flocks) {
        if (flock.IsInstanced()) {
            UploadInstances(flock);
            continue;
        }
        for (const Item* item : flock.items) {
            _loners.emplace_back(item, flock.triangles);
        }
    }

    _scratch.Clear();
    // Casters go first, so that the shadow pass can draw them as one range from index 0 to the
    // count taken here.
    Merge(true);
    _casterIndexCount = static_cast<int>(_scratch.indices.size());
    Merge(false);
    _merged.Upload(_scratch);
    MergeGlass(view);
}

void Movers::DrawMerged(Which which, RenderStats& stats) const {
    if (which == Which::All) {
        _merged.Draw(stats);
    } else {
        _merged.DrawRange(0, _casterIndexCount, stats);
    }
}

void Movers::DrawInstanced(Which which, RenderStats& stats) const {
    for (const Flock& flock : _flocks) {
        if (flock.IsInstanced() && (which == Which::All || flock.castsShadow)) {
            flock.instanced->Draw(stats);
        }
    }
}

Movers::Flock& Movers::FlockOf(const Item& item, const Geometry& triangles) {
    bool castsShadow = item.shadow == Shadow::Cast;
    // The stored pointers stay valid because a deque does not move its elements when it grows at
    // its end.
    Flock*& flock = _flockByLook[{&triangles, castsShadow}];
    if (!flock) {
        flock = &_flocks.emplace_back(Flock{item.mesh, &triangles, castsShadow});
    }
    return *flock;
}

void Movers::UploadInstances(Flock& flock) {
    if (!flock.instanced) {
        flock.instanced.emplace().Upload(*flock.triangles);
    }
    std::vector<Instance> instances;
    instances.reserve(flock.items.size());
    for (const Item* item : flock.items) {
        instances.emplace_back(item->matrix, item->tint);
    }
    flock.instanced->UploadInstances(instances);
}

void Movers::Merge(bool castsShadow) {
    for (auto [item, triangles] : _loners) {
        if ((item->shadow == Shadow::Cast) == castsShadow) {
            item->AppendTo(_scratch, *triangles);
        }
    }
}

void Movers::MergeGlass(const View& view) {
    // Blending needs the farthest first. The camera's own position would shift all depths alike,
    // so it is left out, and the stable sort keeps equal depths in the order they were added.
    Vec3 forward = view.rotation * Vec3(0, 0, 1);
    auto depth = [&](const Item* item) { return glm::dot(Vec3(item->matrix[3]), forward); };
    std::ranges::stable_sort(_glassItems, std::greater(), depth);

    _scratch.Clear();
    for (const Item* item : _glassItems) {
        // The body of a faded item was refused by Add, so it is drawn here, before its glass.
        if (item->tint.a < 1) {
            item->AppendTo(_scratch, item->mesh->GetLooks().near);
        }
        item->AppendTo(_scratch, item->mesh->GetLooks().glass);
    }
    _glass.Upload(_scratch);
}

} // namespace engine::drawing
