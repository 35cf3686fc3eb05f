/*
 * Lets a local JSON file play the part of the remote configuration. Fetch parses the file into
 * _fetched, and Activate publishes that dictionary as ActiveValues, so readers see the old values
 * until both have run. File and JSON errors are not thrown but recorded in LastFetchStatus, which
 * the caller must check before activating.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Tasks;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Storage;
using Skyline.Metagame.Core.Json;

namespace Skyline.Configuration.Remote;

/// <summary>Reads remote values from a JSON file in the user's data folder. Nested objects are treated as their JSON text.</summary>
public sealed class RemoteConfigFile(DataFolder folder, TaskPump tasks, Clock clock) : IRemoteConfig
{
    public const string FileName = "remote-config.json";
    private const int MaxLength = 1_000_000;

    private Dictionary<string, string> _fetched = [];

    public IReadOnlyDictionary<string, string> ActiveValues { get; private set; } = new Dictionary<string, string>();

    public RemoteFetchStatus LastFetchStatus { get; private set; } = RemoteFetchStatus.Pending;

    /// <summary>
    /// Meaningful only while LastFetchStatus is Failure, since a later success doesn't reset it.
    /// </summary>
    public RemoteFetchFailure LastFetchFailure { get; private set; }

    public DateTime LastFetchTime { get; private set; }

    public DateTime ThrottledUntil => DateTime.MinValue;

    /// <summary>Reads the file every time, so that edits take effect at once.</summary>
    public async Task Fetch(TimeSpan cacheExpiration)
    {
        await tasks.NextFrame();
        LastFetchTime = clock.UtcNow;
        try
        {
            // A missing file counts as a success without values, so activating it empties
            // ActiveValues. If reading or parsing throws, the assignment doesn't happen and
            // _fetched keeps its earlier content.
            _fetched = folder.Exists(FileName) ? Parse(folder.ReadText(FileName)) : [];
            LastFetchStatus = RemoteFetchStatus.Success;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or JsonException)
        {
            Log.Error($"The remote values in '{folder.PathOf(FileName)}' can't be read: {error.Message}");
            LastFetchStatus = RemoteFetchStatus.Failure;
            LastFetchFailure = RemoteFetchFailure.Invalid;
        }
    }

    public Task Activate()
    {
        ActiveValues = _fetched;
        return Task.CompletedTask;
    }

    /// <summary>
    /// The limit is checked before parsing: 1,000,000 characters pass, one more throws a
    /// JsonException, which Fetch records as a failure.
    /// </summary>
    private static Dictionary<string, string> Parse(string text) => text.Length > MaxLength
        ? throw new JsonException($"It has {text.Length} characters, and {MaxLength} are allowed.")
        : JsonObject.Parse(text).Properties().ToDictionary(value => value.Name, value => TextOf(value.Value));

    /// <summary>
    /// A string comes back without its quotes, while {"Version": "7"} becomes compact JSON text. A
    /// patch can thus stand in the file as a plain nested object and still reach GameConfigModifier
    /// as text.
    /// </summary>
    private static string TextOf(JToken value) => value.Type == JTokenType.String ? (string)value! : value.ToString(Formatting.None);
}
