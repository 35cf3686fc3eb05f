namespace Skyline.Missions.Cutscenes;

/// <summary>A cutscene of several timelines with rebinders of their own; the main timeline starts the others.</summary>
public sealed class SequentialCutscene : AbstractCutscene
{
    public required IReadOnlyList<CutsceneRebindBundle> RebindBundleSet { get; init; }

    protected override IEnumerable<CutsceneRebindBundle> Bundles => RebindBundleSet;
}
