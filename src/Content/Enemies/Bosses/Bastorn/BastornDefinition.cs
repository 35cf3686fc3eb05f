using Skyline.Content.Characters;

namespace Skyline.Content.Enemies.Bosses.Bastorn;

/// <summary>The stoker who would boil the canal dry.</summary>
public sealed class BastornDefinition : CharacterDefinition
{
    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new("BossBastorn", static () => new BastornDesign()),
    ];

    public override ModelDetail Detail => ModelDetail.Boss;
}
