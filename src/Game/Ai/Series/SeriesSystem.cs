/*
 * Rotates through a unit's attack series, skipping those that are empty or were unavailable at the
 * last refresh. The index stays on an offered series until OnSeriesUsed advances it, so repeated
 * queries give the same one.
 */
using System.Diagnostics.CodeAnalysis;
using Skyline.Units;

namespace Skyline.Ai.Series;

/// <inheritdoc cref="ISeriesSystem"/>
public sealed class SeriesSystem : ISeriesSystem
{
    private readonly ISkillsSeries[] _series;
    private readonly bool[] _availableSeries;
    private int _seriesIndex;

    public SeriesSystem(IUnit unit, IReadOnlyList<SkillsSeriesConfig>? configs)
    {
        _series = [.. (configs ?? []).Select(config => new SkillsSeries(unit, config))];
        _availableSeries = Array.ConvertAll(_series, static _ => true);
    }

    public bool TryGetAvailableSeries([NotNullWhen(true)] out ISkillsSeries? series)
    {
        // One full round at most: with three series and index 2 it tries 2, 0 and 1, and on
        // failure ends at 2 again. Without series it returns false at once.
        for (var tries = 0; tries < _series.Length; tries++)
        {
            series = _series[_seriesIndex];
            if (_availableSeries[_seriesIndex] && series.Count > 0)
            {
                return true;
            }

            IncrementSeriesIndex();
        }

        series = null;
        return false;
    }

    public void OnSeriesUsed() => IncrementSeriesIndex();

    public void RefreshAvailableSeries()
    {
        for (var i = 0; i < _series.Length; i++)
        {
            _availableSeries[i] = _series[i].IsAvailable;
        }
    }

    private void IncrementSeriesIndex() => _seriesIndex = _seriesIndex + 1 < _series.Length ? _seriesIndex + 1 : 0;
}
