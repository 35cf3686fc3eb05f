using Skyline.Localization;
using Skyline.Storage;

namespace Skyline.Configuration.Settings;

/// <summary>The languages that the game offers.</summary>
public sealed class LanguagePresetDatabase : Database<LanguagePreset>
{
    /// <summary>For each language its own name in its own font.</summary>
    public required LocalizedFrase Languages { get; init; }

    protected override string GetCurrentObjectTag() => "langPreset";
}
