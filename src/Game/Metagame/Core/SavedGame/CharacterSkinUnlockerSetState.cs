namespace Skyline.Metagame.Core.SavedGame;

/// <summary>How far the conditions that unlock skins are met.</summary>
public sealed class CharacterSkinUnlockerSetState
{
    public List<CharacterSkinGoalUnlockerState> GoalUnlockers { get; set; } = [];

    public List<CharacterSkinProgressionRewardUnlockerState> ProgressionRewardUnlockers { get; set; } = [];
}
