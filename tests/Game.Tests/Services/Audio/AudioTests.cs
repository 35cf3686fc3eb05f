using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Audio;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Scenes;
using Skyline.Engine.Storage;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Services.Audio;
using Skyline.TestSupport;

namespace Skyline.Tests.Services.Audio;

public sealed class AudioTests : IDisposable
{
    private readonly Preferences _preferences = new();
    private Runtime? _game;

    public void Dispose() => _game?.Dispose();

    [Fact]
    public void One_sound_plays_from_eight_sources_at_most_and_a_blocked_one_from_its_first()
    {
        var sounds = Start(
            new SoundSettings { Key = "hit", Clips = [Second()] },
            new SoundSettings { Key = "hum", Clips = [Second()], BlockDuplicates = true });
        for (var i = 0; i < 9; i++)
        {
            sounds.Play("hit");
            sounds.Play("hum");
            sounds.Play("Hit");
        }

        Assert.Equal(8, Sources("hit"));
        Assert.Equal(1, Sources("hum"));
        sounds.StopAll();
        Assert.Equal(0, Sources("hit"));
    }

    [Fact]
    public void Only_a_sound_with_a_position_comes_from_a_side()
    {
        var sounds = Start(new SoundSettings { Key = "hit", Clips = [Second()], Is3D = true, MinDistance = 1f, MaxDistance = 9f });
        sounds.Play("hit");
        sounds.Play("hit", Vector3.One);

        Assert.Equal([true, false], _game!.Scenes.FindAll<SoundSource>().Select(static source => source.Spatial is null));
    }

    [Fact]
    public void The_players_switches_outlive_the_run_and_the_games_own_settings_count_before()
    {
        var sounds = Start(isEnabled: false);
        Assert.False(sounds.Enabled);
        sounds.Enabled = true;
        Assert.Equal(0f, _game!.Audio.Group("Sounds").Gain);

        sounds = Start(isEnabled: false);
        Assert.True(sounds.Enabled);
        sounds.Enabled = false;

        sounds = Start(isEnabled: true, new SoundSettings { Key = "hit", Clips = [Second()] });
        Assert.False(sounds.Enabled);
        Assert.Equal(SoundGroup.Silence, _game!.Audio.Group("Sounds").Gain);
        sounds.Play("hit");
        Assert.Equal(0, Sources("hit"));
    }

    [Fact]
    public void Music_is_found_in_any_letter_case_and_fades_in_real_time()
    {
        Start();
        var tree = new SceneObject("Music");
        var source = tree.Add(new SoundSource { Volume = 0f, IsLooping = true });
        var music = tree.Add(new MusicManager { Sources = [source], MusicItems = [new MusicItem("Theme", Second())] });
        _game!.Scenes.Add(tree, inject: false);
        music.Play("theme");
        _game.Clock.TimeScale = 0f;
        music.SetVolume(0.8f, 1f);
        Frames(30);
        Assert.InRange(source.Volume, 0.35f, 0.45f);
        music.SetVolume(0f, 0.1f);
        Frames(60);
        Assert.Equal((true, 0f), (source.IsPlaying, source.Volume));
        music.Play("unknown");
        Assert.Equal("second", source.Clip!.Name);
    }

    [Fact]
    public void Two_ambient_clips_alternate_starting_with_the_second()
    {
        Start();
        SoundClip first = new("first", 1, static () => new float[100]), second = new("second", 1, static () => new float[100]);
        var tree = new SceneObject("Market");
        var source = tree.Add<SoundSource>();
        tree.Add(new SoundsRandomContainer { Source = source, RandomClips = [first, second], IsLooping = true, RandomTime = 0.05f });
        _game!.Scenes.Add(tree);
        var heard = new List<SoundClip>();
        for (var frame = 0; frame < 30; frame++)
        {
            Frames(1);
            if (heard.LastOrDefault() != source.Clip)
            {
                heard.Add(source.Clip!);
            }
        }

        Assert.True(heard.Count > 3);
        Assert.Same(second, heard[0]);
    }

    private static SoundClip Second() => new("second", 1, static () => new float[SoundClip.SampleRate]);

    private SoundsManager Start(params SoundSettings[] sounds) => Start(true, sounds);

    /// <summary>Begins the next run with the same preferences.</summary>
    private SoundsManager Start(bool isEnabled, params SoundSettings[] sounds)
    {
        _game?.Dispose();
        _game = new Runtime(new ManualTimeSource(), _preferences);
        var manager = new SceneObject("Sounds").Add<SoundsManager>();
        manager.Construct(new Configuration(new SoundsDatabase { Sounds = sounds }), Dummy.Of<IGameFeaturesConfiguration>(
            (nameof(IGameFeaturesConfiguration.IsSoundsEnabled), true), (nameof(IGameFeaturesConfiguration.SoundEnabled), isEnabled)));
        _game.Scenes.Add(manager.Object, inject: false);
        manager.Initialize();
        return manager;
    }

    private int Sources(string key) => _game!.Scenes.FindAll<SoundSource>().Count(source => source.Object.Name == key && source.IsPlaying);

    private void Frames(int count)
    {
        for (var i = 0; i < count; i++)
        {
            _game!.Frame(1f / 60f);
        }
    }

    private sealed class Configuration(SoundsDatabase sounds) : IConfigProviderService
    {
        public T? Get<T>() where T : class => sounds as T;
    }
}
