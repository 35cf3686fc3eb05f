/*
 * Wraps a placement name and offers four of them as shared instances.
 */
namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Names a placement of an interstitial advertisement.</summary>
public sealed class InterstitialPlacementName(string? text) : TextId<InterstitialPlacementName>(text)
{
    public static readonly InterstitialPlacementName Again = new("Again");
    public static readonly InterstitialPlacementName AfterLevel = new("AfterLevel");
    /// <summary>
    /// The text differs from the field name here and in AfterSideMission: both put AfterLevel_ in
    /// front of the kind of level.
    /// </summary>
    public static readonly InterstitialPlacementName AfterEncounter = new("AfterLevel_Encounter");
    public static readonly InterstitialPlacementName AfterSideMission = new("AfterLevel_SideMission");

    public static explicit operator InterstitialPlacementName(string? text) => new(text);
}
