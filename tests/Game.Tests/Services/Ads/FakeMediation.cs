using Skyline.Services.Ads.Mediation;

namespace Skyline.Tests.Services.Ads;

/// <summary>An ad SDK whose callbacks are triggered by the test.</summary>
internal sealed class FakeMediation(List<string> story) : IMediationSdk
{
    public string Name => "Fake";

    public bool IsInitialized { get; private set; }

    public HashSet<string> Loaded { get; } = [];

    public IAdLoadListener Loading { get; private set; } = null!;

    public List<IAdShowListener> Showings { get; } = [];

    public void Initialize(string? sdkKey, bool isVerboseLogging, Action<bool> onInitialized) => onInitialized(IsInitialized = true);

    public void LimitDataUse() => story.Add("limit");

    public void Load(AdKind kind, string adUnitId, IAdLoadListener listener)
    {
        story.Add($"load:{adUnitId}");
        Loading = listener;
    }

    public bool IsReady(AdKind kind, string adUnitId) => Loaded.Contains(adUnitId);

    public void Show(AdKind kind, string adUnitId, string placement, IAdShowListener listener)
    {
        story.Add($"show:{adUnitId}@{placement}");
        Loaded.Remove(adUnitId);
        Showings.Add(listener);
    }
}
