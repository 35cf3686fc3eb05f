using Skyline.Engine.Core.Injection;
using Skyline.Units;

namespace Skyline.Missions.Cutscenes.Providers;

/// <summary>Names the live unit that a rebinder works on.</summary>
public interface ICutsceneUnitProvider
{
    /// <summary>Looked up anew on every read.</summary>
    IUnit? Unit { get; }

    void Prepare(Container container);
}
