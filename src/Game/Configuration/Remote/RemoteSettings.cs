/*
 * Maps Node to the object's own public fields through JsonNodeUtility; a member of the wrong kind
 * is logged and ends the load, with the fields before it already set.
 */
using Newtonsoft.Json.Linq;

namespace Skyline.Configuration.Remote;

/// <summary>Settings whose public fields are their JSON members.</summary>
public abstract class RemoteSettings : AbstractRemoteSettings
{
    public override JObject Node
    {
        get => JsonNodeUtility.Dump(this);

        set
        {
            try
            {
                JsonNodeUtility.Load(this, value);
            }
            catch (InvalidCastException error)
            {
                LogParseError(error);
            }
        }
    }
}
