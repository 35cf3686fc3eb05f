namespace Skyline.Missions.Flow;

/// <summary>Whether a campaign mission begins or ends.</summary>
public enum BattleLoopState
{
    Started,
    Ended,
}
