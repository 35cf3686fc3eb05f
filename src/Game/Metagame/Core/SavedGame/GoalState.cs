namespace Skyline.Metagame.Core.SavedGame;

/// <summary>The progress counted toward a goal.</summary>
public sealed class GoalState
{
    public int Current { get; set; }
}
