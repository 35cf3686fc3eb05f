using System.Text.RegularExpressions;
using Newtonsoft.Json;
using Skyline.Metagame.Core.Json;

namespace Skyline.Tests.Metagame.Core;

/// <summary>Writes and reads with the settings of the game's documents.</summary>
internal static partial class Json
{
    private static readonly DefaultSerializerSettings Settings = new();

    public static string Write(object value) => JsonConvert.SerializeObject(value, Settings);

    public static T Read<T>(string text) => (T)Read(text, typeof(T));

    public static object Read(string text, Type type) => JsonConvert.DeserializeObject(text, type, Settings)!;

    /// <summary>Joins the lines of a document that a test lays out for its reader.</summary>
    public static string Compact(string text) => LineBreaks().Replace(text, "");

    [GeneratedRegex(@"\s*\n\s*")]
    private static partial Regex LineBreaks();
}
