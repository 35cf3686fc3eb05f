using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>The progress toward the goal that unlocks a skin.</summary>
public sealed class CharacterSkinGoalUnlockerState
{
    public required CharacterSkinId CharacterSkinId { get; set; }

    public GoalState Goal { get; set; } = new();
}
