namespace Skyline.Metagame.Core.SavedGame;

/// <summary>The order in which heroes are unlocked.</summary>
public sealed class CharacterUnlockState
{
    public CharacterUnlockSequenceState UnlockSequence { get; set; } = new();
}
