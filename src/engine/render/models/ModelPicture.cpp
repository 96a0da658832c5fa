/*
 * Draws a model into an icon on the CPU. The mesh is turned, gathered into one geometry and fitted
 * to a canvas three times as wide and high as the picture; its triangles are then lit at their
 * corners, filled in index order and averaged down. The canvas keeps a colour and a depth per
 * sample and both change as triangles arrive, so solid parts have to be drawn before glass.
 */
#include "engine/render/models/ModelPicture.h"

#include "engine/render/Lighting.h"
#include "engine/render/models/ModelLibrary.h"

#include <glm/ext/matrix_transform.hpp>

namespace engine {
namespace {

constexpr int SamplesAcross = 3;
constexpr float FilledShare = 0.96f;
constexpr Vec3 ViewDegrees{28, 35, 0};

/// A small depth-buffered rasteriser. Its colours are multiplied by alpha, and y runs down.
class Canvas {
public:
    struct Corner {
        Vec3 position;
        Vec4 color;
    };

    explicit Canvas(int size) : _size(size), _colors(size * size, Vec4(0)), _depths(size * size, INFINITY) {}

    // The signed area is positive for triangles that face the viewer, so those turned away or seen
    // edge-on are skipped, which also keeps the division below from meeting zero. Each weight is
    // the part of the area opposite its corner; a sample at the centre of a triangle gets a third
    // of each colour and depth.
    void Fill(const Corner& a, const Corner& b, const Corner& c) {
        float area = Edge(a.position, b.position, c.position);
        if (area <= 0) {
            return;
        }
        // Clamping the box to the canvas keeps Plot's index within the arrays, which Plot does not
        // check.
        glm::ivec2 min = glm::max(glm::ivec2(glm::min(a.position, glm::min(b.position, c.position))), 0);
        glm::ivec2 max = glm::min(glm::ivec2(glm::max(a.position, glm::max(b.position, c.position))), _size - 1);
        for (int y = min.y; y <= max.y; ++y) {
            for (int x = min.x; x <= max.x; ++x) {
                Vec2 point(x + 0.5f, y + 0.5f);
                Vec3 weights = Vec3(Edge(b.position, c.position, point), Edge(c.position, a.position, point),
                                    Edge(a.position, b.position, point)) /
                               area;
                if (weights.x >= 0 && weights.y >= 0 && weights.z >= 0) {
                    float depth = glm::dot(weights, Vec3(a.position.z, b.position.z, c.position.z));
                    Plot(y * _size + x, depth, a.color * weights.x + b.color * weights.y + c.color * weights.z);
                }
            }
        }
    }

    Bitmap Shrunk() const {
        Bitmap picture(_size / SamplesAcross, _size / SamplesAcross);
        for (int y = 0; y < picture.height; ++y) {
            for (int x = 0; x < picture.width; ++x) {
                picture.At(x, y) = Average(x * SamplesAcross, y * SamplesAcross);
            }
        }
        return picture;
    }

private:
    static float Edge(Vec2 from, Vec2 to, Vec2 point) {
        return (to.x - from.x) * (point.y - from.y) - (to.y - from.y) * (point.x - from.x);
    }

    void Plot(int index, float depth, Vec4 color) {
        // A translucent sample also stores its depth, so whatever lies behind it must have been
        // drawn already to show through. At equal depth the later triangle goes on top.
        if (depth <= _depths[index]) {
            _depths[index] = depth;
            _colors[index] = color + _colors[index] * (1 - color.a);
        }
    }

    Bitmap::Pixel Average(int left, int top) const {
        constexpr int Samples = SamplesAcross * SamplesAcross;
        Vec4 sum(0);
        for (int i = 0; i < Samples; ++i) {
            sum += _colors[(top + i / SamplesAcross) * _size + left + i % SamplesAcross];
        }
        // Dividing by the summed alpha undoes the multiplication, so clear samples do not darken
        // an edge. Three opaque red samples out of nine sum to (3, 0, 0, 3) and give full red with
        // alpha 1/3, stored as 85.
        Vec4 color = sum.a > 0 ? Vec4(Vec3(sum) / sum.a, sum.a / Samples) : Vec4(0);
        Vertex::Bytes bytes(glm::clamp(color, 0.0f, 1.0f) * 255.0f + 0.5f);
        return {bytes.r, bytes.g, bytes.b, bytes.a};
    }

    int _size;
    std::vector<Vec4> _colors;
    std::vector<float> _depths;
};

Mat4 FittingCanvas(const Geometry& geometry, int canvasSize) {
    Mat4 toView = glm::mat4_cast(glm::inverse(FromEuler(ViewDegrees)));
    Extent seen;
    for (const Vertex& vertex : geometry.vertices) {
        seen.Add(Transformed(toView, vertex.position));
    }
    // The larger of width and height decides the scale: a view 2 wide and 1 high on a canvas of
    // 192 gets 92.16 samples per unit. The tiny minimum prevents a division by zero.
    float scale = canvasSize * FilledShare / std::max({seen.Size().x, seen.Size().y, 1e-6f});
    // Negating y suits the canvas, whose y runs down, and gives front faces the positive area that
    // Fill expects. Depth keeps its scale, and the shift moves all depths alike.
    Mat4 toCanvas = glm::scale(glm::translate(Mat4(1), Vec3(canvasSize / 2.0f)), Vec3(scale, -scale, 1));
    return glm::translate(toCanvas, -seen.Center()) * toView;
}

} // namespace

Bitmap DrawModelPicture(const std::string& model, int size, float turnDegrees) {
    const Mesh::Looks& looks = ModelLibrary::WholeMesh(model)->GetLooks();
    Mat4 turn = glm::mat4_cast(AngleAxis(turnDegrees, {0, 1, 0}));
    Geometry geometry;
    geometry.Append(looks.near, turn);
    // Glass goes last so that it blends over the solid parts.
    geometry.Append(looks.glass, turn);

    Mat4 toCanvas = FittingCanvas(geometry, size * SamplesAcross);
    const Lighting lighting;
    auto corner = [&](size_t index) -> Canvas::Corner {
        const Vertex& vertex = geometry.vertices[geometry.indices[index]];
        Vec3 paint(vertex.Rgba());
        // Glow moves the colour from lit towards plain paint; at 1 the light has no effect.
        Vec3 lit = glm::mix(lighting.Shine(paint, vertex.Normal()), paint, vertex.Glow());
        return {Transformed(toCanvas, vertex.position), Vec4(lit, 1) * vertex.Rgba().a};
    };

    Canvas canvas(size * SamplesAcross);
    for (size_t i = 0; i < geometry.indices.size(); i += 3) {
        canvas.Fill(corner(i), corner(i + 1), corner(i + 2));
    }
    return canvas.Shrunk();
}

} // namespace engine
