using Skyline.Metagame.Core.Contents;

namespace Skyline.Metagame.Features.Gifts;

/// <summary>The reward that the player may collect once per period.</summary>
public sealed record DailyGiftSettings(ContentItem Reward, TimeSpan Period)
{
    /// <summary>The debug panel may change it for one run.</summary>
    public TimeSpan Period { get; set; } = Period;
}
