#pragma once

#include "game/Game.h"

namespace engine {
class AudioClip;
class AudioMixer;
class AudioPlayer;
} // namespace engine

namespace game {

/// The clips that many features share.
struct Sounds {
    static constexpr const char* Click = "ui_button_click";
    static constexpr const char* Tick = "ui_tick"; ///< A softer click, for a button that is held.
    static constexpr const char* GachaLevelUp = "gacha_level_up";
    static constexpr const char* StarsComplete = "Stars_complete_Level_02";
    static constexpr const char* BallOpen = "ball_open";
};

/// Plays the game's sounds and music. Each category has a fixed number of players and a volume of its own, and the
/// player's two switches (music, sounds) overrule whatever the game asks of the volumes.
class AudioSystem : public Component {
public:
    enum class eCategory { None, Music, Ambient, UI, Gacha, Minigame };
    enum class ePlayMode { OneShot, Loop };

    /// When all players of a category are busy, a `High` sound replaces another and a `Low` one is not played.
    enum class ePriority { High, Low };

    struct CategorySetupNode {
        static void Describe(Type<CategorySetupNode>& type);

        eCategory category = eCategory::None;
        int maxSimultaneousSounds = 1;
        Ref<AudioMixer> mixer;
    };

    struct AudioLibraryNode {
        static void Describe(Type<AudioLibraryNode>& type);

        eCategory category = eCategory::None;
        Array<Ref<AudioClip>> clips;
    };

    static constexpr std::array SONGS{"market_music_1", "market_music_2", "market_music_3"};

    static void Describe(Type<AudioSystem>& type);

    /// Starts another track when the music has ended.
    void Tick(float deltaTime);

    /// Changes to that island's tracks, or to the usual ones when it has none of its own.
    void SelectIsland(const std::string& islandId);

    /// The first of the island's tracks.
    std::string Theme() const { return Songs().First(); }

    // Each answers whether it did anything. Without a category, the clip's own is taken.
    bool Play(const std::string& clipName, float pitch = 1, ePlayMode mode = ePlayMode::OneShot,
              ePriority priority = ePriority::Low);
    bool Play(const std::string& clipName, eCategory category, float pitch = 1, ePlayMode mode = ePlayMode::OneShot,
              ePriority priority = ePriority::Low);
    bool PlayRandomMusic(ePlayMode mode = ePlayMode::OneShot, ePriority priority = ePriority::Low);
    bool Stop(const std::string& clipName);
    bool Stop(eCategory category);
    void StopAll();

    // The game's say on the volumes, from 0 to 1. It has none while the category's switch is off.
    void Mute(eCategory category) { SetVolume(category, 0); }
    void Unmute(eCategory category) { SetVolume(category, 1); }
    void SetVolume(eCategory category, float volume, float fadeSeconds = 0);
    float GetVolume(eCategory category) const;
    bool IsMuted(eCategory category) const;

    // The player's switches, which are kept from run to run.
    static bool IsMusicEnabled();
    static bool IsSoundEnabled();
    void MuteMusic() { SwitchMusic(false); }
    void UnmuteMusic() { SwitchMusic(true); }
    void MuteSound() { SwitchSound(false); }
    void UnmuteSound() { SwitchSound(true); }

    Ref<AudioClip> FindClip(const std::string& clipName, eCategory category) const;
    List<Ref<AudioPlayer>> GetAudioPlayers(eCategory category) const { return _audioPlayers.GetOr(category); }

protected:
    void OnCreate() override;

private:
    List<std::string> Songs() const;
    void DrawNextSong();
    void CreatePlayers(const CategorySetupNode& setup);
    eCategory CategoryOf(const std::string& clipName) const;
    Ref<AudioPlayer> FindFreePlayer(eCategory category, ePriority priority) const;
    CategorySetupNode FindSetup(eCategory category) const;
    Ref<AudioMixer> FindMixer(eCategory category) const { return FindSetup(category).mixer; }
    void ForceVolume(eCategory category, float volume, float fadeSeconds = 0);
    void SwitchMusic(bool isOn);
    void SwitchSound(bool isOn);

    Array<CategorySetupNode> categoriesSetup;
    Array<AudioLibraryNode> audioLibrary;
    Map<std::string, List<std::string>> _islandSongs;
    std::string _islandId;
    std::string _nextSong;
    Map<std::string, Ref<AudioClip>> _clips;
    Map<eCategory, List<Ref<AudioPlayer>>> _audioPlayers;
};
ENUM_NAMES(AudioSystem::eCategory, None, Music, Ambient, UI, Gacha, Minigame);
ENUM_NAMES(AudioSystem::ePlayMode, OneShot, Loop);
ENUM_NAMES(AudioSystem::ePriority, High, Low);

struct CategoryUtils {
    /// Whether a category follows the switch of the sounds.
    static bool IsSoundCategory(AudioSystem::eCategory category) { return category > AudioSystem::eCategory::Music; }
};

} // namespace game
