/*
 * Moves playing voices along by the engine's clock and has the sound device, when there is one,
 * follow them. A player and the run's AudioService share each Voice: the player starts it or marks
 * it over, and the service advances it, gives it a channel and drops it. Positions move in the
 * Input phase, while channels are brought in line at the end of the frame. Because the device is
 * never asked how far a sound has got, IsPlaying needs no device.
 */
#include "engine/audio/AudioPlayer.h"

#include "engine/audio/SoundDevice.h"
#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/core/Time.h"

namespace engine {

/// One clip that is playing.
struct Voice {
    // Reads the player unless this is a one-shot, so a caller must first make sure that the player
    // still exists. Advance skips voices without one, and UpdateChannel returns early because they
    // are over.
    bool IsLooping() const { return !isOneShot && player->isLooping; }

    Weak<AudioPlayer> player;
    Ref<AudioClip> clip;
    float volumeScale = 1;
    bool isOneShot = false;
    bool isOver = false;
    // Set with the first channel. From then on a new channel, after a pause or a lost device,
    // begins at `position` and not at 0.
    bool hasSounded = false;
    float position = 0; ///< In seconds of the clip.
    SoundDevice::Channel channel = SoundDevice::NoChannel;
};

namespace {

// Keeps a voice moving forward when its pitch is 0 or negative, so that it still reaches its end.
// The device gets the same floor, so that sound and position keep step.
constexpr float LowestPitch = 0.01f;

/// Opening a device can take a while, and a new one may be lost at once.
constexpr float SecondsBetweenDevices = 5;

/// Keeps the time of every voice, and has the device follow when there is one.
class AudioService final : public EngineService {
public:
    // Takes the function and not a device, so that nothing is opened while there is one already. A
    // second call then answers true and keeps the first device, whichever kind it is.
    bool Open(std::unique_ptr<SoundDevice> (*open)()) {
        if (!_device) {
            _device = open();
        }
        return _device != nullptr;
    }

    SoundDevice* Device() const { return _device.get(); }

    Audio::Recording TakeRecording() {
        // The next recording starts at 0, so the start times of its sounds count from its own
        // first sample.
        _secondsHeard = 0;
        return {_device ? _device->TakeRecording() : std::vector<float>(), std::exchange(_heard, {})};
    }

    void Add(std::shared_ptr<Voice> voice) { _voices.push_back(std::move(voice)); }

    void SetPaused(bool isPaused) {
        _isPaused = isPaused;
        // This must come before the device pauses: it releases the channels, and the device then
        // gives them time to fade. On resuming, the voices get channels again at the positions
        // they have kept.
        UpdateChannels();
        if (_device) {
            _device->SetPaused(isPaused);
        }
    }

    void OnPhase(FramePhase phase) override {
        if (phase == FramePhase::Input && !_isPaused) {
            Advance(Time::UnscaledDeltaTime());
        } else if (phase == FramePhase::EndOfFrame) {
            // Replacing comes first, so that the voices can get channels on the new device within
            // the same frame.
            ReplaceLostDevice(Time::UnscaledDeltaTime());
            UpdateChannels();
            if (_device) {
                // Follows UpdateChannels, so that a recorder renders this frame with the gains and
                // sounds just set. It also runs during a pause, when nothing else moves.
                _device->Advance(Time::UnscaledDeltaTime());
                _secondsHeard += Time::UnscaledDeltaTime();
            }
        }
    }

    void OnShutdown() override {
        // Releases the channels while the voices that hold them are still listed.
        SetPaused(true);
        _voices.clear();
    }

private:
    /// Whatever is playing goes on from the device that is the present default one.
    void ReplaceLostDevice(float seconds) {
        // Stops at exactly 0, which the comparison below relies on. The first loss is answered at
        // once, and after that attempts are at least 5 seconds apart.
        _secondsToNextDevice = std::max(_secondsToNextDevice - seconds, 0.0f);
        if (_device && _device->IsLost()) {
            for (const std::shared_ptr<Voice>& voice : _voices) {
                // The channel numbers belong to the device that is about to close. Without one, a
                // voice that has sounded is prepared anew at its position.
                voice->channel = SoundDevice::NoChannel;
            }
            _device.reset();
            _isDeviceLost = true;
        }
        if (_isDeviceLost && _secondsToNextDevice == 0) {
            _secondsToNextDevice = SecondsBetweenDevices;
            // After a failure the flag stays set and the next attempt follows in 5 seconds. A run
            // whose first opening failed never sets it, so no attempts are made there.
            _isDeviceLost = !Open(&SoundDevice::Open);
        }
    }

    void Advance(float seconds) {
        for (const std::shared_ptr<Voice>& voice : _voices) {
            if (!voice->player) {
                continue;
            }
            voice->position += seconds * std::max(voice->player->pitch, LowestPitch);
            // Music that could loop also ends on its last step, so that the next track follows without a hole.
            if (voice->IsLooping()) {
                voice->position = Repeat(voice->position, voice->clip->LoopLength());
            } else if (voice->position >= voice->clip->LoopLength()) {
                voice->isOver = true;
            }
        }
    }

    void UpdateChannels() {
        for (const std::shared_ptr<Voice>& voice : _voices) {
            // A voice whose player is gone ends here, before UpdateChannel could reach through the
            // empty reference.
            voice->isOver = voice->isOver || !voice->player;
            if (_device) {
                UpdateChannel(*voice);
            }
        }
        // Erased only after UpdateChannel has released the channels of the voices that are over,
        // or those would play on with nobody to stop them.
        std::erase_if(_voices, [](const std::shared_ptr<Voice>& voice) { return voice->isOver; });
    }

    void UpdateChannel(Voice& voice) {
        if (voice.isOver || _isPaused) {
            if (voice.channel != SoundDevice::NoChannel) {
                _device->Release(std::exchange(voice.channel, SoundDevice::NoChannel));
            }
            return;
        }
        bool isNew = false;
        // Must be read before Prepare fills in the channel and `hasSounded` changes.
        const bool isResumed = voice.channel == SoundDevice::NoChannel && voice.hasSounded;
        if (voice.channel == SoundDevice::NoChannel) {
            // A clip is synthesised when it is first played, and begins once that is done.
            voice.channel = _device->Prepare(voice.clip->GetScore(), voice.hasSounded ? voice.position : 0);
            // True just once, for the first channel. The position has moved on while the clip was
            // being synthesised: after a wait of 2 seconds it would stand near 2, although nothing
            // has been heard yet.
            if (voice.channel != SoundDevice::NoChannel && !std::exchange(voice.hasSounded, true)) {
                voice.position = 0;
                isNew = true;
            }
        }
        if (voice.channel != SoundDevice::NoChannel) {
            const AudioPlayer& player = *voice.player;
            const float gain = player.volume * voice.volumeScale * (player.mixer ? player.mixer->Gain() : 1);
            // One that goes on in the middle of a wave is faded in from the next frame on.
            _device->Adjust(voice.channel, isResumed ? 0 : gain, std::max(player.pitch, LowestPitch),
                            voice.IsLooping());
            if (isNew && _device->IsRecorder()) {
                _heard.Add({voice.clip->Name(), _secondsHeard, gain, voice.IsLooping()});
            }
        }
    }

    std::unique_ptr<SoundDevice> _device;
    std::vector<std::shared_ptr<Voice>> _voices;
    bool _isPaused = false;
    bool _isDeviceLost = false;
    float _secondsToNextDevice = 0;

    // For the recorder.
    List<Audio::Sound> _heard;
    double _secondsHeard = 0;
};

} // namespace

DESCRIBE(AudioMixer) {
    FIELDS(volumeDecibels);
    type.LoadWith([](const std::string&) -> Ref<Object> { return New<AudioMixer>(); });
}

float AudioMixer::Gain() const {
    // Every 20 decibels are a factor of ten: 0 gives 1, -20 gives 0.1 and -6 gives about 0.5.
    return std::pow(10.0f, volumeDecibels / 20);
}

DESCRIBE(AudioPlayer) {
    OPTIONAL_FIELDS(clip);
    FIELDS(mixer, volume, pitch, isLooping, playsOnEnable);
    METHODS(Play, Stop);
}

// One-shots play on. The old voice is only marked here, and the service releases its channel at
// the next update. Without a clip this just ends what was playing.
void AudioPlayer::Play() {
    for (const std::shared_ptr<Voice>& voice : _voices) {
        voice->isOver = voice->isOver || !voice->isOneShot;
    }
    StartVoice(clip, 1, false);
}

void AudioPlayer::PlayOneShot(const Ref<AudioClip>& oneShot, float volumeScale) {
    StartVoice(oneShot, volumeScale, true);
}

void AudioPlayer::Stop() {
    for (const std::shared_ptr<Voice>& voice : _voices) {
        voice->isOver = true;
    }
}

bool AudioPlayer::IsPlaying() const {
    return _voices.Any([](const std::shared_ptr<Voice>& voice) { return !voice->isOver; });
}

void AudioPlayer::OnEnable() {
    if (playsOnEnable) {
        Play();
    }
}

void AudioPlayer::OnDisable() {
    Stop();
}

void AudioPlayer::StartVoice(const Ref<AudioClip>& sound, float volumeScale, bool isOneShot) {
    // The service drops finished voices from its own list only, so the player clears its list
    // whenever it is about to start another.
    _voices.RemoveAll([](const std::shared_ptr<Voice>& voice) { return voice->isOver; });
    if (sound && IsComponentEnabled() && GetNode().IsActiveInHierarchy()) {
        PerRun<AudioService>().Add(_voices.Add(std::make_shared<Voice>(Voice{this, sound, volumeScale, isOneShot})));
    }
}

bool Audio::OpenDevice() {
    const bool isOpen = PerRun<AudioService>().Open(&SoundDevice::Open);
    if (!isOpen) {
        Log::Info("There is no sound device, so the game is silent");
    }
    return isOpen;
}

bool Audio::OpenRecorder() {
    return PerRun<AudioService>().Open(&SoundDevice::OpenRecorder);
}

Audio::Recording Audio::TakeRecording() {
    return PerRun<AudioService>().TakeRecording();
}

void Audio::MakeReady(const AudioClip& clip) {
    if (SoundDevice* device = PerRun<AudioService>().Device()) {
        device->Ready(clip.GetScore());
    }
}

void Audio::SetPaused(bool isPaused) {
    PerRun<AudioService>().SetPaused(isPaused);
}

} // namespace engine
