using System.Globalization;

namespace Skyline.Localization;

/// <summary>How fractions are written in the player's language.</summary>
public static class LocalizedNumbers
{
    private static readonly NumberFormatInfo WithComma = new() { NumberDecimalSeparator = "," };

    public static NumberFormatInfo Format =>
        LanguageController.Language == SystemLanguage.Russian ? WithComma : NumberFormatInfo.InvariantInfo;
}
