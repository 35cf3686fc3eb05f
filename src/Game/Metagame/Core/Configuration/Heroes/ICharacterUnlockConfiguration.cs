using System.Diagnostics.CodeAnalysis;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <summary>Makes the saved game's unlock sequence from a configured one.</summary>
public interface ICharacterUnlockConfiguration
{
    CharacterUnlockSequenceState GetDefaultUnlockSequence();

    bool TryGetUnlockSequence(string? sequenceId, [NotNullWhen(true)] out CharacterUnlockSequenceState? unlockSequence);
}
