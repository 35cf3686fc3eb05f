using System.Collections;
using System.Globalization;
using Newtonsoft.Json;

namespace Skyline.Services.Reporting;

/// <summary>Writes the data of an event as JSON; what is no number, switch, list or map is written as its text.</summary>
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
