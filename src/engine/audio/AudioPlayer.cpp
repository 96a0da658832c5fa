#include "engine/audio/AudioPlayer.h"

#include "engine/audio/SoundDevice.h"
#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/core/Time.h"

namespace engine {

/// One clip that is playing.
struct Voice {
    bool IsLooping() const { return !isOneShot && player->isLooping; }

    Weak<AudioPlayer> player;
    Ref<AudioClip> clip;
    float volumeScale = 1;
    bool isOneShot = false;
    bool isOver = false;
    bool hasSounded = false;
    float position = 0; ///< In seconds of the clip.
    SoundDevice::Channel channel = SoundDevice::NoChannel;
};

namespace {

constexpr float LowestPitch = 0.01f;

/// Keeps the time of every voice, and has the device follow when there is one.
class AudioService final : public EngineService {
public:
    bool OpenDevice() {
        if (!_device) {
            _device = SoundDevice::Open();
        }
        return _device != nullptr;
    }

    void Add(std::shared_ptr<Voice> voice) { _voices.push_back(std::move(voice)); }

    void SetPaused(bool isPaused) {
        _isPaused = isPaused;
        UpdateChannels();
        if (_device) {
            _device->SetPaused(isPaused);
        }
    }

    void OnPhase(FramePhase phase) override {
        if (phase == FramePhase::Input && !_isPaused) {
            Advance(Time::UnscaledDeltaTime());
        } else if (phase == FramePhase::EndOfFrame) {
            UpdateChannels();
        }
    }

    void OnShutdown() override {
        SetPaused(true);
        _voices.clear();
    }

private:
    void Advance(float seconds) {
        for (const std::shared_ptr<Voice>& voice : _voices) {
            if (!voice->player) {
                continue;
            }
            voice->position += seconds * std::max(voice->player->pitch, LowestPitch);
            if (voice->IsLooping()) {
                voice->position = Repeat(voice->position, voice->clip->Length());
            } else if (voice->position >= voice->clip->Length()) {
                voice->isOver = true;
            }
        }
    }

    void UpdateChannels() {
        for (const std::shared_ptr<Voice>& voice : _voices) {
            voice->isOver = voice->isOver || !voice->player;
            if (_device) {
                UpdateChannel(*voice);
            }
        }
        std::erase_if(_voices, [](const std::shared_ptr<Voice>& voice) { return voice->isOver; });
    }

    void UpdateChannel(Voice& voice) {
        if (voice.isOver || _isPaused) {
            if (voice.channel != SoundDevice::NoChannel) {
                _device->Release(std::exchange(voice.channel, SoundDevice::NoChannel));
            }
            return;
        }
        if (voice.channel == SoundDevice::NoChannel) {
            // A clip is synthesised when it is first played, and begins once that is done.
            voice.channel = _device->Prepare(voice.clip->GetScore(), voice.hasSounded ? voice.position : 0);
            if (voice.channel != SoundDevice::NoChannel && !std::exchange(voice.hasSounded, true)) {
                voice.position = 0;
            }
        }
        if (voice.channel != SoundDevice::NoChannel) {
            const AudioPlayer& player = *voice.player;
            const float gain = player.volume * voice.volumeScale * (player.mixer ? player.mixer->Gain() : 1);
            _device->Adjust(voice.channel, gain, std::max(player.pitch, LowestPitch), voice.IsLooping());
        }
    }

    std::unique_ptr<SoundDevice> _device;
    std::vector<std::shared_ptr<Voice>> _voices;
    bool _isPaused = false;
};

} // namespace

DESCRIBE(AudioMixer) {
    FIELDS(volumeDecibels);
    type.LoadWith([](const std::string&) -> Ref<Object> { return New<AudioMixer>(); });
}

float AudioMixer::Gain() const {
    return std::pow(10.0f, volumeDecibels / 20);
}

DESCRIBE(AudioPlayer) {
    OPTIONAL_FIELDS(clip);
    FIELDS(mixer, volume, pitch, isLooping, playsOnEnable);
    METHODS(Play, Stop);
}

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
    _voices.RemoveAll([](const std::shared_ptr<Voice>& voice) { return voice->isOver; });
    if (sound && IsComponentEnabled() && GetNode().IsActiveInHierarchy()) {
        PerRun<AudioService>().Add(_voices.Add(std::make_shared<Voice>(Voice{this, sound, volumeScale, isOneShot})));
    }
}

bool Audio::OpenDevice() {
    const bool isOpen = PerRun<AudioService>().OpenDevice();
    if (!isOpen) {
        Log::Info("There is no sound device, so the game is silent");
    }
    return isOpen;
}

void Audio::SetPaused(bool isPaused) {
    PerRun<AudioService>().SetPaused(isPaused);
}

} // namespace engine
