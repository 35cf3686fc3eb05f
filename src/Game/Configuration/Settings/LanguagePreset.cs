using Skyline.Localization;
using Skyline.Storage;

namespace Skyline.Configuration.Settings;

/// <summary>A language that the player can choose.</summary>
public sealed class LanguagePreset : DBObject
{
    public required SystemLanguage Lang { get; init; }

    /// <summary>What the language is called where its own name isn't enough.</summary>
    public LocalizedFrase? ViewName { get; init; }
}
