namespace Skyline.Ai.Tactics.Configs;

/// <summary>What an enemy would do when a wall is in its way; no tactic acts on it.</summary>
public enum BotNearWallBehaviour
{
    Idle,
    Exit,
    MoveBehindTarget,
}
