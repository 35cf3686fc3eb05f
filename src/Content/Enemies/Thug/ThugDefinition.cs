using Skyline.Content.Characters;
using Skyline.Content.Characters.Models;
using Skyline.Content.Characters.Wardrobe;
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
        new(Red.ToString(), static () => new ThugDesign(ThugDesign.Red, SkinTones.Light)),
        new(Blue.ToString(), static () => new ThugDesign(ThugDesign.Blue, SkinTones.Brown)),
        new(Green.ToString(), static () => new ThugDesign(ThugDesign.Green, SkinTones.Bronze)),
        new(Chinatown.ToString(), static () => new CanalThugDesign()),
    ];

    public override UnitPreset CreateUnit(Avatar avatar, StreetWeapons weapons) => StreetFighters.Light(avatar);
}
