namespace Skyline.Ui.Framework.Windows;

/// <summary>Which windows clear the back stack, and which actions run on transitions between windows.</summary>
public sealed class NavigatorConfig(IReadOnlyList<Type> anchorViews, IReadOnlyList<TransitionRow> transitionActions)
{
    public IReadOnlyList<Type> AnchorViews { get; } = anchorViews;

    /// <summary>The first row that matches a transition is used.</summary>
    public IReadOnlyList<TransitionRow> TransitionActions { get; } = transitionActions;
}
