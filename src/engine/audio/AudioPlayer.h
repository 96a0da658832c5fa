#pragma once

#include "engine/audio/AudioClip.h"
#include "engine/scene/Component.h"

namespace engine {

struct Voice;

/// The volume that a group of players shares. Content names one freely, as in `mixer="Music"`.
class AudioMixer : public virtual Object {
public:
    static void Describe(Type<AudioMixer>& type);

    /// The factor on the sound's amplitude.
    float Gain() const;

    float volumeDecibels = 0;
};

/// Plays clips. Whether it is playing goes by the engine's real-time clock, so it is the same with no sound device.
/// It falls silent when it is disabled, and plays nothing until it is enabled again.
class AudioPlayer : public Component {
public:
    static void Describe(Type<AudioPlayer>& type);

    /// Starts `clip` from its beginning, in place of what `Play` started before.
    void Play();

    /// Plays a clip once, over whatever else is playing.
    void PlayOneShot(const Ref<AudioClip>& oneShot, float volumeScale = 1);
    void Stop();
    bool IsPlaying() const;

    Ref<AudioClip> clip;
    Ref<AudioMixer> mixer; ///< Content must name one, or the player could not switch the sound off.
    float volume = 1;
    float pitch = 1; ///< Also its speed.
    bool isLooping = false;
    bool playsOnEnable = false;

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    void StartVoice(const Ref<AudioClip>& sound, float volumeScale, bool isOneShot);

    List<std::shared_ptr<Voice>> _voices;
};

/// The run's sound as a whole.
class Audio {
public:
    struct Sound {
        std::string clip;
        double start = 0; ///< In seconds of the recording.
        float gain = 1;
        bool isLooping = false;
    };

    struct Recording {
        std::vector<float> samples; ///< At `Score::SamplesPerSecond`, left and right in turn. Beyond 1 they clip.
        List<Sound> sounds;
    };

    /// Until this is called, and when it answers false, the run is silent.
    static bool OpenDevice();

    /// Instead of a device: the run is heard through `TakeRecording`, in step with the engine's clock.
    static bool OpenRecorder();

    /// What has been heard since the last call.
    static Recording TakeRecording();

    /// A long clip takes a while to synthesise. One that is made ready before it is due begins on time.
    static void MakeReady(const AudioClip& clip);

    /// Holds every sound where it is, as while the app is in the background.
    static void SetPaused(bool isPaused);
};

} // namespace engine
