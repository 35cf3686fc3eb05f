using Skyline.Content.Characters;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Shared;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Swat;

/// <summary>A wall behind a riot shield.</summary>
public sealed class SwatDefinition : EnemyDefinition
{
    public static readonly UnitId Id = new("City_ShieldandBaton_Swat");

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(Id.ToString(), static () => new SwatDesign()),
    ];

    public override UnitPreset CreateUnit(Avatar avatar, StreetWeapons weapons) => StreetFighters.Heavy(avatar, weapons);
}
