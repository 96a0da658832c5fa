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

    SoundDevice(const SoundDevice&) = delete;
    ~SoundDevice();

    /// Readies a channel, which sounds from its first `Adjust` on. There is none while all are busy, and while a long
    /// score is still being synthesised in the background.
    Channel Prepare(const std::shared_ptr<const Score>& score, float fromSeconds);
    void Adjust(Channel channel, float gain, float pitch, bool isLooping);
    void Release(Channel channel);

    /// A paused device costs the processor nothing. Its channels have been released.
    void SetPaused(bool isPaused);

private:
    struct Recording {
        std::future<std::vector<int16_t>> samples;
        unsigned buffer = 0;
    };

    SoundDevice() = default;

    unsigned BufferOf(const std::shared_ptr<const Score>& score);

    std::map<std::shared_ptr<const Score>, Recording> _recordings;
};

} // namespace engine
