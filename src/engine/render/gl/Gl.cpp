/*
 * Wraps OpenGL ES 3 objects in owners that release their names when destroyed, and turns failed
 * compiling, linking or framebuffer setup into exceptions. Buffers receive bytes, a vertex array
 * records how a shader's inputs read them, and a draw call runs the program in use over them into
 * the bound framebuffer. A multisampled framebuffer must be resolved before its texture is
 * sampled, read back or copied to the window. Bindings belong to the whole context: methods here
 * bind what they need and leave it bound, so callers cannot count on an earlier binding.
 */
#include "engine/render/gl/Gl.h"

#include <GLES3/gl3.h>

#include <algorithm>
#include <stdexcept>
#include <string>

namespace engine::gl {
namespace {

constexpr std::string_view ShaderPreamble = "#version 300 es\nprecision highp float;\nprecision highp int;\n";
constexpr int LongestShaderLog = 2048;

// GL's delete functions take a count and an array, so the lambda adapts them to `Handle::Release`.
// It must capture nothing to become a plain function pointer, which is why `Delete` is a template
// argument.
template <auto Generate, auto Delete>
Handle Create() {
    GLuint name = 0;
    Generate(1, &name);
    return Handle(name, [](unsigned released) { Delete(1, &released); });
}

// Joining the preamble and the source also ends the text with a null, which a string view does not
// promise and the null length argument relies on. If this throws, the handle deletes the shader.
Handle Compile(GLenum kind, std::string_view source) {
    Handle shader(glCreateShader(kind), glDeleteShader);
    std::string text = std::string(ShaderPreamble).append(source);
    const char* characters = text.c_str();
    glShaderSource(shader.Name(), 1, &characters, nullptr);
    glCompileShader(shader.Name());

    GLint isCompiled = GL_FALSE;
    glGetShaderiv(shader.Name(), GL_COMPILE_STATUS, &isCompiled);
    if (!isCompiled) {
        char log[LongestShaderLog] = {};
        glGetShaderInfoLog(shader.Name(), sizeof log, nullptr, log);
        throw std::runtime_error(std::string("A shader does not compile: ") + log);
    }
    return shader;
}

GLenum LayoutOf(PixelFormat format) {
    return format == PixelFormat::Rgba ? GL_RGBA : GL_RED;
}

// Attaches to the framebuffer that is bound at the time, so the caller binds that first. The
// caller must also keep the returned handle, since destroying it deletes the storage.
Handle AttachRenderbuffer(GLenum attachment, GLenum format, int width, int height, int samples) {
    Handle buffer = Create<glGenRenderbuffers, glDeleteRenderbuffers>();
    glBindRenderbuffer(GL_RENDERBUFFER, buffer.Name());
    glRenderbufferStorageMultisample(GL_RENDERBUFFER, samples > 1 ? samples : 0, format, width, height);
    glFramebufferRenderbuffer(GL_FRAMEBUFFER, attachment, GL_RENDERBUFFER, buffer.Name());
    return buffer;
}

Handle CreateBoundFramebuffer() {
    Handle framebuffer = Create<glGenFramebuffers, glDeleteFramebuffers>();
    glBindFramebuffer(GL_FRAMEBUFFER, framebuffer.Name());
    return framebuffer;
}

void Blit(GLuint from, GLuint to, int width, int height) {
    glDisable(GL_SCISSOR_TEST);
    glBindFramebuffer(GL_READ_FRAMEBUFFER, from);
    glBindFramebuffer(GL_DRAW_FRAMEBUFFER, to);
    glBlitFramebuffer(0, 0, width, height, 0, 0, width, height, GL_COLOR_BUFFER_BIT, GL_NEAREST);
}

/// Spares chips that draw in tiles from storing what nobody will read.
void LetGo(GLenum target, GLenum attachment) {
    glInvalidateFramebuffer(target, 1, &attachment);
}

// An alpha of 0 would divide by zero and one of 255 changes nothing. Otherwise 64 at alpha 128
// becomes 64 * 255 / 128 = 127, and a channel larger than its alpha is capped at 255.
void DivideByAlpha(Bitmap::Pixel& pixel) {
    if (pixel.a == 0 || pixel.a == 255) {
        return;
    }
    for (std::uint8_t* channel : {&pixel.r, &pixel.g, &pixel.b}) {
        *channel = std::min(255, *channel * 255 / pixel.a);
    }
}

} // namespace

// Swapping hands the old name to `other`, whose destructor releases it. When a temporary is
// assigned, that happens at the end of the statement.
Handle& Handle::operator=(Handle&& other) noexcept {
    std::swap(_name, other._name);
    std::swap(_release, other._release);
    return *this;
}

Handle::~Handle() {
    // Zero marks a handle that is empty or was moved from; the empty one has no release function
    // to call.
    if (_name != 0) {
        _release(_name);
    }
}

// Both shader handles end with the constructor. GL merely marks an attached shader for deletion
// and keeps it until the program goes, so the linked program is unaffected.
Shader::Shader(std::string_view vertexSource, std::string_view fragmentSource)
    : _program(glCreateProgram(), glDeleteProgram) {
    Handle vertex = Compile(GL_VERTEX_SHADER, vertexSource);
    Handle fragment = Compile(GL_FRAGMENT_SHADER, fragmentSource);
    glAttachShader(_program.Name(), vertex.Name());
    glAttachShader(_program.Name(), fragment.Name());
    glLinkProgram(_program.Name());

    GLint isLinked = GL_FALSE;
    glGetProgramiv(_program.Name(), GL_LINK_STATUS, &isLinked);
    if (!isLinked) {
        char log[LongestShaderLog] = {};
        glGetProgramInfoLog(_program.Name(), sizeof log, nullptr, log);
        throw std::runtime_error(std::string("A shader does not link: ") + log);
    }
}

void Shader::Use() const {
    glUseProgram(_program.Name());
}

// The location comes from this program but glUniform writes to the one in use, so Use() must come
// first. A name the linked program does not have gives location -1, which GL ignores silently.
// This overload also serves samplers, whose value is the unit passed to Texture::Bind.
void Shader::Set(const char* uniform, int value) const {
    glUniform1i(glGetUniformLocation(_program.Name(), uniform), value);
}

void Shader::Set(const char* uniform, float value) const {
    glUniform1f(glGetUniformLocation(_program.Name(), uniform), value);
}

void Shader::Set(const char* uniform, const glm::vec2& value) const {
    glUniform2fv(glGetUniformLocation(_program.Name(), uniform), 1, &value.x);
}

void Shader::Set(const char* uniform, const glm::vec3& value) const {
    glUniform3fv(glGetUniformLocation(_program.Name(), uniform), 1, &value.x);
}

void Shader::Set(const char* uniform, const glm::vec4& value) const {
    glUniform4fv(glGetUniformLocation(_program.Name(), uniform), 1, &value.x);
}

// GLM stores matrices by column, as GL expects, so nothing is transposed.
void Shader::Set(const char* uniform, const glm::mat4& value) const {
    glUniformMatrix4fv(glGetUniformLocation(_program.Name(), uniform), 1, GL_FALSE, &value[0].x);
}

Texture::Texture(int width, int height, PixelFormat format, const void* pixels)
    : _texture(Create<glGenTextures, glDeleteTextures>()), _width(width), _height(height), _format(format) {
    Bind();
    // By default GL takes rows to be padded to 4 bytes. A Red texture 5 pixels wide has rows of 5
    // bytes, which would then be read 8 bytes apart.
    glPixelStorei(GL_UNPACK_ALIGNMENT, 1);
    GLint storage = format == PixelFormat::Rgba ? GL_RGBA8 : GL_R8;
    glTexImage2D(GL_TEXTURE_2D, 0, storage, width, height, 0, LayoutOf(format), GL_UNSIGNED_BYTE, pixels);
    // The default filter wants mipmaps, and with level 0 alone the texture would be incomplete and
    // sample as black.
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR);
    SetRepeats(false);
}

void Texture::Update(int x, int y, int width, int height, const void* pixels) {
    Bind();
    glPixelStorei(GL_UNPACK_ALIGNMENT, 1);
    glTexSubImage2D(GL_TEXTURE_2D, 0, x, y, width, height, LayoutOf(_format), GL_UNSIGNED_BYTE, pixels);
}

void Texture::SetRepeats(bool repeats) {
    Bind();
    GLint wrap = repeats ? GL_REPEAT : GL_CLAMP_TO_EDGE;
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, wrap);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, wrap);
}

// Leaves `unit` active. The constructor, Update() and SetRepeats() use the default unit 0 and so
// replace the texture bound there.
void Texture::Bind(int unit) const {
    glActiveTexture(GL_TEXTURE0 + unit);
    glBindTexture(GL_TEXTURE_2D, _texture.Name());
}

Buffer::Buffer(Usage usage) : _buffer(Create<glGenBuffers, glDeleteBuffers>()), _usage(usage) {}

void Buffer::UploadBytes(std::span<const std::byte> bytes) {
    // This binding point takes buffers of any kind and belongs to no vertex array.
    glBindBuffer(GL_COPY_WRITE_BUFFER, Name());
    GLenum hint = _usage == Usage::Static ? GL_STATIC_DRAW : GL_STREAM_DRAW;
    // Allocates new storage each time, so the size may differ from the last upload.
    glBufferData(GL_COPY_WRITE_BUFFER, static_cast<GLsizeiptr>(bytes.size()), bytes.data(), hint);
}

VertexArray::VertexArray() : _array(Create<glGenVertexArrays, glDeleteVertexArrays>()) {}

void VertexArray::SetVertices(const Buffer& buffer, size_t stride, std::initializer_list<Attribute> attributes) {
    // A divisor of 0 moves to the next element with each vertex, while the 1 in SetInstances()
    // moves on once per instance.
    Wire(buffer, stride, attributes, 0);
}

void VertexArray::SetInstances(const Buffer& buffer, size_t stride, std::initializer_list<Attribute> attributes) {
    Wire(buffer, stride, attributes, 1);
}

// The index buffer's binding is stored in the vertex array, so the array has to be bound first.
void VertexArray::SetIndices(const Buffer& buffer) {
    glBindVertexArray(_array.Name());
    glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, buffer.Name());
}

void VertexArray::Draw(int firstVertex, int vertexCount) const {
    glBindVertexArray(_array.Name());
    glDrawArrays(GL_TRIANGLES, firstVertex, vertexCount);
}

void VertexArray::DrawIndexed(int firstIndex, int indexCount, int instanceCount) const {
    glBindVertexArray(_array.Name());
    // With an index buffer bound, the pointer argument means an offset in bytes: first index 6
    // gives 24.
    auto* offset = reinterpret_cast<const void*>(firstIndex * sizeof(GLuint));
    glDrawElementsInstanced(GL_TRIANGLES, indexCount, GL_UNSIGNED_INT, offset, instanceCount);
}

void VertexArray::Wire(const Buffer& buffer, size_t stride, std::initializer_list<Attribute> attributes, int divisor) {
    glBindVertexArray(_array.Name());
    // glVertexAttribPointer records the buffer bound here, so vertices and instances can come from
    // different buffers in one array. Their locations must differ, or the later call replaces the
    // earlier one.
    glBindBuffer(GL_ARRAY_BUFFER, buffer.Name());
    for (const Attribute& attribute : attributes) {
        bool isBytes = attribute.kind == Attribute::NormalizedBytes;
        glEnableVertexAttribArray(attribute.location);
        // Bytes are normalized, so 255 reaches the shader as 1.0; floats pass through unchanged.
        glVertexAttribPointer(attribute.location, attribute.count, isBytes ? GL_UNSIGNED_BYTE : GL_FLOAT, isBytes,
                              static_cast<GLsizei>(stride), reinterpret_cast<const void*>(attribute.offset));
        glVertexAttribDivisor(attribute.location, divisor);
    }
}

// Each attachment goes to the framebuffer bound last, so the order matters. The texture joins
// `_resolved`; with several samples a second framebuffer is then bound and takes the colour
// samples. Depth thus lands in the one that is drawn into, with a matching sample count, as
// completeness requires.
Framebuffer::Framebuffer(int width, int height, bool hasDepth, int samples)
    : _colors(width, height), _samples(samples), _resolved(CreateBoundFramebuffer()) {
    glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, _colors.Name(), 0);
    if (samples > 1) {
        _multisampled = CreateBoundFramebuffer();
        _colorSamples = AttachRenderbuffer(GL_COLOR_ATTACHMENT0, GL_RGBA8, width, height, samples);
    }
    if (hasDepth) {
        _depth = AttachRenderbuffer(GL_DEPTH_ATTACHMENT, GL_DEPTH_COMPONENT24, width, height, samples);
    }
    if (glCheckFramebufferStatus(GL_FRAMEBUFFER) != GL_FRAMEBUFFER_COMPLETE) {
        throw std::runtime_error("Cannot draw at " + std::to_string(width) + " x " + std::to_string(height));
    }
}

void Framebuffer::Bind() const {
    glBindFramebuffer(GL_FRAMEBUFFER, _samples > 1 ? _multisampled.Name() : _resolved.Name());
    glViewport(0, 0, Width(), Height());
}

// Depth is dropped while the drawn framebuffer is still bound. The colour samples can go only
// after the copy, when Blit() has left their framebuffer bound for reading. With one sample the
// picture is in the texture already.
void Framebuffer::Resolve() const {
    Bind();
    LetGo(GL_FRAMEBUFFER, GL_DEPTH_ATTACHMENT);
    if (_samples > 1) {
        Blit(_multisampled.Name(), _resolved.Name(), Width(), Height());
        LetGo(GL_READ_FRAMEBUFFER, GL_COLOR_ATTACHMENT0);
    }
}

void Framebuffer::BindResolved() const {
    glBindFramebuffer(GL_FRAMEBUFFER, _resolved.Name());
    glViewport(0, 0, Width(), Height());
}

// Needs Resolve() first when there are several samples. GL delivers the bottom row first, hence
// the flip. Rows of four-byte pixels also fit GL's default packing alignment.
Bitmap Framebuffer::Read() const {
    Bitmap picture(Width(), Height());
    glBindFramebuffer(GL_READ_FRAMEBUFFER, _resolved.Name());
    glReadPixels(0, 0, Width(), Height(), GL_RGBA, GL_UNSIGNED_BYTE, picture.pixels.data());
    picture.FlipVertically();
    std::ranges::for_each(picture.pixels, DivideByAlpha);
    return picture;
}

void Framebuffer::CopyToWindow() const {
    // Framebuffer 0 is the window's. It stays bound for drawing afterwards.
    Blit(_resolved.Name(), 0, Width(), Height());
}

} // namespace engine::gl
