using System.Numerics;
using Skyline.Engine.Audio;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Randomness;

namespace Skyline.Services.Audio;

/// <summary>Plays one sound through a small pool of audio sources.</summary>
public sealed class SoundController : AbstractSoundController
{
    public const int MaxSourcesCount = 8;

    private readonly List<SoundSource> _sources = [];
    private SoundSettings _settings = null!;
    private SpatialSettings? _space;
    private SoundGroup _group = null!;

    public override string SoundKey => _settings.Key;

    public override void InitializeSettings(SoundSettings settings)
    {
        _settings = settings;
        _group = Runtime.Audio.Group(settings.OutputMixerGroup);
        _space = settings.Is3D
            ? new SpatialSettings(settings.MinDistance, settings.MaxDistance, settings.DopplerLevel, settings.Spread)
            : null;
    }

    public override void Play(Vector3? position)
    {
        if (ChooseClip() is not { } clip || GetFreeSource() is not { } source)
        {
            return;
        }

        source.Pitch = RandomServiceProvider.GetDefault().Range(_settings.PitchRange.X, _settings.PitchRange.Y);
        source.Volume = _settings.Volume;
        source.Object.Position = position ?? Vector3.Zero;
        source.Clip = clip;
        source.Spatial = position is null ? null : _space;
        source.Group = _group;
        source.Play();
    }

    public override void Stop() => _sources.ForEach(static source => source.Stop());

    private SoundClip? ChooseClip()
    {
        if (_settings.LocalizedClip?.Value is { } words)
        {
            return words;
        }

        var clips = _settings.Clips;
        return clips.Count == 0 ? null : clips[RandomServiceProvider.GetDefault().Range(0, clips.Count)];
    }

    private SoundSource? GetFreeSource()
    {
        if (_sources.Find(static source => !source.IsPlaying) is { } free)
        {
            return free;
        }

        if (_sources.Count >= MaxSourcesCount)
        {
            return _sources[0];
        }

        return _sources.Count > 0 && _settings.BlockDuplicates ? null : AddSource();
    }

    private SoundSource AddSource()
    {
        var source = Runtime.Scenes.Add(new SceneObject(SoundKey), Object).Add<SoundSource>();
        _sources.Add(source);
        return source;
    }
}
