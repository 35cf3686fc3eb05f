namespace Skyline.Metagame.Core.Configuration.Missions;

/// <summary>When and where short missions appear around the player; metres and seconds.</summary>
public sealed class EncounterMissionConfig
{
    /// <summary>Free play before a new encounter may appear.</summary>
    public float NewEncounterTimer { get; set; }

    /// <summary>Coming this close accepts an encounter.</summary>
    public float EncounterAcceptanceDistance { get; set; }

    public float MinEncounterAppearanceDistance { get; set; }

    public float MaxEncounterAppearanceDistance { get; set; }

    /// <summary>Going this far away skips an encounter that was not accepted.</summary>
    public float EncounterSkipDistance { get; set; }

    /// <summary>An encounter that was not accepted goes after this time.</summary>
    public float EncounterSkipTime { get; set; }

    /// <summary>Going this far away fails an accepted encounter.</summary>
    public float EncounterFailDistance { get; set; }

    /// <summary>Changes nothing: there are no advertisements between missions.</summary>
    public int ShowInterstitialFromCampaignLevel { get; set; }

    public int SpawnEncountersStartingFromLevel { get; set; }

    public required List<EncounterMissionSkipConfig> SkipConfig { get; set; }
}
