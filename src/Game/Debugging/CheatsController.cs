using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Debugging;
using Skyline.Utilities;

namespace Skyline.Debugging;

/// <summary>Fills the debug panel once the saved game exists.</summary>
public sealed class CheatsController(DebugPanel panel, Container container) : INeedInitialize
{
    public void Initialize()
    {
        foreach (var options in container.ResolveAll<ICheatOptions>())
        {
            panel.AddContainer(options);
        }
    }
}
