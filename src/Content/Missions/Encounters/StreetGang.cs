using Skyline.Content.City.Planning;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Thrower;
using Skyline.Content.Enemies.Thug;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Content.Missions.Encounters;

/// <summary>The enemies of which a district's encounters are made.</summary>
internal sealed record StreetGang(District District, UnitId Thug, UnitId Rival, UnitId Bruiser, UnitId Shooter)
{
    public static readonly StreetGang Business =
        new(District.Business, ThugDefinition.Red, ThugDefinition.Blue, JockDefinition.City, GunnerDefinition.Pistol);

    public static readonly StreetGang Chinatown =
        new(District.Chinatown, ThugDefinition.Chinatown, ThugDefinition.Green, JockDefinition.Chinatown, ThrowerDefinition.Id);
}
