using Skyline.Content.Characters;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Shared;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Thrower;

/// <summary>Keeps away and throws grenades.</summary>
public sealed class ThrowerDefinition : EnemyDefinition
{
    public static readonly UnitId Id = new("Chinatown_Ranged");

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(Id.ToString(), static () => new ThrowerDesign()),
    ];

    public override UnitPreset CreateUnit(Avatar avatar, StreetWeapons weapons) => StreetFighters.Armed(avatar, weapons);
}
