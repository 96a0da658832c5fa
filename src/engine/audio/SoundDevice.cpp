#include "engine/audio/SoundDevice.h"

#include "engine/audio/Score.h"

#include <AL/al.h>
#include <AL/alc.h>
#include <AL/alext.h>

namespace engine {
namespace {

/// Anything shorter is synthesised on the spot, so that it is not late.
constexpr float BackgroundFromSeconds = 3;

} // namespace

std::unique_ptr<SoundDevice> SoundDevice::Open() {
    ALCdevice* device = alcOpenDevice(nullptr);
    if (!device) {
        return nullptr;
    }
    ALCcontext* context = alcCreateContext(device, nullptr);
    if (!context) {
        alcCloseDevice(device);
        return nullptr;
    }
    alcMakeContextCurrent(context);
    return std::unique_ptr<SoundDevice>(new SoundDevice());
}

SoundDevice::~SoundDevice() {
    for (const auto& [score, recording] : _recordings) {
        alDeleteBuffers(1, &recording.buffer);
    }
    ALCcontext* context = alcGetCurrentContext();
    ALCdevice* device = alcGetContextsDevice(context);
    alcMakeContextCurrent(nullptr);
    alcDestroyContext(context);
    alcCloseDevice(device);
}

SoundDevice::Channel SoundDevice::Prepare(const std::shared_ptr<const Score>& score, float fromSeconds) {
    const ALuint buffer = BufferOf(score);
    Channel channel = NoChannel;
    if (buffer != AL_NONE) {
        alGenSources(1, &channel);
    }
    if (channel != NoChannel) {
        alSourcei(channel, AL_BUFFER, static_cast<ALint>(buffer));
        alSourcef(channel, AL_SEC_OFFSET, fromSeconds);
    }
    return channel;
}

void SoundDevice::Adjust(Channel channel, float gain, float pitch, bool isLooping) {
    alSourcef(channel, AL_GAIN, gain);
    alSourcef(channel, AL_PITCH, pitch);
    alSourcei(channel, AL_LOOPING, isLooping);
    ALint state = AL_NONE;
    alGetSourcei(channel, AL_SOURCE_STATE, &state);
    if (state == AL_INITIAL) {
        alSourcePlay(channel);
    }
}

void SoundDevice::Release(Channel channel) {
    alDeleteSources(1, &channel);
}

void SoundDevice::SetPaused(bool isPaused) {
    ALCdevice* device = alcGetContextsDevice(alcGetCurrentContext());
    const char* name = isPaused ? "alcDevicePauseSOFT" : "alcDeviceResumeSOFT";
    if (const auto set = reinterpret_cast<LPALCDEVICEPAUSESOFT>(alcGetProcAddress(device, name))) {
        set(device);
    }
}

unsigned SoundDevice::BufferOf(const std::shared_ptr<const Score>& score) {
    Recording& recording = _recordings[score];
    if (recording.buffer != AL_NONE) {
        return recording.buffer;
    }
    if (!recording.samples.valid()) {
        const auto where = score->length < BackgroundFromSeconds ? std::launch::deferred : std::launch::async;
        recording.samples = std::async(where, [score] { return score->Synthesise(); });
    }
    if (recording.samples.wait_for(std::chrono::seconds(0)) == std::future_status::timeout) {
        return AL_NONE;
    }
    const std::vector<int16_t> samples = recording.samples.get();
    alGenBuffers(1, &recording.buffer);
    alBufferData(recording.buffer, AL_FORMAT_MONO16, samples.data(),
                 static_cast<ALsizei>(samples.size() * sizeof(int16_t)), Score::SamplesPerSecond);
    return recording.buffer;
}

} // namespace engine
