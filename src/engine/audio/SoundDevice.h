#pragma once

#include <future>
#include <map>
#include <memory>
#include <vector>

namespace engine {

struct Score;

/// The loudspeakers. A sound plays on a channel, of which there are only so many. One device is open at a time.
class SoundDevice {
public:
    using Channel = unsigned;
    static constexpr Channel NoChannel = 0;

    /// Empty when there is no device.
    static std::unique_ptr<SoundDevice> Open();

    /// One without loudspeakers, for `TakeRecording`. It waits for each sound to be synthesised.
    static std::unique_ptr<SoundDevice> OpenRecorder();

    SoundDevice(const SoundDevice&) = delete;
    ~SoundDevice();

    /// Headphones have been switched off, or a monitor with loudspeakers sleeps. It stays silent from then on.
    bool IsLost() const;

    /// Starts to synthesise a score, so that it can sound at once when it is due.
    void Ready(const std::shared_ptr<const Score>& score);

    /// Readies a channel, which sounds from its first `Adjust` on. There is none while all are busy, and while a long
    /// score is still being synthesised in the background.
    Channel Prepare(const std::shared_ptr<const Score>& score, float fromSeconds);

    /// A new gain is reached gradually, within one mix of some 20 ms, except at the start of a sound.
    void Adjust(Channel channel, float gain, float pitch, bool isLooping);

    /// The channel fades, since a wave that is cut off clicks, and is free a moment later.
    void Release(Channel channel);

    /// A paused device costs the processor nothing. Its channels have been released, and are given the time to fade.
    void SetPaused(bool isPaused);

    /// Once a frame.
    void Advance(float seconds);

    bool IsRecorder() const { return _isRecorder; }

    /// What has been heard since the last call, left and right in turn. Beyond 1 it would be clipped.
    std::vector<float> TakeRecording();

private:
    struct Recording {
        std::future<std::vector<int16_t>> samples;
        unsigned buffer = 0;
    };

    struct FadingChannel {
        Channel channel = NoChannel;
        float secondsLeft = 0;
    };

    explicit SoundDevice(bool isRecorder) : _isRecorder(isRecorder) {}

    unsigned BufferOf(const std::shared_ptr<const Score>& score);

    std::map<std::shared_ptr<const Score>, Recording> _recordings;
    std::vector<FadingChannel> _fading;
    bool _isRecorder = false;
    std::vector<float> _heard;
    double _secondsToHear = 0;
};

} // namespace engine
