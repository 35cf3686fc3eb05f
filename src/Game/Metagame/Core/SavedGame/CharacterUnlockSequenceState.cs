namespace Skyline.Metagame.Core.SavedGame;

/// <summary>A sequence of heroes to unlock.</summary>
public sealed class CharacterUnlockSequenceState
{
    public string? Id { get; set; }

    public List<CharacterUnlockSequenceItemState> Sequence { get; set; } = [];
}
