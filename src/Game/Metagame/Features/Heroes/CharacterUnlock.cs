using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Heroes;

/// <summary>The heroes that are unlocked one after another; the next is the first that the player doesn't own.</summary>
public sealed class CharacterUnlock(CharacterUnlockState state, IEnumerable<CharacterId> currentCharacterIds)
{
    private readonly CharacterUnlockState _state = AssertUtils.Required(state);
    private readonly IEnumerable<CharacterId> _currentCharacterIds = AssertUtils.Required(currentCharacterIds);

    public string? UnlockSequenceId => _state.UnlockSequence.Id;

    public CharacterId? NextCharacter => Next?.CharacterId;

    public bool HasNextCharacter => Next is not null;

    /// <summary>The share of the next hero's parts that one boost gives.</summary>
    public double BoostPercent => Next?.BoostPercent ?? 0;

    private CharacterUnlockSequenceItemState? Next =>
        _state.UnlockSequence.Sequence.Find(item => !_currentCharacterIds.Contains(item.CharacterId));

    /// <summary>The next hero's price.</summary>
    public CharacterParts? GetCharacterPartsRequired() =>
        Next is { } next ? new CharacterParts(next.CharacterId, next.CharacterPartsRequired) : null;

    public int GetCampaignLevelRequired() => Next?.CampaignLevelRequired ?? -1;

    /// <summary>What a mission gives toward the next hero once so many campaign levels are completed.</summary>
    public CharacterParts? GetCampaignReward(int campaignLevel) => Next is { } next
        ? new CharacterParts(next.CharacterId, next.CampaignLevelRequired <= campaignLevel ? next.CharacterPartsLevelReward : 0)
        : null;
}
