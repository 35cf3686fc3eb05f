namespace Skyline.Metagame.Core.Configuration.Advertising;

/// <summary>Reads the rewarded advertisement of a hero's preview screen.</summary>
public interface ISkillScreenAdsConfiguration
{
    int CooldownMinutes { get; }
}
