using Skyline.Metagame.Features.Heroes;

namespace Skyline.Services.Reporting;

/// <summary>Provides default values when no player state is available.</summary>
public sealed class MockAnalyticProvider : IAnalyticProvider
{
    public int CurrentLevelNumber => 0;

    public long TotalGameTime => 0;

    public ICharacterProvider? CharacterProvider => null;

    public Dictionary<string, object?> GetDefaultStatistic() => [];
}
