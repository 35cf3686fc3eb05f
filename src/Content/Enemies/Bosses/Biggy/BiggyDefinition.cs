using Skyline.Content.Characters;

namespace Skyline.Content.Enemies.Bosses.Biggy;

/// <summary>The building inspector who walls off the canal.</summary>
public sealed class BiggyDefinition : CharacterDefinition
{
    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new("BossBiggy", static () => new BiggyDesign()),
    ];

    public override ModelDetail Detail => ModelDetail.Boss;
}
