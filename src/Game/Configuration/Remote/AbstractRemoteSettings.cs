/*
 * Turns JSON text into settings and back through Node, whose accessors a subclass defines:
 * ParseData assigns the parsed object to it, and GetSettings writes it out as compact text.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Configuration.Remote;

/// <inheritdoc cref="IRemoteSettings"/>
public abstract class AbstractRemoteSettings : IRemoteSettings
{
    public abstract JObject Node { get; set; }

    /// <summary>Parses the settings; invalid JSON is logged and ignored.</summary>
    public void ParseData(string data)
    {
        try
        {
            // Parsing finishes before the assignment, so malformed text leaves the settings as
            // they were.
            Node = JObject.Parse(data);
        }
        catch (JsonException error)
        {
            LogParseError(error);
        }
    }

    public virtual string GetSettings() => Node.ToString(Formatting.None);

    protected void LogParseError(Exception error) => Log.Warning($"Error while parse remote data in {GetType()} {error.Message}");
}
