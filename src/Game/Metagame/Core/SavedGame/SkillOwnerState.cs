namespace Skyline.Metagame.Core.SavedGame;

/// <summary>Whatever owns skills.</summary>
public class SkillOwnerState
{
    public List<SkillState> Skills { get; set; } = [];
}
