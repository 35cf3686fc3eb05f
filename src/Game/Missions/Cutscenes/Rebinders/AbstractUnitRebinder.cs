/*
 * Readies its unit provider in OnPrepare, after which subclasses reach the live unit.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Missions.Cutscenes.Providers;
using Skyline.Units;

namespace Skyline.Missions.Cutscenes.Rebinders;

/// <summary>A rebinder that works on the unit of a provider.</summary>
public abstract class AbstractUnitRebinder : AbstractCutsceneRebinder
{
    public required ICutsceneUnitProvider UnitProvider { get; init; }

    /// <summary>
    /// Throws if there is no unit; a subclass that tolerates that reads UnitProvider.Unit instead.
    /// </summary>
    protected IUnit Unit => UnitProvider.Unit ?? throw new InvalidOperationException("Unit for cutscene rebinding not found!");

    protected override void OnPrepare(Container container) => UnitProvider.Prepare(container);
}
