namespace Skyline.Metagame.Core.Configuration.Advertising;

/// <summary>Which free memory is measured.</summary>
public enum RAMLocation
{
    Device = 0,
    ScriptRuntime = 1,
    SystemRuntime = 2,
    EngineRuntime = 3,
}
