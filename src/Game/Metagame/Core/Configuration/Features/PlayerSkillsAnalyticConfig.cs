namespace Skyline.Metagame.Core.Configuration.Features;

/// <summary>Which of the player's skills are reported to analytics.</summary>
public sealed class PlayerSkillsAnalyticConfig
{
    public bool IsEnabled { get; set; }

    /// <summary>An empty list reports every skill.</summary>
    public required List<string> SkillKeys { get; set; }
}
