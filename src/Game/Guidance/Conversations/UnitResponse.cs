using Skyline.Localization;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units;

namespace Skyline.Guidance.Conversations;

/// <summary>One line of a conversation. Where several may follow, the player picks one by its short text.</summary>
public sealed record UnitResponse
{
    /// <summary>Names the line within its conversation.</summary>
    public required string Id { get; init; }

    /// <summary><see cref="UnitType.Player"/> stands for whichever hero is being played.</summary>
    public UnitType UnitType { get; init; }

    /// <summary>The speaker, unless it is the hero.</summary>
    public UnitId? UnitId { get; init; }

    /// <summary>The text of the answer button.</summary>
    public LocalizedFrase? ShortLineLocalized { get; init; }

    /// <summary>A line without text is passed over at once.</summary>
    public LocalizedFrase? LineLocalized { get; init; }

    /// <summary>Changes nothing: talks show no portraits.</summary>
    public EmotionId? Emotion { get; init; }

    /// <summary>Changes nothing: talks show no portraits.</summary>
    public bool PortraitFlip { get; init; }

    /// <summary>The icon of the answer button.</summary>
    public SpriteAssetId? ActionIcon { get; init; }

    public ActionType Action { get; init; } = ActionType.None;

    public IReadOnlyList<string> NextResponseIds { get; init; } = [];
}
