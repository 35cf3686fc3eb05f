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

    /// <summary>The default parameters of every app analytics event; the caller owns the dictionary.</summary>
    Dictionary<string, object?> GetDefaultStatistic();
}
