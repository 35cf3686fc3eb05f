using Skyline.Content.Characters;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Shared;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Gunner;

/// <summary>Bandits with guns: dangerous from afar, down in a moment.</summary>
public sealed class GunnerDefinition : EnemyDefinition
{
    public static readonly UnitId Pistol = new("City_Pistol_Bandit");
    public static readonly UnitId Rifle = new("City_Rifle_Bandit");

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(Pistol.ToString(), static () => new PistolBanditDesign()),
        new(Rifle.ToString(), static () => new RifleBanditDesign()),
    ];

    public override UnitPreset CreateUnit(Avatar avatar, StreetWeapons weapons) => StreetFighters.Armed(avatar, weapons);
}
