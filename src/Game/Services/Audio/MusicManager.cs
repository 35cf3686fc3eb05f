using System.Collections;
using Skyline.App.Startup;
using Skyline.Engine.Composition;
using Skyline.Engine.Numerics;
using Skyline.Engine.Sound;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Utilities.Scenes;
using Skyline.Utilities.Sequences;

namespace Skyline.Services.Audio;

/// <inheritdoc cref="IMusicManager"/>
public sealed class MusicManager : Singletone<MusicManager>, IMusicManager, IAudioManager, INeedInitialize
{
    private const string MusicKey = "Music";

    private readonly CoroutineContainer _fade = new();
    private IGameFeaturesConfiguration _gameFeaturesConfiguration = null!;
    private bool _isOnAtFirst = true;

    public required SoundSource Source { get; init; }

    public required IReadOnlyList<MusicItem> MusicItems { get; init; }

    public bool Enabled
    {
        get => Runtime.Preferences.GetBool(MusicKey, _isOnAtFirst);
        set
        {
            Runtime.Preferences.Set(MusicKey, value);
            Source.IsMuted = !value;
        }
    }

    [Inject]
    public void Construct(IGameFeaturesConfiguration gameFeaturesConfiguration) => _gameFeaturesConfiguration = gameFeaturesConfiguration;

    /// <summary>The game's own setting counts until the player has chosen.</summary>
    public void Initialize()
    {
        _isOnAtFirst = _gameFeaturesConfiguration.MusicEnabled;
        Source.IsMuted = !Enabled;
    }

    public void Mute() => Source.IsMuted = true;

    public void UnMute() => Source.IsMuted = false;

    public void Play(string name)
    {
        if (MusicItems.FirstOrDefault(item => item.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) is { } found)
        {
            Source.Clip = found.Clip;
            Source.Play();
        }
    }

    public void Stop() => Source.Stop();

    public void SetVolume(float targetVolume, float switchDuration) => _fade.Start(Fade(targetVolume, switchDuration));

    private IEnumerator Fade(float target, float duration)
    {
        var from = Source.Volume;
        return CoroutineExtention.StartLerp(duration, t => Source.Volume = Maths.Lerp(from, target, t), useRealtime: true);
    }
}
