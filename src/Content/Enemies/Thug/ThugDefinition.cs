using Skyline.Content.Characters;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Shared;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Thug;

/// <summary>The crowd: bare fists, many and soft.</summary>
public sealed class ThugDefinition : EnemyDefinition
{
    public static readonly UnitId Red = new("City_Melee_GangRed");
    public static readonly UnitId Blue = new("City_Melee_GangBlue");
    public static readonly UnitId Green = new("City_Melee_GangGreen");
    public static readonly UnitId Chinatown = new("Chinatown_Melee");

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(Red.ToString(), static () => new ScrapperDesign(ScrapperDesign.Red)),
        new(Blue.ToString(), static () => new ScrapperDesign(ScrapperDesign.Blue)),
        new(Green.ToString(), static () => new ScrapperDesign(ScrapperDesign.Green)),
        Fighter(Chinatown, ThugStyles.Chinatown),
    ];

    public override UnitPreset CreateUnit(Avatar avatar, StreetWeapons weapons) => StreetFighters.Light(avatar);
}
