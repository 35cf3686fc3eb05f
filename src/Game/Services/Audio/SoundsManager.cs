using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Audio;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Utilities;
using Skyline.Utilities.Scenes;

namespace Skyline.Services.Audio;

/// <inheritdoc cref="ISoundsManager"/>
public sealed class SoundsManager : Singletone<SoundsManager>, ISoundsManager, IAudioManager, INeedInitialize
{
    /// <summary>The preference key and mixer group of all sounds except music.</summary>
    public const string SoundsKey = "Sounds";

    private readonly Dictionary<string, ISoundController> _players = [];
    private IConfigProviderService _configProviderService = null!;
    private IGameFeaturesConfiguration _gameFeaturesConfiguration = null!;
    private bool _isOnAtFirst = true;

    public bool Enabled
    {
        get => IsOn && _gameFeaturesConfiguration.IsSoundsEnabled;
        set
        {
            Runtime.Preferences.Set(SoundsKey, value);
            ApplySwitch();
        }
    }

    private bool IsOn => Runtime.Preferences.GetBool(SoundsKey, _isOnAtFirst);

    private SoundGroup Group => Runtime.Audio.Group(SoundsKey);

    [Inject]
    public void Construct(IConfigProviderService configProviderService, IGameFeaturesConfiguration gameFeaturesConfiguration)
    {
        _configProviderService = configProviderService;
        _gameFeaturesConfiguration = gameFeaturesConfiguration;
    }

    /// <summary>The default applies until the player changes the setting.</summary>
    public void Initialize()
    {
        _isOnAtFirst = _gameFeaturesConfiguration.SoundEnabled;
        ApplySwitch();
    }

    public void Mute() => Group.Gain = SoundGroup.Silence;

    public void UnMute() => Group.Gain = 0f;

    public void Play(string sfxName) => PlayAt(sfxName, null);

    public void Play(string sfxName, Vector3 position) => PlayAt(sfxName, position);

    public void StopAll()
    {
        foreach (var player in _players.Values)
        {
            player.Stop();
        }
    }

    protected override void OnCreated()
    {
        foreach (var settings in _configProviderService.Get<SoundsDatabase>()?.Sounds ?? [])
        {
            var player = Runtime.Scenes.Add(new SceneObject(settings.Key), Object).Add<SoundController>();
            player.InitializeSettings(settings);
            _players.TryAdd(settings.Key, player);
        }

        ApplySwitch();
    }

    private void PlayAt(string sfxName, Vector3? position)
    {
        if (Enabled)
        {
            PlayerOf(sfxName ?? "").Play(position);
        }
    }

    private ISoundController PlayerOf(string key) =>
        _players.TryGetValue(key, out var player) ? player : _players[key] = new EmptySound(key);

    private void ApplySwitch()
    {
        if (IsOn)
        {
            UnMute();
        }
        else
        {
            Mute();
        }
    }
}
