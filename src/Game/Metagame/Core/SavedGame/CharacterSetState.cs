using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>The heroes that the player owns or has on loan.</summary>
public sealed class CharacterSetState
{
    public CharacterId? SelectedCharacter { get; set; }

    public CharacterId? PreviousSelectedCharacter { get; set; }

    public List<CharacterHealthState> CharacterHealthSet { get; set; } = [];

    public List<CharacterState> Characters { get; set; } = [];

    public List<CharacterState> TemporaryCharacters { get; set; } = [];

    /// <summary>The campaign level for which heroes or skills were last lent; older games did not note it.</summary>
    public int? LoanLevel { get; set; }
}
