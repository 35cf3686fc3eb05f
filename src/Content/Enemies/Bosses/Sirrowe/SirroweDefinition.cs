using Skyline.Content.Characters;

namespace Skyline.Content.Enemies.Bosses.Sirrowe;

/// <summary>The noise-maker who grounds all that flies.</summary>
public sealed class SirroweDefinition : CharacterDefinition
{
    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new("BossSirrowe", static () => new SirroweDesign()),
    ];

    public override ModelDetail Detail => ModelDetail.Boss;
}
