using Skyline.Services.Badges;

namespace Skyline.Ui.Framework.Common.Badges;

/// <summary>A badge for a fixed list of counters.</summary>
public class VisualNotificationKeyView : AbstractVisualNotificationView
{
    public required IReadOnlyList<VisualNotificationKeySelector> Selectors { get; init; }

    protected override IReadOnlyList<string> Keys => field ??= [.. Selectors.Select(static selector => selector.Value)];
}
