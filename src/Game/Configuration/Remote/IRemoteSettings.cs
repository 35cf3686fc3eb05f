using Newtonsoft.Json.Linq;

namespace Skyline.Configuration.Remote;

/// <summary>Settings that can be written to a JSON object and read from one.</summary>
public interface IRemoteSettings
{
    JObject Node { get; set; }

    void ParseData(string data);

    string GetSettings();
}
