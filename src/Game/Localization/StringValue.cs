using Skyline.Engine.Ui.Typography;

namespace Skyline.Localization;

/// <summary>A phrase's text in one language, and the font it is written in there, if it has one of its own.</summary>
public readonly record struct StringValue(string? Val, SystemLanguage Language, Font? Font = null);
