/*
 * Readies its car provider in OnPrepare, after which subclasses reach the live car through
 * CarBody.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Missions.Cutscenes.Providers;

namespace Skyline.Missions.Cutscenes.Rebinders;

/// <summary>A rebinder that works on a car of the mission.</summary>
public abstract class AbstractCarRebinder : AbstractCutsceneRebinder
{
    public required CutsceneCarProvider CutsceneCarProvider { get; init; }

    /// <summary>
    /// Looked up on each read, and throws if the car or its body is missing.
    /// </summary>
    protected SceneObject CarBody =>
        CutsceneCarProvider.Car?.State.Body ?? throw new InvalidOperationException("Car for cutscene rebinding not found!");

    protected override void OnPrepare(Container container) => CutsceneCarProvider.Prepare(container);
}
