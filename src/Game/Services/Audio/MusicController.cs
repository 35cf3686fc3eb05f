using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Missions.Flow;

namespace Skyline.Services.Audio;

/// <summary>Plays the city's theme from the login on, softer or louder as missions begin and end.</summary>
public sealed class MusicController(
    SignalBus signalBus, IMusicManager musicManager, ISoundsManager soundsManager, IConfigProviderService configProviderService)
    : IInitialize, IDisposable
{
    private const float FirstFadeDuration = 0.2f;

    private readonly DisposableGroup _subscriptions = new();

    private MainThemesSettings Settings => configProviderService.Get<MainThemesSettings>()!;

    public void Initialize()
    {
        signalBus.Subscribe<LoginCompleteSignal>(OnLogin).AddTo(_subscriptions);
        signalBus.Subscribe<CampaignStateChangedSignal>(OnCampaignStateChanged).AddTo(_subscriptions);
        signalBus.Subscribe<CampaignMissionCompleteStartSignal>(FadeToLobby).AddTo(_subscriptions);
        signalBus.Subscribe<CampaignMissionReloadSceneSignal>(soundsManager.StopAll).AddTo(_subscriptions);
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
    }

    private void OnLogin()
    {
        musicManager.Play(Settings.MainTheme);
        musicManager.SetVolume(Settings.LobbyVolume, FirstFadeDuration);
    }

    private void OnCampaignStateChanged(CampaignStateChangedSignal signal)
    {
        if (signal.State == BattleLoopState.Started)
        {
            musicManager.SetVolume(Settings.BattleVolume, Settings.SwitchVolumeDuration);
        }
        else
        {
            FadeToLobby();
        }
    }

    private void FadeToLobby() => musicManager.SetVolume(Settings.LobbyVolume, Settings.SwitchVolumeDuration);
}
