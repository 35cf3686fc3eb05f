using Skyline.Content.Characters;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Shared;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Bazooka;

/// <summary>The artillery, whose rockets fall where the hero stood.</summary>
public sealed class BazookaDefinition : EnemyDefinition
{
    public static readonly UnitId Id = new("City_Bazooka_Bandit");

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(Id.ToString(), static () => new BazookaDesign()),
    ];

    public override UnitPreset CreateUnit(Avatar avatar, StreetWeapons weapons) => StreetFighters.Armed(avatar, weapons);
}
