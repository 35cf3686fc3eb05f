using Skyline.Ui.Hud;

namespace Skyline.Configuration.Settings;

/// <summary>The appearance of the markers that lead the player to things.</summary>
public sealed class IndicatorsConfig
{
    public List<IndicatorSettings> IndicatorSettingsList { get; init; } = [];

    /// <summary>A type without an entry shows no marker.</summary>
    public IndicatorSettings? Get(IndicatorType type) => IndicatorSettingsList.Find(settings => settings.Type == type);
}
