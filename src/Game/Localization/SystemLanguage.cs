namespace Skyline.Localization;

/// <summary>The known languages; their numeric values are stored in preferences and phrases.</summary>
public enum SystemLanguage
{
    English = 10,
    French = 14,
    Indonesian = 20,
    Portuguese = 28,
    Romanian = 29,
    Russian = 30,
    SerboCroatian = 31,
    Slovak = 32,
    Slovenian = 33,
    Spanish = 34,
}
