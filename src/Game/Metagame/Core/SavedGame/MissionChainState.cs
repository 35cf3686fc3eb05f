namespace Skyline.Metagame.Core.SavedGame;

/// <summary>Whether a side-mission chain runs in place of the campaign.</summary>
public sealed class MissionChainState
{
    public bool IsSideMissionChainActive { get; set; }

    /// <summary>The experience earned since the side-mission chain began.</summary>
    public int CollectedProgressionExperience { get; set; }
}
