using Skyline.Content.Characters;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Shared;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Bolter;

/// <summary>Shoots until he is hurt, then blows up.</summary>
public sealed class BolterDefinition : EnemyDefinition
{
    public static readonly UnitId Id = new("Bolter");

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(Id.ToString(), static () => new BolterDesign()),
    ];

    public override UnitPreset CreateUnit(Avatar avatar, StreetWeapons weapons) => StreetFighters.Light(avatar);
}
