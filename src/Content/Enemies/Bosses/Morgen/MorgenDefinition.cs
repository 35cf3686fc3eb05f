using Skyline.Content.Characters;

namespace Skyline.Content.Enemies.Bosses.Morgen;

/// <summary>The chemist whose fog makes people sign things.</summary>
public sealed class MorgenDefinition : CharacterDefinition
{
    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new("BossMorgen", static () => new MorgenDesign()),
    ];

    public override ModelDetail Detail => ModelDetail.Boss;
}
