using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Resources;

/// <summary>Unopened chests of one kind.</summary>
public sealed class ChestSet : ResourceKind<ChestSet>
{
    public ChestSet(ChestId chestId, int amount)
        : base(amount)
    {
        AssertUtils.NotEmpty(chestId, nameof(chestId));
        ChestId = chestId;
    }

    public ChestId ChestId { get; private set; }

    public override ChestSet Clone() => new(ChestId, Amount);

    public override string ToString() => $"{ChestId}{nameof(ChestSet)}";

    protected override bool HasSameKey(ChestSet other) => other.ChestId == ChestId;
}
