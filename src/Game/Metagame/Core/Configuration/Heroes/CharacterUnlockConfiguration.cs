/*
 * Turns configured hero unlock sequences into the state objects that a saved game keeps. The
 * default sequence is found through the same lookup as any other, but its absence is an error,
 * whereas an unknown id merely gives false.
 */
using System.Diagnostics.CodeAnalysis;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <inheritdoc cref="ICharacterUnlockConfiguration"/>
public sealed class CharacterUnlockConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), ICharacterUnlockConfiguration
{
    /// <summary>
    /// A missing default is a broken configuration with nothing to fall back on, hence the
    /// exception.
    /// </summary>
    public CharacterUnlockSequenceState GetDefaultUnlockSequence()
    {
        var defaultId = Config.CharacterUnlockSequenceSet.DefaultSequenceId;
        return TryGetUnlockSequence(defaultId, out var unlockSequence)
            ? unlockSequence
            : throw new ConfigurationException($"Can't find default CharacterUnlockSequenceConfig with id {defaultId}");
    }

    public bool TryGetUnlockSequence(string? sequenceId, [NotNullWhen(true)] out CharacterUnlockSequenceState? unlockSequence)
    {
        // A null or unknown id matches nothing, while two sequences with the same id make
        // SingleOrDefault throw.
        var configured = Config.CharacterUnlockSequenceSet.Items.SingleOrDefault(sequence => sequence.Id == sequenceId);
        unlockSequence = configured is null
            ? null
            : new CharacterUnlockSequenceState { Id = configured.Id, Sequence = [.. configured.Sequence.Select(Copy)] };
        return unlockSequence is not null;
    }

    /// <summary>
    /// Builds a new item so that changes to the saved state don't reach the configuration. A
    /// property added to the item has to be added here too, or it is lost on the way to the saved
    /// game.
    /// </summary>
    private static CharacterUnlockSequenceItemState Copy(CharacterUnlockSequenceItemConfig item) => new()
    {
        CharacterId = item.CharacterId,
        CampaignLevelRequired = item.CampaignLevelRequired,
        CharacterPartsRequired = item.CharacterPartsRequired,
        CharacterPartsLevelReward = item.CharacterPartsLevelReward,
        BoostPercent = item.BoostPercent,
    };
}
