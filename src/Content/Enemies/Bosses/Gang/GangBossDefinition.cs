using Skyline.Content.Characters;

namespace Skyline.Content.Enemies.Bosses.Gang;

/// <summary>The chairman of three merged gangs.</summary>
public sealed class GangBossDefinition : CharacterDefinition
{
    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new("BossGang", static () => new GangBossDesign()),
    ];

    public override ModelDetail Detail => ModelDetail.Boss;
}
