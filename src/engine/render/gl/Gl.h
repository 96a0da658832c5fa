#pragma once

#include "engine/render/Bitmap.h"

#include <glm/mat4x4.hpp>

#include <initializer_list>
#include <span>
#include <string_view>
#include <utility>

/// Owners of OpenGL ES objects. All of them need a current context; none can be copied.
namespace engine::gl {

/// The name of a GL object, released with its owner.
class Handle {
public:
    using Release = void (*)(unsigned name);

    Handle() = default;
    Handle(unsigned name, Release release) : _name(name), _release(release) {}
    Handle(Handle&& other) noexcept : _name(std::exchange(other._name, 0)), _release(other._release) {}
    Handle& operator=(Handle&& other) noexcept;
    ~Handle();

    unsigned Name() const { return _name; }

private:
    unsigned _name = 0;
    Release _release = nullptr;
};

/// A linked program. The sources leave out the version and precision lines; a compile error throws with the log.
class Shader {
public:
    Shader(std::string_view vertexSource, std::string_view fragmentSource);

    void Use() const;

    /// Set a uniform of the shader in use.
    void Set(const char* uniform, int value) const;
    void Set(const char* uniform, float value) const;
    void Set(const char* uniform, const glm::vec2& value) const;
    void Set(const char* uniform, const glm::vec3& value) const;
    void Set(const char* uniform, const glm::vec4& value) const;
    void Set(const char* uniform, const glm::mat4& value) const;

private:
    Handle _program;
};

enum class PixelFormat { Rgba, Red };

/// A two-dimensional texture, filtered linearly and clamped at its edges. The first row of pixels lies at v = 0.
class Texture {
public:
    Texture(int width, int height, PixelFormat format = PixelFormat::Rgba, const void* pixels = nullptr);

    /// Replaces a rectangle with tightly packed pixels.
    void Update(int x, int y, int width, int height, const void* pixels);
    void SetRepeats(bool repeats);

    void Bind(int unit = 0) const;

    int Width() const { return _width; }
    int Height() const { return _height; }
    unsigned Name() const { return _texture.Name(); }

private:
    Handle _texture;
    int _width;
    int _height;
    PixelFormat _format;
};

enum class Usage { Static, Stream };

/// Vertices, instances or indices on the device.
class Buffer {
public:
    explicit Buffer(Usage usage = Usage::Static);

    /// Replaces the whole content with that of a vector, an array or a span.
    template <class Items>
    void Upload(const Items& items) {
        UploadBytes(std::as_bytes(std::span(items)));
    }

    unsigned Name() const { return _buffer.Name(); }

private:
    void UploadBytes(std::span<const std::byte> bytes);

    Handle _buffer;
    Usage _usage;
};

/// One input of a vertex shader, and where it lies in a vertex.
struct Attribute {
    enum Kind { Floats, NormalizedBytes };

    int location;
    int count;
    size_t offset;
    Kind kind = Floats;
};

/// Buffers wired to a shader's inputs, ready to be drawn as triangles. Indices have 32 bits.
class VertexArray {
public:
    VertexArray();

    void SetVertices(const Buffer& buffer, size_t stride, std::initializer_list<Attribute> attributes);
    void SetInstances(const Buffer& buffer, size_t stride, std::initializer_list<Attribute> attributes);
    void SetIndices(const Buffer& buffer);

    void Draw(int firstVertex, int vertexCount) const;
    void DrawIndexed(int firstIndex, int indexCount, int instanceCount = 1) const;

private:
    void Wire(const Buffer& buffer, size_t stride, std::initializer_list<Attribute> attributes, int divisor);

    Handle _array;
};

/// Something to draw into. With several samples a pixel it must be resolved before its colours are read.
class Framebuffer {
public:
    Framebuffer(int width, int height, bool hasDepth = false, int samples = 1);

    /// Makes it the target, with the viewport over all of it.
    void Bind() const;

    /// Averages the samples into `Colors()`. Nothing else is kept, so the next picture begins with a clear.
    void Resolve() const;

    /// Makes the resolved picture the target, to draw over it with one sample a pixel.
    void BindResolved() const;

    /// The picture, with its bottom row at v = 0.
    const Texture& Colors() const { return _colors; }

    /// Reads the picture back, undoing the multiplication by alpha.
    Bitmap Read() const;

    /// Copies the picture to the window's own framebuffer.
    void CopyToWindow() const;

    int Width() const { return _colors.Width(); }
    int Height() const { return _colors.Height(); }
    int Samples() const { return _samples; }

private:
    Texture _colors;
    int _samples;
    Handle _resolved;
    Handle _multisampled;
    Handle _colorSamples;
    Handle _depth;
};

} // namespace engine::gl
