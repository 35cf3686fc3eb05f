using System.Globalization;
using Skyline.Engine.Core.Time;
using Skyline.Metagame.Core.Configuration.Advertising;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Timer = Skyline.Utilities.Timers.Timer;

namespace Skyline.Ui.Heroes.Preview;

/// <summary>The saved rest between two boosts of a hero, and its countdown.</summary>
public sealed class UnlockBoostCooldown(IGameStateStorage gameStateStorage, ISkillScreenAdsConfiguration configuration, Clock clock)
{
    private const string AdsTimerFormat = @"m\:ss";

    private Timer? _adsTimer;

    public void Begin(CharacterId hero)
    {
        GetRecord(hero).AdRefreshTime = clock.LocalNow.AddMinutes(configuration.CooldownMinutes);
        gameStateStorage.Save(gameStateStorage.Get());
    }

    /// <summary>Shows the hero's boost as ready, or counts down until it is.</summary>
    public void Show(CharacterId hero, PreviewCharacterViewModel viewModel)
    {
        Stop();
        var record = GetRecord(hero);
        viewModel.IsCollected.Value = record.AdRefreshTime > clock.LocalNow;
        if (!viewModel.IsCollected.Value)
        {
            return;
        }

        _adsTimer = new Timer(hero);
        _adsTimer.TimerUpdateAction += _ => ShowRemaining();
        _adsTimer.TimerTriggerAction += () => viewModel.IsCollected.Value = false;
        _adsTimer.Start(record.AdRefreshTime - clock.LocalNow);
        ShowRemaining();

        void ShowRemaining() =>
            viewModel.AdsTimer.Value = (record.AdRefreshTime - clock.LocalNow).ToString(AdsTimerFormat, CultureInfo.InvariantCulture);
    }

    public void Stop()
    {
        _adsTimer?.Stop();
        _adsTimer = null;
    }

    private CharacterUnlockTimerState GetRecord(CharacterId hero)
    {
        var state = gameStateStorage.Get();
        var timers = state.TimerSetState.CharacterUnlockTimers;
        if (timers.Find(timer => timer.CharacterId == hero) is not { } record)
        {
            timers.Add(record = new CharacterUnlockTimerState { CharacterId = hero, AdRefreshTime = DateTime.MinValue });
            gameStateStorage.Save(state);
        }

        return record;
    }
}
