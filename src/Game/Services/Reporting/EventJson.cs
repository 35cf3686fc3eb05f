using System.Collections;
using System.Globalization;
using Newtonsoft.Json;

namespace Skyline.Services.Reporting;

/// <summary>Serializes event data as JSON; anything but numbers, booleans, lists and dictionaries becomes a string.</summary>
internal static class EventJson
{
    public static string Write(object? data) => JsonConvert.SerializeObject(Plain(data));

    private static object? Plain(object? value) => value switch
    {
        null or string or bool or int or long or float or double => value,
        IDictionary map => map.Keys.Cast<object>().ToDictionary(static key => $"{key}", key => Plain(map[key])),
        IEnumerable list => list.Cast<object?>().Select(Plain),
        _ => Convert.ToString(value, CultureInfo.InvariantCulture),
    };
}
