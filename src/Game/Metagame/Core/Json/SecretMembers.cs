using System.Text.RegularExpressions;

namespace Skyline.Metagame.Core.Json;

/// <summary>Redacts the configuration's secret keys from log output.</summary>
public static partial class SecretMembers
{
    /// <summary>Empties the secret members of a JSON text, which may be damaged.</summary>
    public static string Blank(string json) => Secret().Replace(json, "$1\"\"");

    [GeneratedRegex("""("(?:SdkKey|\w*AdUnitId)"\s*:\s*)"(?:\\.|[^"\\])*"?""", RegexOptions.IgnoreCase | RegexOptions.Singleline)]
    private static partial Regex Secret();
}
