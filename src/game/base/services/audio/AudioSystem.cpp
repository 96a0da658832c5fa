/*
 * Plays sounds and music from fixed pools of players, one pool for each category set up, and sets
 * volumes through each category's mixer. OnCreate builds the pools, indexes the clips by name and
 * draws the first song; Tick then starts the drawn song whenever no music player is playing. A
 * request to play looks for a player first and for the clip second, and touches the player only
 * once it has both. Volume requests have to pass the stored switches in SetVolume, while the
 * switches themselves go straight to ForceVolume.
 */
#include "game/base/services/audio/AudioSystem.h"

#include "engine/audio/AudioPlayer.h"
#include "engine/scene/Scene.h"
#include "engine/tween/Tweens.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "platform/device/Preferences.h"

namespace game {

namespace {

using platform::Preferences;

// The switches are stored under these names, so renaming one loses the player's choice and falls
// back to on.
constexpr const char* MusicSwitchKey = "IsMusicEnabled";
constexpr const char* SoundSwitchKey = "IsSfxEnabled";

/// What a volume of 0 becomes, since silence has no logarithm.
constexpr float QuietestLevel = 0.001f;
constexpr float DecibelsPerLogUnit = 20;

/// Volumes read back from decibels are this inexact.
constexpr float SilenceTolerance = 1e-6f;

// Uses the natural logarithm, which ToVolume undoes with std::exp, so the two must change
// together. A volume of 1 gives 0, and a volume of 0 gives 20 * ln(0.001), about -138.
float ToDecibels(float volume) {
    return DecibelsPerLogUnit * std::log(Lerp(QuietestLevel, 1, volume));
}

float ToVolume(float decibels) {
    return InverseLerp(QuietestLevel, 1, std::exp(decibels / DecibelsPerLogUnit));
}

bool IsPlaying(const Ref<AudioPlayer>& player) {
    return player && player->IsPlaying();
}

} // namespace

/// Binds the scene's audio system.
class DIAudioSystemInstaller : public SceneInstaller {
public:
    static void Describe(Type<DIAudioSystemInstaller>& type);

    void InstallBindings(Container& container) override { container.BindInstance(audioSystem); }

private:
    Ref<AudioSystem> audioSystem;
};

DESCRIBE(DIAudioSystemInstaller) {
    FIELDS(audioSystem);
}

DESCRIBE(AudioSystem::CategorySetupNode) {
    FIELDS(category, maxSimultaneousSounds, mixer);
}

DESCRIBE(AudioSystem::AudioLibraryNode) {
    FIELDS(category, clips);
}

DESCRIBE(AudioSystem) {
    // Lists the authored data only; the players, the clips by name, the island and the next song
    // are set at run time.
    FIELDS(categoriesSetup, audioLibrary, _islandSongs);
}

void AudioSystem::OnCreate() {
    for (const CategorySetupNode& setup : categoriesSetup) {
        CreatePlayers(setup);
    }
    for (const AudioLibraryNode& shelf : audioLibrary) {
        for (const Ref<AudioClip>& clip : shelf.clips) {
            _clips.Add(clip->Name(), clip);
        }
    }
    // Comes last because it looks the song up in _clips, which the loop above fills.
    DrawNextSong();
}

void AudioSystem::CreatePlayers(const CategorySetupNode& setup) {
    if (setup.category == eCategory::None) {
        Debug::LogError("Audio system does not support the 'None' category. It's used for error checking, don't setup "
                        "any sounds in that category");
        return;
    }
    const Ref<Node> group = Node::Create(EnumName(setup.category), GetNode());
    List<Ref<AudioPlayer>>& players = _audioPlayers.Add(setup.category, {});
    // A UI category with maxSimultaneousSounds = 3 gets the nodes UI_0, UI_1 and UI_2, and so at
    // most three sounds at a time.
    for (int index = 0; index < setup.maxSimultaneousSounds; ++index) {
        const Ref<Node> node = Node::Create(fmt::format("{}_{}", group->Name(), index), group);
        players.Add(node->AddComponent<AudioPlayer>())->mixer = setup.mixer;
    }
}

void AudioSystem::Tick(float deltaTime) {
    if (!_audioPlayers.At(eCategory::Music).Any(IsPlaying)) {
        PlayRandomMusic();
    }
}

void AudioSystem::SelectIsland(const std::string& islandId) {
    // Songs() depends on _islandId, so the old list has to be taken before the id changes. Going
    // from tracks A and B to B and C stops A and lets B play on.
    const List<std::string> earlierSongs = Songs();
    _islandId = islandId;
    for (const std::string& song : earlierSongs) {
        if (!Songs().Contains(song)) {
            Stop(song);
        }
    }
    if (!Songs().Contains(_nextSong)) {
        DrawNextSong();
    }
}

List<std::string> AudioSystem::Songs() const {
    return _islandSongs.GetOr(_islandId, {SONGS[0], SONGS[1], SONGS[2]});
}

bool AudioSystem::Play(const std::string& clipName, float pitch, ePlayMode mode, ePriority priority) {
    const eCategory category = CategoryOf(clipName);
    return category != eCategory::None && Play(clipName, category, pitch, mode, priority);
}

bool AudioSystem::Play(const std::string& clipName, eCategory category, float pitch, ePlayMode mode,
                       ePriority priority) {
    // With no player to be had, the clip is not looked up, so a busy category logs no missing
    // sound. An unknown clip returns before the player is changed, which leaves a sound that was
    // about to be replaced playing.
    const Ref<AudioPlayer> player = FindFreePlayer(category, priority);
    const Ref<AudioClip> clip = player ? FindClip(clipName, category) : nullptr;
    if (!clip) {
        return false;
    }
    // Players are reused, so looping and pitch are set each time or they would carry over from the
    // previous sound.
    player->isLooping = mode == ePlayMode::Loop;
    player->clip = clip;
    player->pitch = pitch;
    player->Play();
    return true;
}

bool AudioSystem::PlayRandomMusic(ePlayMode mode, ePriority priority) {
    if (_nextSong.empty()) {
        DrawNextSong();
    }
    const bool isPlaying = Play(_nextSong, eCategory::Music, 1, mode, priority);
    // The next song is drawn only after this one has started; on failure _nextSong stays, and the
    // next Tick tries it again.
    if (isPlaying) {
        DrawNextSong();
    }
    return isPlaying;
}

/// A track takes a while to synthesise, which happens while another one plays.
void AudioSystem::DrawNextSong() {
    // Leaves out the song drawn last, so a list of several does not repeat one at once: after B, a
    // list of A, B and C offers A and C. With a single track nothing is left, and Theme() gives
    // that track again.
    const List<std::string> others = Songs().Where([this](const std::string& song) { return song != _nextSong; });
    _nextSong = others.IsEmpty() ? Theme() : others[Random::Range(0, others.Count())];
    if (const Ref<AudioClip> clip = FindClip(_nextSong, eCategory::Music)) {
        Audio::MakeReady(*clip);
    }
}

// Looks only among the players of the clip's own category and stops the first match, so a clip
// sounding on two players takes two calls.
bool AudioSystem::Stop(const std::string& clipName) {
    const Ref<AudioPlayer> player =
        GetAudioPlayers(CategoryOf(clipName)).FindOrDefault([&](const Ref<AudioPlayer>& each) {
            return IsPlaying(each) && each->clip && each->clip->Name() == clipName;
        });
    if (player) {
        player->Stop();
    }
    return static_cast<bool>(player);
}

bool AudioSystem::Stop(eCategory category) {
    for (const Ref<AudioPlayer>& player : GetAudioPlayers(category).Where(IsPlaying)) {
        player->Stop();
    }
    // Tells whether the category has been set up, even when nothing in it was playing.
    return _audioPlayers.Contains(category);
}

void AudioSystem::StopAll() {
    for (const eCategory category : _audioPlayers.Keys()) {
        Stop(category);
    }
}

AudioSystem::eCategory AudioSystem::CategoryOf(const std::string& clipName) const {
    const Ref<AudioClip> clip = _clips.GetOr(clipName);
    // The first shelf that holds the clip decides, and a clip on no shelf counts as None, which
    // Play refuses.
    const int index = audioLibrary.FindIndex([&](const AudioLibraryNode& shelf) { return shelf.clips.Contains(clip); });
    return index >= 0 ? audioLibrary[index].category : eCategory::None;
}

Ref<AudioPlayer> AudioSystem::FindFreePlayer(eCategory category, ePriority priority) const {
    const List<Ref<AudioPlayer>>* players = _audioPlayers.Find(category);
    if (!players || players->IsEmpty()) {
        Debug::LogError("No audio players setup for audio category " + EnumName(category) + ". Check Audio System");
        return nullptr;
    }
    const Ref<AudioPlayer> idle =
        players->FindOrDefault([](const auto& player) { return player && !player->IsPlaying(); });
    // Reaching the random pick takes a High priority and a pool in which each player exists and is
    // busy. With three busy players, Low gets null and High gets one of indices 0 to 2.
    if (idle || priority == ePriority::Low || !players->All(IsPlaying)) {
        return idle;
    }
    return (*players)[Random::Range(0, players->Count())];
}

Ref<AudioClip> AudioSystem::FindClip(const std::string& clipName, eCategory category) const {
    // The category serves the message only, since clips are found by name across all shelves. An
    // empty name is not reported.
    if (!clipName.empty() && !_clips.Contains(clipName)) {
        Debug::LogError("Sound " + clipName + " was not found in category " + EnumName(category) +
                        ". Check Audio System");
    }
    return _clips.GetOr(clipName);
}

AudioSystem::CategorySetupNode AudioSystem::FindSetup(eCategory category) const {
    // A category without a setup yields a default node, whose mixer is null.
    return categoriesSetup.FindOrDefault([&](const CategorySetupNode& setup) { return setup.category == category; });
}

void AudioSystem::SetVolume(eCategory category, float volume, float fadeSeconds) {
    // A request made while the switch is off is dropped, not remembered. None belongs to neither
    // switch and always passes.
    const bool isSwitchedOff = category == eCategory::Music
                                   ? !IsMusicEnabled()
                                   : CategoryUtils::IsSoundCategory(category) && !IsSoundEnabled();
    if (!isSwitchedOff) {
        ForceVolume(category, volume, fadeSeconds);
    }
}

void AudioSystem::ForceVolume(eCategory category, float volume, float fadeSeconds) {
    const Ref<AudioMixer> mixer = FindMixer(category);
    const auto write = [mixer](float level) { mixer->volumeDecibels = ToDecibels(level); };
    // Ends a running fade first, or it would go on overwriting the new level. The new fade starts
    // from the level reached so far.
    Tweens::Kill(*mixer);
    if (fadeSeconds > 0) {
        Tweens::Between(*mixer, GetVolume(category), volume, fadeSeconds, write);
    } else {
        write(volume);
    }
}

float AudioSystem::GetVolume(eCategory category) const {
    const Ref<AudioMixer> mixer = FindMixer(category);
    if (!mixer) {
        Debug::LogError("#Audio# Failed to find the mixer for category " + EnumName(category) +
                        " when asking for the current volume");
    }
    // Without a mixer the decibels count as 0, which reads as full volume, 1.
    return ToVolume(mixer ? mixer->volumeDecibels : 0);
}

bool AudioSystem::IsMuted(eCategory category) const {
    return GetVolume(category) <= SilenceTolerance;
}

bool AudioSystem::IsMusicEnabled() {
    return Preferences::GetBool(MusicSwitchKey, true);
}

bool AudioSystem::IsSoundEnabled() {
    return Preferences::GetBool(SoundSwitchKey, true);
}

void AudioSystem::SwitchMusic(bool isOn) {
    // Goes round SetVolume, which would drop the request to turn music on because the stored
    // switch is still off at this point. Turning it on gives full volume, whatever level was set
    // before.
    ForceVolume(eCategory::Music, isOn ? 1 : 0);
    Preferences::SetBool(MusicSwitchKey, isOn);
}

void AudioSystem::SwitchSound(bool isOn) {
    for (const eCategory category : EnumValues<eCategory>().Where(CategoryUtils::IsSoundCategory)) {
        ForceVolume(category, isOn ? 1 : 0);
    }
    Preferences::SetBool(SoundSwitchKey, isOn);
}

} // namespace game
