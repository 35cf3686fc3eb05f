namespace Skyline.Ui.Framework.Windows;

/// <summary>Which windows forget the way to them, and what else opens and closes on the way from one window to another.</summary>
public sealed class NavigatorConfig(IReadOnlyList<Type> anchorViews, IReadOnlyList<TransitionRow> transitionActions)
{
    public IReadOnlyList<Type> AnchorViews { get; } = anchorViews;

    /// <summary>The first row that fits a move counts.</summary>
    public IReadOnlyList<TransitionRow> TransitionActions { get; } = transitionActions;
}
