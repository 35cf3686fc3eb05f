using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Skyline.Metagame.Core.Json;

/// <summary>Parses JSON without converting date-like strings.</summary>
public static class JsonObject
{
    /// <exception cref="JsonException">The text holds something else than one object; comments don't count.</exception>
    public static JObject Parse(string text)
    {
        using var reader = new JsonTextReader(new StringReader(text)) { DateParseHandling = DateParseHandling.None };
        var parsed = JObject.Load(reader);
        while (reader.Read())
        {
            // Whatever follows the object, apart from comments, makes the reader fail.
        }

        return parsed;
    }
}
