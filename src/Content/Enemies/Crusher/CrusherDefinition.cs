using Skyline.Content.Characters;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Shared;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Crusher;

/// <summary>The brute, who leaps and is never felled.</summary>
public sealed class CrusherDefinition : EnemyDefinition
{
    public static readonly UnitId Id = new("Crusher");

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(Id.ToString(), static () => new CrusherDesign()),
    ];

    public override UnitPreset CreateUnit(Avatar avatar, StreetWeapons weapons) => StreetFighters.Light(avatar);
}
