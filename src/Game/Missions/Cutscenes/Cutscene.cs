namespace Skyline.Missions.Cutscenes;

/// <summary>A cutscene of one timeline.</summary>
public sealed class Cutscene : AbstractCutscene
{
    public IReadOnlyList<ICutsceneRebinder> Rebinders { get; init; } = [];

    protected override IEnumerable<CutsceneRebindBundle> Bundles => [new(Director, Rebinders)];

    /// <summary>Gives the live objects back while the timeline plays on.</summary>
    public void CompleteByCheats() => ForEachBundle(static bundle => bundle.Complete());
}
