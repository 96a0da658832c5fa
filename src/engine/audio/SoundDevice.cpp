/*
 * Plays scores through OpenAL, on the loudspeakers or into memory. A score goes through Ready,
 * which has it synthesised, BufferOf, which uploads it once, and Prepare, which puts it on a
 * source that the first Adjust starts. Release only mutes a source, and Advance deletes it when
 * its fade is over. The class stores no device or context but asks OpenAL for the current one, so
 * a second open device would take over the calls meant for the first.
 */
#include "engine/audio/SoundDevice.h"

#include "engine/audio/Score.h"
#include "engine/core/Engine.h"

#define AL_ALEXT_PROTOTYPES
#include <AL/al.h>
#include <AL/alc.h>
#include <AL/alext.h>

#include <array>
#include <cstdlib>
#include <fstream>
#include <thread>

namespace engine {
namespace {

/// Anything shorter is synthesised on the spot, so that it is not late.
constexpr float BackgroundFromSeconds = 3;

/// Longer than any device takes to notice a new gain and to mix its way to it.
constexpr float FadeSeconds = 0.1f;

constexpr size_t Ears = 2;

/// Whether a file of the player's own says where sounds may go. OpenAL would take ours over it.
bool HasPlayerDecidedOnMoves() {
    const auto folder = [](const char* variable) {
        // A variable that is not set gives null, from which no string may be made.
        const char* path = std::getenv(variable);
        return std::string(path ? path : "");
    };
    for (const std::string& path :
         {std::string("/etc/openal/alsoft.conf"), folder("HOME") + "/.alsoftrc",
          folder("HOME") + "/.config/alsoft.conf", folder("XDG_CONFIG_HOME") + "/alsoft.conf"}) {
        std::ifstream file(path);
        // Skipping white space first lets an indented setting count, while one behind a comment
        // sign does not match. A file that cannot be opened has no lines.
        for (std::string line; std::getline(file >> std::ws, line);) {
            if (line.starts_with("allow-moves")) {
                return true;
            }
        }
    }
    return false;
}

/// The sound is to follow the player to his headphones.
void AllowMoves() {
    if (!HasPlayerDecidedOnMoves()) {
        const std::string settings = Engine::Current().Options().contentFolder + "/settings/app/alsoft.conf";
        // A value that is already set stays. It has to be in place before the device is opened, so
        // Open calls this first.
        setenv("ALSOFT_CONF", settings.c_str(), /*replace=*/0);
    }
}

// Takes over the device: without a context it is closed again, so a failure leaves nothing open.
bool UseDevice(ALCdevice* device, const ALCint* attributes) {
    ALCcontext* context = device ? alcCreateContext(device, attributes) : nullptr;
    if (context) {
        alcMakeContextCurrent(context);
    } else if (device) {
        alcCloseDevice(device);
    }
    return context != nullptr;
}

} // namespace

std::unique_ptr<SoundDevice> SoundDevice::Open() {
    AllowMoves();
    const bool isOpen = UseDevice(alcOpenDevice(nullptr), nullptr);
    return std::unique_ptr<SoundDevice>(isOpen ? new SoundDevice(false) : nullptr);
}

std::unique_ptr<SoundDevice> SoundDevice::OpenRecorder() {
    // Pairs of name and value, ended by 0. Samples are floats, so those beyond 1 survive.
    constexpr std::array Format{ALC_FORMAT_CHANNELS_SOFT,
                                ALC_STEREO_SOFT,
                                ALC_FORMAT_TYPE_SOFT,
                                ALC_FLOAT_SOFT,
                                ALC_FREQUENCY,
                                ALCint(Score::SamplesPerSecond),
                                0};
    const bool isOpen = UseDevice(alcLoopbackOpenDeviceSOFT(nullptr), Format.data());
    return std::unique_ptr<SoundDevice>(isOpen ? new SoundDevice(true) : nullptr);
}

SoundDevice::~SoundDevice() {
    // Futures still in the map are destroyed after this body. One from a background synthesis
    // waits for its thread, so closing can take that long.
    for (const auto& [score, recording] : _recordings) {
        alDeleteBuffers(1, &recording.buffer);
    }
    // The device is looked up while the context is still current. A context must be let go before
    // it is destroyed, and the device can close only after that.
    ALCcontext* context = alcGetCurrentContext();
    ALCdevice* device = alcGetContextsDevice(context);
    alcMakeContextCurrent(nullptr);
    alcDestroyContext(context);
    alcCloseDevice(device);
}

bool SoundDevice::IsLost() const {
    // Stays true if the query writes nothing, so a device that cannot tell counts as connected.
    ALCint isConnected = ALC_TRUE;
    alcGetIntegerv(alcGetContextsDevice(alcGetCurrentContext()), ALC_CONNECTED, 1, &isConnected);
    return isConnected == ALC_FALSE;
}

void SoundDevice::Ready(const std::shared_ptr<const Score>& score) {
    Recording& recording = _recordings[score];
    // Makes repeated calls harmless: a score is left alone when it has its buffer or its synthesis
    // has been ordered.
    if (recording.buffer == AL_NONE && !recording.samples.valid()) {
        // A deferred synthesis runs inside `get()`, on the thread that asks for the samples. From
        // 3 seconds on it gets its own thread.
        const auto where = score->length < BackgroundFromSeconds ? std::launch::deferred : std::launch::async;
        // The copied pointer keeps the score alive until the synthesis is done.
        recording.samples = std::async(where, [score] { return score->Synthesise(); });
    }
}

SoundDevice::Channel SoundDevice::Prepare(const std::shared_ptr<const Score>& score, float fromSeconds) {
    const ALuint buffer = BufferOf(score);
    Channel channel = NoChannel;
    // Without a buffer or a free source the result is NoChannel, and AudioService asks again at
    // the end of the next frame.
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
    // Only a source that has never played is started. One that has reached its end stays stopped,
    // even though Adjust is called each frame.
    if (state == AL_INITIAL) {
        alSourcePlay(channel);
    }
}

void SoundDevice::Release(Channel channel) {
    // The source lives on until Advance deletes it, but the caller must not use the channel again.
    alSourcef(channel, AL_GAIN, 0);
    _fading.push_back({channel, FadeSeconds});
}

void SoundDevice::Advance(float seconds) {
    std::erase_if(_fading, [seconds](FadingChannel& fading) {
        fading.secondsLeft -= seconds;
        if (fading.secondsLeft <= 0) {
            alDeleteSources(1, &fading.channel);
        }
        return fading.secondsLeft <= 0;
    });
    if (_isRecorder) {
        _secondsToHear += seconds;
        // Whole samples only, with the rest carried over. A frame of 1/60 second is 533.33
        // samples, so it renders 533, and about every third frame 534.
        const auto count = static_cast<size_t>(_secondsToHear * Score::SamplesPerSecond);
        _secondsToHear -= static_cast<double>(count) / Score::SamplesPerSecond;
        _heard.resize(_heard.size() + count * Ears);
        alcRenderSamplesSOFT(alcGetContextsDevice(alcGetCurrentContext()), &*(_heard.end() - count * Ears),
                             static_cast<ALCsizei>(count));
    }
}

std::vector<float> SoundDevice::TakeRecording() {
    return std::exchange(_heard, {});
}

void SoundDevice::SetPaused(bool isPaused) {
    if (_isRecorder) {
        return;
    }
    if (isPaused && !_fading.empty()) {
        // A paused device mixes no further, so the fade has to be over before that.
        std::this_thread::sleep_for(std::chrono::duration<float>(FadeSeconds));
    }
    ALCdevice* device = alcGetContextsDevice(alcGetCurrentContext());
    const char* name = isPaused ? "alcDevicePauseSOFT" : "alcDeviceResumeSOFT";
    // An extension, looked up while running. Where it is absent, the device simply runs on.
    if (const auto set = reinterpret_cast<LPALCDEVICEPAUSESOFT>(alcGetProcAddress(device, name))) {
        set(device);
    }
}

unsigned SoundDevice::BufferOf(const std::shared_ptr<const Score>& score) {
    // Afterwards there is either a buffer or a valid future, which the steps below rely on.
    Ready(score);
    Recording& recording = _recordings[score];
    if (recording.buffer != AL_NONE) {
        return recording.buffer;
    }
    // A deferred synthesis reports `deferred` and not `timeout`, so it passes and runs in `get()`.
    // A recorder skips the test and waits there.
    if (!_isRecorder && recording.samples.wait_for(std::chrono::seconds(0)) == std::future_status::timeout) {
        return AL_NONE;
    }
    const std::vector<int16_t> samples = recording.samples.get();
    alGenBuffers(1, &recording.buffer);
    // OpenAL copies the samples, so the vector may go. The buffer number keeps Ready from ordering
    // the synthesis again, now that `get()` has emptied the future.
    alBufferData(recording.buffer, AL_FORMAT_MONO16, samples.data(),
                 static_cast<ALsizei>(samples.size() * sizeof(int16_t)), Score::SamplesPerSecond);
    if (score->loopLength > 0) {
        // Counted in samples: a loop of 8 seconds ends at 256,000. They must be set before a
        // source uses the buffer.
        const std::array<ALint, 2> loop{0, static_cast<ALint>(score->LoopSamples())};
        alBufferiv(recording.buffer, AL_LOOP_POINTS_SOFT, loop.data());
    }
    return recording.buffer;
}

} // namespace engine
