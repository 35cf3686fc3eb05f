namespace Skyline.Combat.Reactions;

/// <summary>The reactions that a hit triggers, in order.</summary>
public sealed class ReactionsDataPack
{
    public ReactionsDataPack() => Reactions = [];

    public ReactionsDataPack(ReactionsDataPack source) => Reactions = source.Reactions.ConvertAll(static reaction => reaction.Clone());

    public List<UnitReactionData> Reactions { get; init; }
}
