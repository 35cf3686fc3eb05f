using Skyline.Metagame.Features.Heroes;

namespace Skyline.Services.Reporting;

/// <summary>Tells analytics how far the player has come.</summary>
public interface IAnalyticProvider
{
    /// <summary>Campaign and side missions together.</summary>
    int CurrentLevelNumber { get; }

    /// <summary>Milliseconds.</summary>
    long TotalGameTime { get; }

    ICharacterProvider? CharacterProvider { get; }

    /// <summary>What every event of the analytics application begins with; the caller may keep it.</summary>
    Dictionary<string, object?> GetDefaultStatistic();
}
