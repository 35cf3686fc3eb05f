namespace Skyline.Metagame.Core.Configuration.Advertising;

/// <summary>The rewarded advertisement on a hero's preview screen.</summary>
public sealed class SkillScreenAdsConfig
{
    public int CooldownMinutes { get; set; }
}
