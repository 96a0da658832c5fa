/*
 * Keeps triangles in device buffers and draws them, once where their vertices lie or as many
 * instances. The attributes set up here and the shader text share their locations, 0 to 2 for a
 * vertex and 3 to 6 for an instance, so both must change together. Until the first upload the
 * index count is zero, and drawing does nothing.
 */
#include "engine/render/drawing/DeviceMesh.h"

namespace engine::drawing {
namespace {

constexpr const char* VertexInputs = R"(
layout(location = 0) in vec3 position;
layout(location = 1) in vec4 normalAndGlow;
layout(location = 2) in vec4 color;
)";

constexpr const char* InPlace = R"(
vec4 WorldPosition() { return vec4(position, 1.0); }
vec3 WorldNormal() { return normalAndGlow.xyz * 2.0 - 1.0; }
vec4 Tinted() { return color; }
)";

// A vector times this matrix is dotted with each of its three columns, so these hold the rows of
// the model matrix. The w of 1 lets the translation in, and the 0 keeps it out of normals.
constexpr const char* PerInstance = R"(
layout(location = 3) in mat3x4 rows;
layout(location = 6) in vec4 tint;
vec4 WorldPosition() { return vec4(vec4(position, 1.0) * rows, 1.0); }
vec3 WorldNormal() { return normalize(vec4(normalAndGlow.xyz * 2.0 - 1.0, 0.0) * rows); }
vec4 Tinted() { return color * tint; }
)";

} // namespace

Instance::Instance(const Mat4& matrix, Vec4 tint) : tint(tint) {
    Mat4 transposed = glm::transpose(matrix);
    rows = {transposed[0], transposed[1], transposed[2]};
}

std::string DeviceMesh::ShaderInputs(bool isInstanced) {
    return std::string(VertexInputs) + (isInstanced ? PerInstance : InPlace);
}

DeviceMesh::DeviceMesh(gl::Usage usage) : _vertices(usage), _indices(usage) {
    _array.SetVertices(_vertices, sizeof(Vertex),
                       {{0, 3, offsetof(Vertex, position)},
                        {1, 4, offsetof(Vertex, normalAndGlow), gl::Attribute::NormalizedBytes},
                        {2, 4, offsetof(Vertex, color), gl::Attribute::NormalizedBytes}});
    _array.SetIndices(_indices);
}

void DeviceMesh::Upload(const Geometry& geometry) {
    _vertices.Upload(geometry.vertices);
    _indices.Upload(geometry.indices);
    _indexCount = static_cast<int>(geometry.indices.size());
}

void DeviceMesh::UploadInstances(const std::vector<Instance>& instances) {
    // Made on the first call, so a mesh without instances lacks these attributes and keeps its
    // count of 1.
    if (!_instances) {
        constexpr size_t Row = sizeof(Vec4);
        _array.SetInstances(_instances.emplace(gl::Usage::Stream), sizeof(Instance),
                            {{3, 4, 0}, {4, 4, Row}, {5, 4, 2 * Row}, {6, 4, offsetof(Instance, tint)}});
    }
    _instances->Upload(instances);
    _instanceCount = static_cast<int>(instances.size());
}

void DeviceMesh::DrawRange(int firstIndex, int indexCount, RenderStats& stats) const {
    if (indexCount == 0) {
        return;
    }
    _array.DrawIndexed(firstIndex, indexCount, _instanceCount);
    // For example, 36 indices drawn for 12 instances count as 144 triangles.
    stats.CountDrawCall(indexCount / 3 * _instanceCount);
}

} // namespace engine::drawing
