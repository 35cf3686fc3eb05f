using Skyline.Engine.Core.Time;
using Skyline.Metagame.Core.Configuration.Advertising;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Ui.Gifts;
using Timer = Skyline.Utilities.Timers.Timer;

namespace Skyline.Ui.Heroes.Preview;

/// <summary>The saved rest between two boosts of a hero, and its countdown.</summary>
public sealed class UnlockBoostCooldown(IGameStateStorage gameStateStorage, ISkillScreenAdsConfiguration configuration, Clock clock)
{
    private Timer? _adsTimer;

    private TimeSpan Cooldown => TimeSpan.FromMinutes(configuration.CooldownMinutes);

    public void Begin(CharacterId hero)
    {
        GetRecord(hero).AdRefreshTime = clock.UtcNow + Cooldown;
        gameStateStorage.Save(gameStateStorage.Get());
    }

    /// <summary>Shows the hero's boost as ready, or counts down until it is.</summary>
    public void Show(CharacterId hero, PreviewCharacterViewModel viewModel)
    {
        Stop();
        var record = GetRecord(hero);

        // A clock that was set back must not delay the boost for longer than one cooldown.
        if (GetRemaining() > Cooldown)
        {
            Begin(hero);
        }

        viewModel.IsCollected.Value = GetRemaining() > TimeSpan.Zero;
        if (!viewModel.IsCollected.Value)
        {
            return;
        }

        _adsTimer = new Timer(hero);
        _adsTimer.TimerUpdateAction += _ => ShowRemaining();
        _adsTimer.TimerTriggerAction += () => viewModel.IsCollected.Value = false;
        _adsTimer.Start(GetRemaining());
        ShowRemaining();

        TimeSpan GetRemaining() => record.AdRefreshTime - clock.UtcNow;

        void ShowRemaining() => viewModel.AdsTimer.Value = Countdown.FormatMinutes(GetRemaining());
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
