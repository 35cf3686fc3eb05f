using System.Collections;
using Skyline.Engine.Audio;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Utilities;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Scenes;

namespace Skyline.Services.Audio;

/// <inheritdoc cref="IMusicManager"/>
public sealed class MusicManager : Singletone<MusicManager>, IMusicManager, IAudioManager, INeedInitialize
{
    private const string MusicKey = "Music";

    private readonly CoroutineContainer _fade = new();
    private IGameFeaturesConfiguration _gameFeaturesConfiguration = null!;
    private SoundSource? _current;
    private bool _isOnAtFirst = true;

    /// <summary>At least one.</summary>
    public required IReadOnlyList<SoundSource> Sources { get; init; }

    public required IReadOnlyList<MusicItem> MusicItems { get; init; }

    public bool Enabled
    {
        get => Runtime.Preferences.GetBool(MusicKey, _isOnAtFirst);
        set
        {
            Runtime.Preferences.Set(MusicKey, value);
            SetMuted(!value);
        }
    }

    private SoundSource Current => _current ??= Sources.FirstOrDefault(static source => !source.IsPlaying) ?? Sources[0];

    [Inject]
    public void Construct(IGameFeaturesConfiguration gameFeaturesConfiguration) => _gameFeaturesConfiguration = gameFeaturesConfiguration;

    /// <summary>The default applies until the player changes the setting.</summary>
    public void Initialize()
    {
        _isOnAtFirst = _gameFeaturesConfiguration.MusicEnabled;
        SetMuted(!Enabled);
    }

    public void Mute() => SetMuted(true);

    public void UnMute() => SetMuted(false);

    public void Play(string name)
    {
        if (MusicItems.FirstOrDefault(item => item.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) is { } found)
        {
            Current.Clip = found.Clip;
            Current.Play();
        }
    }

    public void Stop()
    {
        foreach (var source in Sources)
        {
            source.Stop();
        }
    }

    public void SetVolume(float targetVolume, float switchDuration) => _fade.Start(Fade(targetVolume, switchDuration));

    private void SetMuted(bool isMuted)
    {
        foreach (var source in Sources)
        {
            source.IsMuted = isMuted;
        }
    }

    private IEnumerator Fade(float target, float duration)
    {
        var from = Current.Volume;
        return CoroutineExtention.StartLerp(duration, t => Current.Volume = Maths.Lerp(from, target, t), useRealtime: true);
    }
}
