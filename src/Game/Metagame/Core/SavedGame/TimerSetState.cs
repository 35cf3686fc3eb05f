namespace Skyline.Metagame.Core.SavedGame;

/// <summary>Waiting times that belong to heroes.</summary>
public sealed class TimerSetState
{
    public List<CharacterUnlockTimerState> CharacterUnlockTimers { get; set; } = [];
}
