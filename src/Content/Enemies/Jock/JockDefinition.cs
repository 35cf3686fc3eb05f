using Skyline.Content.Characters;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Shared;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Jock;

/// <summary>The heavy with a baton: slow to fall, and he hits hard.</summary>
public sealed class JockDefinition : EnemyDefinition
{
    public static readonly UnitId City = new("City_Baton_Jock");
    public static readonly UnitId Chinatown = new("Chinatown_Baton_Jock");

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(City.ToString(), JockDesign.City),
        new(Chinatown.ToString(), JockDesign.Canal),
    ];

    public override UnitPreset CreateUnit(Avatar avatar, StreetWeapons weapons) => StreetFighters.Heavy(avatar, weapons);
}
