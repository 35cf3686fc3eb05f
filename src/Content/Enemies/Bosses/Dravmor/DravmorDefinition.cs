using Skyline.Content.Characters;

namespace Skyline.Content.Enemies.Bosses.Dravmor;

/// <summary>The duellist who is buying the bridges.</summary>
public sealed class DravmorDefinition : CharacterDefinition
{
    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new("BossDravmor", static () => new DravmorDesign()),
    ];

    public override ModelDetail Detail => ModelDetail.Boss;
}
