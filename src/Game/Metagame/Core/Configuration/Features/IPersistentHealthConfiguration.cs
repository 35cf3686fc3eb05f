namespace Skyline.Metagame.Core.Configuration.Features;

/// <summary>Reads whether heroes keep their health between fights.</summary>
public interface IPersistentHealthConfiguration
{
    bool Enabled { get; }

    int HealthRestorePercent { get; }
}
