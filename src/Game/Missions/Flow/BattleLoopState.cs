namespace Skyline.Missions.Flow;

/// <summary>Whether a mission begins or ends.</summary>
public enum BattleLoopState
{
    Started,
    Ended,
}
