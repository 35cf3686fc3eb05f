using System.Numerics;
using Skyline.Engine.Audio;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;

namespace Skyline.Content.Audio;

/// <summary>Playback settings of the catalogue's sounds and music.</summary>
public static class GameSounds
{
    private const string Theme = "StreetTheme";

    public static SoundsDatabase Database(SoundCatalogue sounds) => new()
    {
        Sounds = [.. sounds.Clips.Select(static sound => new SoundSettings
        {
            Key = sound.Key,
            Clips = sound.Value,
            Is3D = sound.Key.IsSpatial,
            PitchRange = sound.Key.IsSpatial ? new Vector2(0.94f, 1.06f) : Vector2.One,
            MinDistance = 6f,
            MaxDistance = 90f,
            DopplerLevel = 0.2f,
            Spread = 40f,
        })],
    };

    public static MainThemesSettings MainThemes() => new()
    {
        MainTheme = Theme,
        SwitchVolumeDuration = 1.5f,
        LobbyVolume = 0.4f,
        BattleVolume = 0.65f,
    };

    public static Template<MusicManager> MusicManager(SoundCatalogue sounds) => new("Music", () =>
    {
        var tree = new SceneObject("Music");
        var source = tree.Add(new SoundSource { IsLooping = true, Volume = 0f });
        tree.Add(new MusicManager { Sources = [source], MusicItems = [new MusicItem(Theme, sounds.StreetTheme)] });
        return tree;
    });

    public static Template<SoundsManager> SoundsManager() => new("Sounds", static () =>
    {
        var tree = new SceneObject("Sounds");
        tree.Add<SoundsManager>();
        return tree;
    });
}
