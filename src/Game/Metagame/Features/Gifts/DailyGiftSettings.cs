using Skyline.Metagame.Core.Contents;

namespace Skyline.Metagame.Features.Gifts;

/// <summary>The reward that the player may collect once per period.</summary>
public sealed record DailyGiftSettings(ContentItem Reward, TimeSpan Period);
