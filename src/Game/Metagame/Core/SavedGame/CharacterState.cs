using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>A hero of the player.</summary>
public sealed class CharacterState : SkillOwnerState
{
    public required CharacterId Id { get; set; }

    public int Level { get; set; }

    public GadgetSetState GadgetSet { get; set; } = new();

    public CharacterSkinSetState SkinSet { get; set; } = new();

    /// <summary>Skills on loan, beside those the hero owns.</summary>
    public List<SkillState> TemporarySkills { get; set; } = [];
}
