#pragma once

#include "engine/render/drawing/DeviceMesh.h"
#include "engine/render/drawing/View.h"

namespace engine::drawing {

/// All that is gathered anew each frame. A mesh with many copies in view is instanced, and the rest are merged, so the
/// number of draw calls grows neither with the crowd nor with the number of moving parts.
class Movers {
public:
    void Begin();
    void Add(const Item& item, const View& view);

    /// Adds what is see-through of an item, also of one that the scenery holds.
    void AddGlass(const Item& item);

    /// Sends what was added to the device. The items must have stayed where they were.
    void Finish(const View& view);

    enum class Which { All, ShadowCasters };
    void DrawMerged(Which which, RenderStats& stats) const;
    void DrawInstanced(Which which, RenderStats& stats) const;
    void DrawGlass(RenderStats& stats) const { _glass.Draw(stats); }

private:
    /// The copies of one look of one mesh.
    struct Flock {
        Ref<Mesh> mesh;
        const Geometry* triangles = nullptr;
        bool castsShadow = false;
        std::vector<const Item*> items;
        std::optional<DeviceMesh> instanced;

        bool IsInstanced() const;
    };

    Flock& FlockOf(const Item& item, const Geometry& triangles);
    void UploadInstances(Flock& flock);
    void Merge(bool castsShadow);
    void MergeGlass(const View& view);

    std::deque<Flock> _flocks;
    std::map<std::pair<const Geometry*, bool>, Flock*> _flockByLook;
    std::vector<std::pair<const Item*, const Geometry*>> _loners;
    std::vector<const Item*> _glassItems;
    Geometry _scratch;
    DeviceMesh _merged{gl::Usage::Stream};
    DeviceMesh _glass{gl::Usage::Stream};
    int _casterIndexCount = 0;
};

} // namespace engine::drawing
