namespace Skyline.Metagame.Core.Configuration.Features;

/// <summary>A feature whose unlocking is announced.</summary>
public enum FeatureName
{
    Heroes = 0,
    Progression = 1,
}
