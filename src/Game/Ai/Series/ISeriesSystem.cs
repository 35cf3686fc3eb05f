using System.Diagnostics.CodeAnalysis;

namespace Skyline.Ai.Series;

/// <summary>Offers an enemy's attack series in turn.</summary>
public interface ISeriesSystem
{
    /// <summary>The same series is offered until it has been used or becomes unavailable.</summary>
    bool TryGetAvailableSeries([NotNullWhen(true)] out ISkillsSeries? series);

    void OnSeriesUsed();

    /// <summary>Evaluates the series' conditions, which are cached in between.</summary>
    void RefreshAvailableSeries();
}
