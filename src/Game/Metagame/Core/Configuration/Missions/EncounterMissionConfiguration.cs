/*
 * Exposes the timing and distance rules of encounters and tells which campaign missions let an
 * encounter be skipped. The plain values pass straight through, while both skip queries search the
 * same list by mission type.
 */
using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Core.Configuration.Missions;

/// <inheritdoc cref="IEncounterMissionConfiguration"/>
public sealed class EncounterMissionConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IEncounterMissionConfiguration
{
    /// <summary>
    /// Lies below any real distance, so a check for being within it can't succeed.
    /// </summary>
    private const float Never = -1f;

    public float NewEncounterTimer => Encounters.NewEncounterTimer;

    public float EncounterSkipTime => Encounters.EncounterSkipTime;

    public float EncounterAcceptanceDistance => Encounters.EncounterAcceptanceDistance;

    public float MinEncounterAppearanceDistance => Encounters.MinEncounterAppearanceDistance;

    public float MaxEncounterAppearanceDistance => Encounters.MaxEncounterAppearanceDistance;

    public float EncounterSkipDistance => Encounters.EncounterSkipDistance;

    public float EncounterFailDistance => Encounters.EncounterFailDistance;

    public int ShowInterstitialFromCampaignLevel => Encounters.ShowInterstitialFromCampaignLevel;

    public int SpawnEncountersStartingFromLevel => Encounters.SpawnEncountersStartingFromLevel;

    private EncounterMissionConfig Encounters => Config.EncounterMissionConfig;

    /// <summary>
    /// An entry in the skip list is itself the permission; its distance plays no part here.
    /// </summary>
    public bool CanSkipForCampaignMission(MissionType missionType) => Find(missionType) is not null;

    /// <summary>
    /// Gives -1 for a mission type without an entry, so callers must not treat the result as a
    /// length without checking.
    /// </summary>
    public float GetDistanceToCampaignMissionForSkip(MissionType missionType) =>
        Find(missionType)?.DistanceToCampaignMissionPoint ?? Never;

    // Called every frame during an encounter; a plain loop avoids allocations.
    private EncounterMissionSkipConfig? Find(MissionType missionType)
    {
        // The first entry for a type wins. SkipConfig has to stay a List for this loop to be free
        // of allocations, since enumerating through an interface would box the enumerator.
        foreach (var skip in Encounters.SkipConfig)
        {
            if (skip.CampaignMissionType == missionType)
            {
                return skip;
            }
        }

        return null;
    }
}
