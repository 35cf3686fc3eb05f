/*
 * Ties an amount to one hero, so parts are told apart by hero as well as by class.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Resources;

/// <summary>Parts of one hero, spent to unlock it.</summary>
public sealed class CharacterParts : ResourceKind<CharacterParts>
{
    public CharacterParts(CharacterId characterId, int amount)
        : base(amount)
    {
        AssertUtils.NotEmpty(characterId, nameof(characterId));
        CharacterId = characterId;
    }

    public CharacterId CharacterId { get; private set; }

    public override CharacterParts Clone() => new(CharacterId, Amount);

    /// <summary>
    /// Names the hero and the kind of resource; the amount is left out.
    /// </summary>
    public override string ToString() => $"{CharacterId}{nameof(CharacterParts)}";

    /// <summary>
    /// Two amounts belong together only if the hero is the same.
    /// </summary>
    protected override bool HasSameKey(CharacterParts other) => other.CharacterId == CharacterId;
}
