namespace Skyline.Metagame.Core.Configuration.Features;

/// <summary>Whether heroes keep their health between fights.</summary>
public sealed class PersistentHealthConfig
{
    public bool Enabled { get; set; }

    /// <summary>Changes nothing.</summary>
    public int HealthRestorePercent { get; set; }
}
