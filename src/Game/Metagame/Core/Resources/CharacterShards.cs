using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Resources;

/// <summary>Shards of one hero.</summary>
public sealed class CharacterShards : ResourceKind<CharacterShards>
{
    public CharacterShards(CharacterId characterId, int amount)
        : base(amount)
    {
        AssertUtils.NotEmpty(characterId, nameof(characterId));
        CharacterId = characterId;
    }

    public CharacterId CharacterId { get; private set; }

    public override CharacterShards Clone() => new(CharacterId, Amount);

    public override string ToString() => $"{CharacterId}{nameof(CharacterShards)}";

    protected override bool HasSameKey(CharacterShards other) => other.CharacterId == CharacterId;
}
