namespace Skyline.Metagame.Core.Configuration.Features;

/// <inheritdoc cref="IPersistentHealthConfiguration"/>
public sealed class PersistentHealthConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IPersistentHealthConfiguration
{
    public bool Enabled => Config.PersistentHealthConfig.Enabled;

    public int HealthRestorePercent => Config.PersistentHealthConfig.HealthRestorePercent;
}
