/*
 * Ties searches to a condition and builds their scanners on the first request. They are then kept,
 * so the config passed first also decides for later calls.
 */
using Skyline.Skills.Framework.Search;
using Skyline.Units.Conditions;

namespace Skyline.Units.Targeting;

/// <summary>Target searches that apply while the selecting unit meets a condition.</summary>
public sealed class SelectTargetConditionsConfig
{
    private IVolumeScanner[]? _scanners;

    public required IUnitCondition UnitCondition { get; init; }

    public IReadOnlyList<SearchUnitConfig> SearchConfigs { get; init; } = [];

    public IReadOnlyList<IVolumeScanner> GetScanners(TargetsSearchConfig targetsConfig) =>
        _scanners ??= [.. SearchConfigs.Select(search => search.GetScanner(targetsConfig))];
}
